/*
 * Shows the gains of a level in two steps that the player taps through. Create opens the popup,
 * and Construct lays out all that appears along one growing delay. Close doubles as the answer to
 * a tap: it starts the adding up, closes the popup, or does nothing, as _state says. AwaitTap
 * moves on to a state that takes taps only when its delay is over.
 */
namespace WildFive;

/// <summary>A new level: what the hero has won. The first tap adds it up, the second one goes on.</summary>
public sealed partial class LevelUpPopup2 : PopupBehaviour
{
    public const float DelayBetweenStats = 0.2f, DelayUnlocked = 0.6f, DelayAnimation = 0.3f, DelayFinish = 0.8f; // s

    /// <summary>
    /// Runs in this order. Construct is the value at the start, and in it and in PlusBack a tap is
    /// ignored.
    /// </summary>
    private enum State { Construct, WaitToPlusBack, PlusBack, WaitToClose }

    private readonly List<LevelUpStats> _stats = [];
    private State _state;

    public LevelUpPopup2() => (_backgroundAlpha, _enterCloses) = (0, true); // it opens before a cloth

    /// <param name="flyIn">Whether the badge has yet to come.</param>
    public static LevelUpPopup2 Create(int level, bool flyIn)
    {
        var popup = PopupHelper.Open<LevelUpPopup2>(Templates.LevelUpPopup2)!;
        popup.Construct(level, flyIn);
        return popup;
    }

    public override void Close()
    {
        if (_state == State.WaitToClose) base.Close();
        else if (_state == State.WaitToPlusBack) PlusBack();
    }

    /// <summary>
    /// Only the way out is set here; Construct fades the popup in itself.
    /// </summary>
    protected override void InitTransitionTween() => OnClose += FadeOut;

    private void Construct(int level, bool flyIn)
    {
        _canvasGroup.Alpha = 0;
        _canvasGroup.FadeTo(1, StarBar.ClothFadeTime).InRealTime(); // as the cloth at the end of a stage
        // The first row waits for the badge: 0.5 + 0.6 = 1.1 s when it flies in, else 0.6 s.
        var delay = flyIn ? _levelUpAnimator.LengthOf("Appear") : 0;
        if (!flyIn) _levelUpAnimator.Play(HashDictionary.LevelUp);
        delay += _levelUpAnimator.LengthOf("LevelUp");

        var config = PlayerLevelConfig.Instance;
        AddLevelUpStats(ShopInspectorStatsType.HP, config.GetHP(level - 1), config.GetHP(level), ref delay);
        if (Configs.IsSkillUnlockUse(GamePrefs.SpecialSkillLevel))
            AddLevelUpStats(ShopInspectorStatsType.Mana, config.GetMana(level - 1), config.GetMana(level), ref delay);
        AddLevelUpStats(ShopInspectorStatsType.Damage, config.GetDamage(level - 1), config.GetDamage(level), ref delay);
        (_txtPreviousLevel.Text, _txtLevel.Text) = ($"{level - 1}", $"{level}");
        _bonusCoin.ConstructSpecial(config.GetBonus(level), delay);

        var unlocked = ShopConfig.Instance.SkillConfig.GetNewSkillUnlock(level);
        (_unlockedIcon.Sprite, _unlockedPlace.Active, _unlockedRoot.Active) = (unlocked, unlocked != null, false);
        if (unlocked != null) Node.After(delay + DelayUnlocked, () => _unlockedRoot.Active = true, realTime: true);
        // With the badge flying in and three rows, these start at 1.1, 1.3 and 1.5 s, the bonus at
        // 1.7, the unlocked skill shows at 2.3 and taps count from 2.6, just as the bonus has
        // counted up.
        AwaitTap(State.WaitToPlusBack, _addUp, delay + DelayUnlocked + DelayAnimation);
    }

    private void AwaitTap(State state, Widget hint, float delay) => Node.After(delay, () => (_state, hint.Active) = (state, true), realTime: true);

    private void AddLevelUpStats(ShopInspectorStatsType type, int before, int now, ref float delay)
    {
        // A stat that did not grow gets no row and takes no time, so the next one moves up.
        if (now <= before) return;
        var row = Templates.LevelUpStats.Copy(_root).Get<LevelUpStats>()!;
        row.Construct(type, before, now - before, delay);
        _stats.Add(row);
        delay += DelayBetweenStats;
    }

    private void PlusBack()
    {
        (_state, _addUp.Active) = (State.PlusBack, false);
        for (var i = 0; i < _stats.Count; i++) _stats[i].PlusBack(DelayBetweenStats * i);
        // Three rows start at 0, 0.2 and 0.4 s, and the last is done at 1.2 s; the hint comes at
        // 0.6 + 0.8 = 1.4 s.
        AwaitTap(State.WaitToClose, _goOn, DelayBetweenStats * _stats.Count + DelayFinish);
    }
}
