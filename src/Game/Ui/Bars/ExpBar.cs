/*
 * Shows the player's level and how many of the stars for the next one are gathered. Construct with
 * a level and UpdateExpBar set level and goal before they touch the count, because
 * UpdateResourceText draws from both. AddBezier holds the count back until its star has landed.
 * PlayLevelUp lets the bar run empty before it opens the popup.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The player's level, and his stars on the way to the next one.</summary>
public sealed class ExpBar : ResourceBar2
{
    public const string StrMaxLevel = "Max";
    public const float AnimScaleRatio = 1.1f, AnimDuration = 0.2f, LevelUpDuration = 0.5f, AddDuration = 1; // s

    private const float LowestBend = -4, HighestBend = 2; // world units

    private int _nextLevelExp, _level;
    private Timeline _animSequence = null!; // set when created

    public required Label TxtLevel { get; init; }
    public required Image ImgProgress { get; init; }
    public required Image ImgBarBG { get; init; }
    public required Node PlusIcon { get; init; }

    protected override Template _resourceTemplate => Templates.ExpPlusObj;

    /// <summary>
    /// Leaves level and goal as they are; the overload with a level sets them.
    /// </summary>
    public override void Construct(int resourceCount, Callback? onClick)
    {
        base.Construct(resourceCount, onClick);
        PlusIcon.Active = onClick != null;
    }

    public void Construct(int level, int exp, Callback? onClick)
    {
        (_nextLevelExp, _level) = (PCInfo.ExpToNextLevel(level), level);
        base.Construct(exp, onClick);
    }

    /// <summary>Everything anew from the saved game.</summary>
    public void UpdateExpBar()
    {
        (_nextLevelExp, _level) = (PCInfo.ExpToNextLevel(-1), PCInfo.Level);
        SetCount(PCInfo.Exp);
        AddResource(0, 0, 0);
    }

    /// <summary>A star flies in a curve, and counts when it lands.</summary>
    public Timeline AddBezier(int resource, Vector3 startPos, float delay)
    {
        // Waits for the delay and the flight of 1 s, then counts in one step.
        AddResource(resource, delay + AddDuration, 0);
        // The start takes the depth of the target, so the whole curve lies in one plane.
        var (start, end) = (startPos with { Z = AddResourcePos.Z }, AddResourcePos);
        // The bend is drawn by chance, so stars from one place take different ways. From height 0
        // to height 6 the control point lies between -1 and 5.
        var control = Vector3.Lerp(start, end, 0.5f) + new Vector3(0, Chance.Between(LowestBend, HighestBend), 0);
        return AddResourceHelper.PlayPlusBezier(start, end, control, _resourceTemplate, delay: delay, duration: AddDuration)
            .OnDone(static () => SoundManager.PlaySound(SoundID.PlusStar));
    }

    /// <summary>Empties the bar, hides it and celebrates.</summary>
    public void PlayLevelUp(Callback? onComplete)
    {
        // Takes away the whole count, spread over the time that the callback below waits.
        AddResource(-ResourceCount, 0, LevelUpDuration);
        // Real time, so the wait does not hang on the speed of the game's clock.
        Node.After(LevelUpDuration, () =>
        {
            Node.Active = false;
            LevelUpPopup.Create(onComplete, GamePrefs.PlayerLevel);
        }, realTime: true);
    }

    public override void UpdateResourceText(int resource)
    {
        // Starts over even when a pulse is under way, unlike CurrencyBar.
        _animSequence.Restart();
        TxtLevel.Text = $"{_level}";
        // At the highest level the count no longer matters: the bar is full, and button and plus
        // are switched off.
        if (_level >= Configs.PlayerMaxLevel)
        {
            (ImgProgress.Amount, TxtResource.Text) = (1, StrMaxLevel);
            Node.Get<Button>()!.Interactable = PlusIcon.Active = false;
            return;
        }
        // 30 of 120 stars fill a quarter. Without a goal the bar stays empty, which avoids
        // dividing by zero.
        ImgProgress.Amount = _nextLevelExp > 0 ? (float)resource / _nextLevelExp : 0;
        TxtResource.Text = $"{resource}/{_nextLevelExp}";
    }

    protected override void Created() => _animSequence = Pulse(ImgBarBG, AnimScaleRatio, AnimDuration);

    protected override void Destroyed()
    {
        base.Destroyed();
        _animSequence.Kill();
    }
}
