/*
 * Swaps the model of the chosen hero, dresses it, and slides and scales its node between a normal
 * and a skill pose. The OnSelect handlers reset or apply skins and call PreviewNormal or
 * PreviewSkill, which raise their event first and then start the move. Three tweens share the
 * node's scale and position, so a new transition kills them all before it begins.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The hero in the middle of the page, as he will look. Smaller while he shows a skill.</summary>
public sealed class HeroSelectionPreviewHero(HeroSelectionSelectHero selectHero, Label heroTitle, Node normalPoint, Node skillPoint) : Component
{
    private const float _normalScale = 2, _skillScale = 1, _scaleSpeed = 6, _tintScale = 2.1f, _tintScaleDuration = 0.1f; // scales a second; s

    /// <summary>
    /// Read before a choice overwrites the label, and used again for a hero whose shop config is
    /// missing.
    /// </summary>
    private readonly string _defaultTitle = heroTitle.Text; // of the first hero
    private PlayerType _playerType = PlayerType.Alex;
    private Tween? _scaleTween, _moveTween, _tintScaleTween;
    private PlayerSkinComponent? _skinComponent;

    public event Callback? OnPreviewNormal, OnPreviewSkill;

    /// <summary>The skill demonstrations move him.</summary>
    public PreviewEntity? PlayerPreview { get; set; }

    public void PreviewNormal()
    {
        OnPreviewNormal?.Invoke();
        TransitionPreview(_normalScale, normalPoint.LocalPosition);
    }

    public void PreviewSkill()
    {
        OnPreviewSkill?.Invoke();
        TransitionPreview(_skillScale, skillPoint.LocalPosition);
    }

    public void HoldGun(bool hold)
    {
        PlayerPreview?.Animator.Set(TriggerHelper.HasGun, hold ? 1 : 0);
        PlayerPreview?.SceneObject.Below<RigView>()?.ShowGun(hold);
    }

    public void OnSelectCharacter(int index)
    {
        PreviewNormal();
        // _playerType starts as Alex before there is a model, so without the null check a first
        // choice of Alex would build nothing.
        if (PlayerPreview != null && index == (int)_playerType) return;
        // Only the model goes; the PreviewEntity is kept and constructed again around the new one.
        PlayerPreview?.SceneObject.Destroy();
        _playerType = (PlayerType)index;
        var model = TemplateFactory.PreviewCharacters(_playerType).Copy(Node);
        _skinComponent = model.Get<PlayerSkinComponent>();
        _skinComponent?.ResetSkin();
        heroTitle.Text = ShopConfig.Instance.GetHeroConfig(_playerType)?.Title ?? _defaultTitle;
        (PlayerPreview ??= new()).Construct(model, HeroConfig.Of(_playerType)?.ShadowScale ?? Vector2.One);
    }

    public void OnSelectTab(HeroSelectionSelectTab.Tab tab)
    {
        _skinComponent?.ResetSkin();
        PreviewNormal();
    }

    public void OnSelectSkill(PlayerType type, SkillType skill, int level)
    {
        _skinComponent?.ResetSkin();
        if (skill == SkillType.Shooting && PlayerConfig.Instance.GetGunData(level) is { } gun) _skinComponent?.ApplyGunSkin(gun);
        PreviewSkill();
    }

    public void OnSelectCostume(HeroSelectionCostumeManager.Type kind, int comboID)
    {
        // Alex has to be chosen before the skins are applied, because they go to whichever model
        // _skinComponent belongs to.
        selectHero.SelectCharacter((int)PlayerType.Alex);
        // A lone shirt is shown with the saved hat and a lone hat with the saved shirt; for
        // another kind comboID sets both.
        _skinComponent?.ApplyHatSkin(kind == HeroSelectionCostumeManager.Type.Shirt ? GamePrefs.PlayerHatIndex : comboID);
        _skinComponent?.ApplyShirtSkin(kind == HeroSelectionCostumeManager.Type.Hat ? GamePrefs.PlayerShirtIndex : comboID);
        // A running transition already drives the scale, so the bounce is left out rather than
        // fight it.
        if (_scaleTween is { Alive: true }) return;
        _tintScaleTween.SafeKill();
        // The killed bounce may have stopped halfway. From exactly 2 the new one grows to 2.1 and
        // returns, 0.05 s each way.
        Node.Scale = new(_normalScale);
        _tintScaleTween = Node.ScaleTo(_tintScale, _tintScaleDuration / 2).Eased(Eases.Linear).Looped(2, Loop.BackAndForth);
    }

    protected override void Created() => Messenger.AddListener(EventID.MainMenuUnfocus, OnUnfocus);

    protected override void Frame() => PlayerPreview?.Update();

    protected override void Destroyed()
    {
        Messenger.RemoveListener(EventID.MainMenuUnfocus, OnUnfocus);
        foreach (var tween in new[] { _scaleTween, _moveTween, _tintScaleTween }) tween.SafeKill();
    }

    private void OnUnfocus()
    {
        PreviewNormal();
        _skinComponent?.ResetSkin();
    }

    private void TransitionPreview(float scale, Vector3 position)
    {
        foreach (var tween in new[] { _scaleTween, _moveTween, _tintScaleTween }) tween.SafeKill();
        // The time follows the distance left: 2 to 1 takes 1/6 s, and a transition cut off halfway
        // takes less. At the target scale it is 0, and the position is then left alone too.
        var duration = Math.Abs(Node.Scale.X - scale) / _scaleSpeed;
        if (duration <= 0) return;
        _scaleTween = Node.ScaleTo(scale, duration).Eased(Eases.Linear);
        _moveTween = Node.MoveLocalTo(position, duration);
    }
}
