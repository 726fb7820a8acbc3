/*
 * Stages the unlocking of a hero over a patterned cloth of its own. Create lays the cloth, opens
 * the popup and ties the end of one to the other. Construct then hides title, skills and hero and
 * hands each a delayed animation, so the whole show is planned at once and its order lies only in
 * the delays. A last delayed call shows the hint and permits closing.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A new hero jumps in, strikes, and shows what he can do. It cannot be closed before he has finished.</summary>
public sealed class UnlockCharacterPopup(Widget imgTitle, Label title, Label titleUnlocked, Widget statsRoot, Widget[] skillRoots, Node heroRoot,
    Node shadowTransform, Node hint)
    : PopupBehaviour
{
    private const float _delayTitle = 1, _delayHero = 0.5f, _delayHeroShowOff = 0.5f, _delayStats = 1, _delayBetweenStats = 0.2f, _delaySkills = 2,
        _delayBetweenSkills = 0.25f; // s
    private const float _titleScaleDuration = 0.3f, _heroScaleDuration = 0.5f, _skillScaleDuration = 0.3f, FadeDuration = 0.5f; // s
    private const float JumpHeight = 250, SkillSize = 126; // units
    private const int IconsInRow = 4;

    private bool _allowClose;

    public Widget StatsRoot => statsRoot;

    public static UnlockCharacterPopup Create(PlayerType type)
    {
        var cloth = Templates.RepeatBG.Copy(GameManager.MainCanvas!.Node);
        var background = cloth.Get<RepeatBackground>()!;
        var config = ShopConfig.Instance.GetHeroConfig(type)!;
        background.SetCloth(config.BGCloth);
        background.SetGlow(new(0, -60), Glow.NewHero);
        background.ApplyBG(new(config.BGIcon, config.BGIconColor, config.BGColor));
        background.FadeIn(FadeDuration);
        var popup = PopupHelper.Open<UnlockCharacterPopup>(Templates.UnlockCharacterPopup)!;
        popup.Construct(type);
        // The cloth hangs under the main canvas and not under the popup, so it has to be faded
        // when closing begins and destroyed when closing is done.
        popup.OnClose += background.FadeOut;
        popup.OnClosed += cloth.Destroy;
        return popup;
    }

    public override void Close()
    {
        // A call that comes too early is dropped, not remembered, so the player has to ask again
        // once the hint is there.
        if (_allowClose) base.Close();
    }

    protected override void Created()
    {
        (_backgroundAlpha, _enterCloses) = (0, true); // the cloth behind it is enough
        base.Created();
    }

    /// <summary>
    /// Builds no transition for opening; only a fade on closing is hooked up.
    /// </summary>
    protected override void InitTransitionTween() => OnClose += FadeOut;

    private void Construct(PlayerType type)
    {
        Messenger.Broadcast(EventID.ShopHeroUnlocked, type);
        var config = ShopConfig.Instance.GetHeroConfig(type)!;
        (title.Text, titleUnlocked.Text) = (config.Title, config.TitleUnlocked);
        ShowSkills(type);
        ShowStats(config);
        // Hidden at once, because the animation below waits a second before it touches the scale.
        imgTitle.Scale = Vector2.Zero;
        imgTitle.ScaleTo(1, _titleScaleDuration).Delayed(_delayTitle).Eased(Eases.OutBounce).InRealTime();
        ShowHero(type, config);
        // Counts 2 s for the wait before the skills and 0.25 s for each of them. A change to the
        // skill delays moves this moment too, as both use the same constants.
        Node.DelayCall(_delaySkills + _delayBetweenSkills * Configs.TotalSkill, () => hint.Active = _allowClose = true, isIndependentUpdate: true);
    }

    private void ShowSkills(PlayerType type)
    {
        for (var i = 0; i < HeroSelectionSkillManager.HeroSkillOrder.Length; i++)
        {
            // A skill without an icon is left out, but its index still counts: its turn passes as
            // a short gap, and its place in the row count is used up.
            if (ShopConfig.Instance.SkillConfig.GetHeroSkillIcon(type, HeroSelectionSkillManager.HeroSkillOrder[i]) is not { } sprite) continue;
            var icon = new Widget("Skill", size: new(SkillSize, SkillSize))
            {
                Kit.Shown(sprite),
                Kit.Picture("Frame", SpriteFactory.FrameMaxed, -4, -4, SkillSize + 8, SkillSize + 8),
            };
            // Whole-number division fills the rows: indices 0 to 3 go to the first root, 4 to 7 to
            // the second. There must be a root for each four entries of the skill order.
            skillRoots[i / IconsInRow].Add(icon);
            icon.Scale = Vector2.Zero;
            // The icons come one after another: index 0 after 2 s, index 3 after 2.75 s.
            icon.ScaleTo(1, _skillScaleDuration).Delayed(_delaySkills + _delayBetweenSkills * i).Eased(Eases.OutBounce).InRealTime();
        }
    }

    private void ShowStats(HeroConfig config)
    {
        (ShopInspectorStatsType Type, int Value)[] stats =
        [
            (ShopInspectorStatsType.HP, config.Hp),
            (ShopInspectorStatsType.Mana, config.Mana),
            (ShopInspectorStatsType.Damage, config.Damage),
        ];
        // The rows are told to start at 1, 1.2 and 1.4 s, in the order of the list above.
        for (var i = 0; i < stats.Length; i++)
            Templates.HeroStats.Copy(statsRoot).Get<LevelUpStats>()!.ConstructRaw(stats[i].Type, stats[i].Value, _delayStats + _delayBetweenStats * i);
    }

    private void ShowHero(PlayerType type, HeroConfig config)
    {
        var animator = TemplateFactory.PreviewCharacters(type).Copy(heroRoot).Below<ClipPlayer>()!;
        // Both are read before the scale is set to zero below, for they are where the jump and the
        // growth must end.
        var (place, scale) = (heroRoot.LocalPosition, heroRoot.Scale);
        animator.Fire(TriggerHelper.Jump);
        (heroRoot.Scale, shadowTransform.Scale) = (Vector2.Zero, Vector2.Zero);
        // After half a second the shadow and the hero grow together while he jumps up and lands on
        // the place he started from. The growth and the jump share one duration, so he is at full
        // size just as he lands and the stand and the effect begin.
        new Timeline().OwnedBy(heroRoot).Rest(_delayHero).Then(shadowTransform.ScaleTo(config.ShadowScale, _heroScaleDuration).Eased(Eases.Linear))
            .With(heroRoot.ScaleTo(scale, _heroScaleDuration).Eased(Eases.Linear))
            .With(heroRoot.JumpLocalTo(place, JumpHeight, _heroScaleDuration)).Call(() =>
            {
                animator.Fire(TriggerHelper.Stand);
                EffectFactory.HeroUnlocked.Copy(shadowTransform.Parent).Position = heroRoot.Position;
            });
        // The strike begins 1.5 s after the start: 0.5 s of waiting, 0.5 s of jump and 0.5 s of
        // standing.
        HeroSelectionPreviewSkill.PlayPlayerGroundAttackTween(type, animator, _delayHero + _heroScaleDuration + _delayHeroShowOff).OwnedBy(heroRoot);
    }
}
