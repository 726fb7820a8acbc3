using System.Numerics;
using WildFive.HeroStates;

namespace WildFive;

/// <summary>
/// Shows on a small stage what a skill does, again and again: the hero makes his move, enemies come to be hit, and buttons pulse when he would press them.
/// Lengths are those of the screen, from the middle of the stage; moments are seconds from the beginning of a loop.
/// </summary>
public sealed partial class HeroSelectionPreviewSkill(HeroSelectionPreviewHero previewHero, Node bulletRoot, Node effectRoot, Node wolf1Transform,
    Node wolf2Transform, Node birdTransform, Node monkeyTransform, Widget actionButtonRoot)
    : Component
{
    private readonly PreviewEntity _wolf1 = new(), _wolf2 = new(), _bird = new(), _monkey = new();
    private BasePool _previewButtonPool = null!; // made when created
    private Timeline? _buttonSequence, _actingSequence;
    private PlayerType _playerType;
    private int _skillLevel;

    private PreviewEntity Player => previewHero.PlayerPreview!;
    private Node PlayerTransform => Player.SceneObject;

    /// <summary>None for the first hero, whose moves depend on their level.</summary>
    private HeroConfig? Config => HeroConfig.Of(_playerType);
    private PlayerEffectConfig Effects => Config?.Effects ?? PlayerConfig.Instance.Effects;

    public void OnSelectSkill(PlayerType playerType, SkillType skillType, int level) => PreviewSkill(playerType, skillType, level);
    public void OnSelectCharacter(int characterIndex) => ResetPreview();
    public void OnSelectCostume(HeroSelectionCostumeManager.Type type, int comboID) => ResetPreview();
    public void OnSelectTab(HeroSelectionSelectTab.Tab tab) => ResetPreview();

    public void PreviewSkill(PlayerType playerType, SkillType skillType, int level)
    {
        _actingSequence.SafeKill(); // what it leaves behind must not meet what the next one brings
        var max = skillType.GetMaxLevel();
        (_playerType, _skillLevel) = (playerType, playerType.IsHero() ? max : Math.Clamp(level, 1, max));
        HideEnemies();
        ClearBulletAndEffect();
        switch (skillType)
        {
            case SkillType.GroundAttack: PreviewGroundAttack(); break;
            case SkillType.AirAttack: PreviewAirAttack(); break;
            case SkillType.SpecialSkill: PreviewSpecialSkill(); break;
            case SkillType.HoldThrow: PreviewHoldThrow(elexAttack: false); break;
            case SkillType.Shooting: PreviewShooting(); break;
            case SkillType.DoubleJump: PreviewDoubleJump(); break;
            case SkillType.RunAttack: PreviewRunAttack(); break;
            case SkillType.HoldAction when playerType == PlayerType.Elex: PreviewHoldThrow(elexAttack: true); break;
            case SkillType.HoldAction: PreviewHoldAction(); break;
        }
    }

    public void ResetPreview()
    {
        _actingSequence.SafeKill();
        if (previewHero.PlayerPreview != null)
        {
            PlayerTransform.LocalPosition = Vector3.Zero;
            Player.SetTrigger(TriggerHelper.Stand);
        }
        actionButtonRoot.SetActiveChildren(false);
        ClearBulletAndEffect();
        HideEnemies();
    }

    protected override void Created()
    {
        _wolf1.Construct(wolf1Transform, Vector2.One);
        _wolf2.Construct(wolf2Transform, Vector2.One);
        _bird.Construct(birdTransform, Vector2.One);
        _monkey.Construct(monkeyTransform, Vector2.One);
        InitPreviewButtons();
        HideEnemies();
        Messenger.AddListener(EventID.MainMenuUnfocus, ResetPreview);
    }

    protected override void Frame()
    {
        _wolf1.Update();
        _wolf2.Update();
        _bird.Update();
        _monkey.Update();
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener(EventID.MainMenuUnfocus, ResetPreview);
        _actingSequence.SafeKill();
        OnDestroyPreviewButtons();
    }

    /// <summary>Begins with where an actor starts from; he stands there at once.</summary>
    private static Timeline Begin(Action start)
    {
        start();
        return new Timeline().Call(start);
    }

    /// <summary>Thrown through the air and once more off the ground.</summary>
    private static Timeline GetWolfKnockOutSequence(PreviewEntity previewEntity, float destinationX)
    {
        const float height = 150, bounceHeight = 20, bounceLength = 50, duration = 0.4f, bounceDuration = 0.2f; // s
        var wolf = previewEntity.SceneObject;
        return new Timeline().Call(() =>
        {
            previewEntity.PlayHitColorEffect();
            previewEntity.SetTrigger(TriggerHelper.Fall);
        }).Then(wolf.JumpLocalTo(new(destinationX, 0, 0), height, duration)).Call(() => previewEntity.SetTrigger(TriggerHelper.Down))
            .Then(wolf.JumpLocalTo(new(destinationX + bounceLength * Math.Sign(destinationX), 0, 0), bounceHeight, bounceDuration));
    }

    /// <summary>Elex strikes with a yoyo that plays the same move; the first free one takes it.</summary>
    private static void PlayYoyoAnimation(Node playerTransform, int animationTrigger)
    {
        foreach (var yoyo in playerTransform.Children[1].Children)
        {
            if (yoyo.ActiveInTree) continue;
            var script = yoyo.Below<ElexYoyo>(inactive: true)!;
            script.DoneCallback ??= () => script.SetShow(false);
            script.SetShow(true);
            script.SetTrigger(animationTrigger);
            return;
        }
    }

    private static void StopYoyoAnimation(Node playerTransform) => playerTransform.Children[1].SetActiveChildren(false);

    /// <summary>The moves of all actors together, for ever.</summary>
    private Timeline FinishInitActing(params ReadOnlySpan<Timeline> actTween)
    {
        _actingSequence = new Timeline().At(0, _buttonSequence);
        foreach (var tween in actTween) _actingSequence.At(0, tween);
        return _actingSequence.Looped(Tween.Endless).OnLooped(effectRoot.DestroyChildren).OnEnded(() =>
        {
            SoundManager.StopAllSounds();
            if (_playerType == PlayerType.Elex) StopYoyoAnimation(PlayerTransform);
        });
    }

    private void HideEnemies()
    {
        _wolf1.SetActive(false);
        _wolf2.SetActive(false);
        _bird.SetActive(false);
        _monkey.SetActive(false);
    }

    private void ClearBulletAndEffect()
    {
        effectRoot.DestroyChildren();
        foreach (var bullet in bulletRoot.Children) bullet.KillTweens();
        bulletRoot.DestroyChildren();
    }

    private void PlayPlayerAnimation(int trigger)
    {
        Player.ForceSetTrigger(trigger);
        if (_playerType == PlayerType.Elex) PlayYoyoAnimation(PlayerTransform, trigger);
    }

    /// <summary>Made on the hero, and left behind where he was.</summary>
    private Node? CreateEffect(Template? effect)
    {
        var copy = effect?.CreateLocal(PlayerTransform);
        copy?.Attach(effectRoot);
        return copy;
    }

    /// <summary>Somewhere on the one who stands before the hero.</summary>
    private void CreateHitEffect(Template? effect)
    {
        const float spread = 0.3f; // world units
        if (effect == null) return;
        var copy = effect.CreateLocal(PlayerTransform);
        copy.LocalPosition = new Vector3(1, 0.9f, 0) + spread * Chance.InSphere();
        copy.Attach(effectRoot);
    }

    /// <summary>At a place of the stage.</summary>
    private Node CreateEffect(Template effect, Vector3 place)
    {
        var copy = effect.CreateLocal(effectRoot);
        (copy.LocalPosition, copy.Scale) = (place, copy.Scale * Kit.WorldUnit);
        return copy;
    }
}
