/*
 * Builds the hero's model and moves it between two places on the page: large at the normal point,
 * small at the skill point. Selections of a hero, tab, skill or costume settle which figure is
 * worn through Rebuild, and TransitionPreview does the moving. A costume that is tried on changes
 * the model but not GamePrefs, so ResetSkin can bring back the worn set. A rebuild replaces
 * PlayerPreview, so users must read it afresh and not keep it.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The hero in the middle of the page, as he will look. Smaller while he shows a skill.</summary>
public sealed class HeroSelectionPreviewHero(HeroSelectionSelectHero selectHero, Label heroTitle, Node normalPoint, Node skillPoint) : Component
{
    private const float _normalScale = 2, _skillScale = 1, _scaleSpeed = 6, _tintScale = 2.1f, _tintScaleDuration = 0.1f; // scales a second; s

    private PlayerType _playerType = PlayerType.Alex;
    private Tween? _scaleTween, _moveTween, _tintScaleTween;

    public event Callback? OnPreviewNormal, OnPreviewSkill;

    /// <summary>Shown by the skill demonstrations, too.</summary>
    public PreviewEntity? PlayerPreview { get; private set; }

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

    public void OnSelectCharacter(int index)
    {
        PreviewNormal();
        // The null test lets the first call through: _playerType starts as Alex, so his index
        // alone would look like a repeat and no model would be built.
        if (PlayerPreview != null && index == (int)_playerType) return;
        _playerType = (PlayerType)index;
        heroTitle.Text = _playerType.ToString().ToUpperInvariant();
        Rebuild(GamePrefs.PlayerHatIndex, GamePrefs.PlayerShirtIndex);
    }

    public void OnSelectTab(HeroSelectionSelectTab.Tab tab)
    {
        ResetSkin();
        PreviewNormal();
    }

    public void OnSelectSkill(PlayerType type, SkillType skill, int level)
    {
        ResetSkin();
        // Must follow ResetSkin, which can replace the model and with it the visible gun. Shooting
        // shows the gun even at level 0.
        PlayerPreview?.ShowGun(skill == SkillType.Shooting ? Math.Max(1, level) : 0);
        PreviewSkill();
    }

    public void OnSelectCostume(HeroSelectionCostumeManager.Type kind, int comboID)
    {
        // Rebuild uses hat and shirt for Alex alone, so he has to be on show first.
        selectHero.SelectCharacter((int)PlayerType.Alex);
        // The slot that is not tried on keeps what he wears: hat 3 goes with the worn shirt, while
        // combo 3 fills both.
        Rebuild(kind == HeroSelectionCostumeManager.Type.Shirt ? GamePrefs.PlayerHatIndex : comboID, kind == HeroSelectionCostumeManager.Type.Hat ? GamePrefs.PlayerShirtIndex : comboID);
        // A pulse would fight a running transition over the scale, so it is left out then.
        // Otherwise he swells from 2 to 2.1 and back, 0.05 s each way.
        if (_scaleTween is { Alive: true }) return;
        _tintScaleTween.SafeKill();
        Node.Scale = new(_normalScale);
        _tintScaleTween = Node.ScaleTo(_tintScale, _tintScaleDuration / 2).Eased(Eases.Linear).Looped(2, Loop.BackAndForth);
    }

    protected override void Created() => Messenger.AddListener(EventID.MainMenuUnfocus, OnUnfocus);

    protected override void Destroyed()
    {
        Messenger.RemoveListener(EventID.MainMenuUnfocus, OnUnfocus);
        foreach (var tween in new[] { _scaleTween, _moveTween, _tintScaleTween }) tween.SafeKill();
    }

    private void OnUnfocus()
    {
        PreviewNormal();
        ResetSkin();
    }

    private void ResetSkin()
    {
        // Other heroes have a single figure, so there is nothing to take back.
        if (PlayerPreview != null && _playerType == PlayerType.Alex) Rebuild(GamePrefs.PlayerHatIndex, GamePrefs.PlayerShirtIndex);
    }

    private void Rebuild(int hat, int shirt)
    {
        PlayerPreview?.Remove();
        var figure = _playerType == PlayerType.Alex ? PlayerSkinConfig.Figure(hat, shirt) : PlayerSkinConfig.Figure(_playerType);
        var model = Kit.Figure("Model", figure, "idle", 0, 0, 1);
        Node.Add(model);
        PlayerPreview = new(model, HeroConfig.Of(_playerType)?.ShadowScale ?? Vector2.One);
    }

    private void TransitionPreview(float scale, Vector3 position)
    {
        foreach (var tween in new[] { _scaleTween, _moveTween, _tintScaleTween }) tween.SafeKill();
        // The speed is fixed, so the time follows the distance: 2 to 1 takes 1/6 s, 1.5 to 1 half
        // of that. At the target scale already, the position is left as it is, too.
        var duration = Math.Abs(Node.Scale.X - scale) / _scaleSpeed;
        if (duration <= 0) return;
        _scaleTween = Node.ScaleTo(scale, duration).Eased(Eases.Linear);
        _moveTween = Node.MoveLocalTo(position, duration);
    }
}

/// <summary>A character among the widgets that can be told what to do.</summary>
public sealed class PreviewEntity(Node model, Vector2 shadowScale)
{
    public Node Model => model;
    public Vector2 ShadowScale => shadowScale;
    public ClipPlayer Animator { get; } = model.Get<ClipPlayer>()!;

    public void Remove() => model.Destroy();

    /// <param name="level">0 for empty hands.</param>
    public void ShowGun(int level)
    {
        var rig = model.Get<RigView>()!;
        // Levels 1 and 3 look alike here: what counts is whether the level is above 0.
        for (var i = 0; i < PlayerSkinComponent.GunParts.Length; i++) rig.Show(PlayerSkinComponent.GunParts[i], level > 0);
    }
}
