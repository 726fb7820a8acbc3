/*
 * Shows the zones of the map: their lock and price, their flash on opening, the shift of their
 * layers and the sky behind them. A zone takes its number from its place among its siblings and
 * decides in Started whether it is open, for sale or still to come. A purchase is only announced
 * by message; the listener stores it and starts the animation. StageSelectionZoneLayerRender
 * colours the pictures that the parallax names, and flashes them through one shared material,
 * whose value it puts back at the end.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A zone of the map. Behind a lock it shows its price; opened, it flashes and gets its colours.</summary>
public sealed class StageSelectionZone(StageSelectionZoneLayerRender layerRender) : Component
{
    public const float ZoneFlashDuration = 0.3f; // s

    private const float PulseScale = 1.1f;

    /// <summary>
    /// Holds -1 until Started, and ZoneData looks up by it, so locking and unlocking have to wait
    /// for that.
    /// </summary>
    private int _zoneIndex = -1;
    private Node? _lockObject, _unlockObject;
    private Timeline? _unlockSequence;

    private ZoneData ZoneData => ZoneConfig.Instance.GetZoneData(_zoneIndex);

    public Timeline PlayUnlock()
    {
        _unlockObject?.Destroy();
        // Progress is stored before this plays, so a zone built afterwards has started out open.
        // Locking it here gives it the lock and the dark colour that the animation takes away.
        LockManually();
        // Each half lasts 0.15 s: the zone swells to 1.1 times its size in one and shrinks back in
        // the next. White is set when the first flash tween ends at full strength, so the flash
        // covers the change of colour.
        var (half, scale) = (ZoneFlashDuration / 2, Node.Scale);
        return _unlockSequence = new Timeline()
            .Call(() =>
            {
                // Only the lock goes now; the pictures keep the locked colour until the flash has
                // reached its height.
                _lockObject?.Destroy();
                EffectFactory.UnlockZone.Copy(Node);
            })
            .Rest(EffectFactory.UnlockZoneLength).Call(layerRender.StartPlayFlash)
            .Then(Node.ScaleTo(scale * PulseScale, half).Eased(Eases.Linear).Looped(2, Loop.BackAndForth))
            .With(Tween.Value(0, 1, half, layerRender.SetFlashAmount).Eased(Eases.OutSine).OnDone(() => layerRender.SetColor(Colour.White)))
            .Then(Tween.Value(1, 0, half, layerRender.SetFlashAmount).Eased(Eases.InSine).OnDone(layerRender.EndPlayFlash));
    }

    public void LockManually()
    {
        layerRender.SetColor(ZoneData.LockedColor);
        // Exists is asked instead of null, because the field still holds the node after it was
        // destroyed.
        if (!_lockObject.Exists()) _lockObject = Templates.LockZoneButton.Copy(Node);
    }

    /// <summary>
    /// Both outcomes are logged, but only success is broadcast. Nothing is unlocked here:
    /// StageSelectionManager hears the message and does it.
    /// </summary>
    public void OnBuyUnlockZone(bool success)
    {
        Manager.LogEventBuyZone(_zoneIndex, success);
        if (success) Messenger.Broadcast(EventID.StageSelectionZoneUnlocked, _zoneIndex);
    }

    protected override void Started()
    {
        // The first child is zone 1. Reordering the zones in the scene would renumber them.
        _zoneIndex = Node.Index + 1;
        if (StageDataManager.IsZoneExist(_zoneIndex))
        {
            if (StageDataManager.IsZoneUnlocked(_zoneIndex)) return;
            LockManually();
            _unlockObject = Templates.UnlockZoneButton.Copy(Node);
            // Stages still closed before this zone, which set its price: with MaxStage 10, zone 3
            // and 14 stages open it is 20 - 14 = 6.
            var locked = Configs.MaxStage * (_zoneIndex - 1) - StageDataManager.TotalStageUnlocked();
            _unlockObject.Get<ShopBuyButton>()!.Init(ZoneData.GetPrice(locked), OnBuyUnlockZone);
            return;
        }
        // A zone that does not exist yet gets no lock and no price. The setting chooses between a
        // bright zone with the sign and a plain dark one.
        layerRender.SetColor(GamePrefs.ComingSoonZone ? Colour.White : ZoneData.LockedColor);
        if (GamePrefs.ComingSoonZone) Templates.ComingSoon.Copy(Node);
    }

    protected override void Destroyed() => _unlockSequence.SafeKill();
}

/// <summary>Colours and flashes all pictures of a zone at once.</summary>
public sealed class StageSelectionZoneLayerRender(StageSelectionZoneParallax parallax) : Component
{
    private readonly List<Image> _images = [];
    private float _originalFlashValue;

    public void SetColor(Colour colour) => _images.ForEach(image => image.Tint = colour);
    /// <summary>
    /// Written once to the shared material, so every picture wearing it changes together; that is
    /// why only StartPlayFlash and EndPlayFlash go through the list.
    /// </summary>
    public void SetFlashAmount(float amount) => MaterialFactory.Flash.Set(Material.FlashAmount, amount);
    public void StartPlayFlash() => _images.ForEach(static image => image.Material = MaterialFactory.Flash);
    public void EndPlayFlash() => _images.ForEach(static image => image.Material = null);

    protected override void Created()
    {
        // Gathered once. A picture put into a layer later is neither coloured nor flashed.
        foreach (var layer in parallax.GetLayerTransforms()) _images.AddRange(layer.AllBelow<Image>());
        _originalFlashValue = MaterialFactory.Flash.GetNumber(Material.FlashAmount);
    }

    protected override void Destroyed() => SetFlashAmount(_originalFlashValue); // others flash with the same material
}

/// <summary>Near layers of a zone run ahead of the finger.</summary>
public sealed class StageSelectionZoneParallax(params StageSelectionZoneParallax.Layer[] layers) : Component
{
    public const float ParallaxRange = 20; // world units from the middle

    /// <param name="MaxParallaxDistance">Its way at the end of the range.</param>
    public sealed record Layer(Widget Transform, float MaxParallaxDistance)
    {
        public void UpdateParallax(float lerp) => Transform.Place = Transform.Place with { X = MaxParallaxDistance * lerp };
    }

    public IEnumerable<Node> GetLayerTransforms() => layers.Select(static layer => layer.Transform);

    protected override void Frame()
    {
        // A zone at X -10 gives 0.5, so a layer with distance 40 stands at 20. Beyond 20 units
        // either way the value stays at 1 or -1, and the layers shift no further.
        var lerp = Math.Clamp(-Node.Position.X / ParallaxRange, -1, 1);
        foreach (var layer in layers) layer.UpdateParallax(lerp);
    }
}

/// <summary>The sky behind the zones goes from one colour to the next.</summary>
public sealed class StageSelectionBackgroundColor(PageNavigatior pageNavigator) : Component
{
    public static readonly Colour ZoneComingSoonColor = new(200 / 255f, 187 / 255f, 181 / 255f);

    private Colour[] _zoneColors = [];
    private Image? _background;

    public void OnMove(PageNavigatior navigator)
    {
        // Pulling back before the first page gives a negative value, which would index below the
        // array.
        var page = Math.Max(navigator.PageLerp, 0);
        var first = (int)page;
        // At 1.25 the sky is a quarter of the way from colour 1 to colour 2. On the last page
        // there is no next colour, so the last one stays.
        _background!.Tint = first + 1 < _zoneColors.Length ? Colour.Mix(_zoneColors[first], _zoneColors[first + 1], page - first) : _zoneColors[^1];
    }

    protected override void Started()
    {
        _background = Node.Get<Image>();
        // One more colour than there are zones, for the page after the last. The array and the
        // image must be ready before OnMove is subscribed and called, as it uses both.
        _zoneColors = [.. Enumerable.Range(1, Configs.ZoneCount).Select(static zone => ZoneConfig.Instance.GetZoneData(zone).ZoneColor), ZoneComingSoonColor];
        pageNavigator.OnMove += OnMove;
        pageNavigator.OnMoveComplete += OnMove;
        // Paints the sky for the starting page, before anything has moved.
        OnMove(pageNavigator);
    }
}

/// <summary>Lets a material flash along a curve, whenever an animation asks for it.</summary>
public sealed class UnlockZoneFlash(float duration, Curve curve, Material material) : Component
{
    private Tween? _tween;
    private float _orginalValue;

    /// <summary>
    /// The share runs evenly from 0 to 1, so the curve alone shapes the flash.
    /// </summary>
    public void PlayFlash() => _tween = Tween.Value(0, 1, duration, share => material.Set(Material.FlashAmount, curve.At(share))).Eased(Eases.Linear);

    protected override void Created() => _orginalValue = material.GetNumber(Material.FlashAmount);

    protected override void Destroyed()
    {
        // Killed before the value is put back; a tween still running could write over it.
        _tween.SafeKill();
        material.Set(Material.FlashAmount, _orginalValue);
    }
}
