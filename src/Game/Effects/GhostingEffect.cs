namespace WildFive;

/// <summary>How a thrown thing leaves copies of itself behind.</summary>
/// <param name="Rate">Seconds between two copies.</param>
/// <param name="FadeDuration">Opacity that each loses in a second.</param>
public sealed record GhostingConfig(Sprite Sprite, float Rate = 0.15f, float FadeDuration = 0.8f, float StartAlpha = 0.576f, int NumGhostSprite = 10);

/// <summary>Drops fading sprites at the place of a moving node, a fixed number in turn.</summary>
public sealed class GhostingEffect : Component
{
    private readonly List<SpriteView> _ghostList = [];
    private GhostingConfig _config = null!; // set by Init
    private Node _targetTransform = null!;
    private float _rateCD;
    private int _ghostIndex;
    private bool _isStop;

    public void Init(GhostingConfig config, Node targetTransform)
    {
        (_config, _targetTransform) = (config, targetTransform);
        var model = targetTransform.Below<SpriteView>();
        InitGhostSprite(model?.SortLayer ?? SortLayers.Character, (model?.Order ?? 0) - 1);
    }

    public void StartGhosting() => (Enabled, _isStop) = (true, false);

    /// <summary>No new ones; those that show fade out.</summary>
    public void EndGhosting() => _isStop = true;

    protected override void Frame()
    {
        if (_rateCD > 0 && !_isStop)
        {
            _rateCD -= Clock.Delta;
            if (_rateCD <= 0) PlaceGhost();
        }
        foreach (var ghost in _ghostList) ghost.Tint = Colour.White with { A = ghost.Tint.A - _config.FadeDuration * Clock.Delta };
        if (_isStop && _ghostList.TrueForAll(static ghost => ghost.Tint.A <= 0)) Enabled = false;
    }

    private void InitGhostSprite(string sortingLayer, int sortingOrder)
    {
        for (var i = 0; i < _config.NumGhostSprite; i++)
        {
            var ghost = new SpriteView(_config.Sprite) { SortLayer = sortingLayer, Order = sortingOrder };
            new Node($"GhostSprite{i}", active: false) { ghost }.Attach(null);
            _ghostList.Add(ghost);
        }
        _rateCD = _config.Rate;
        Enabled = false;
    }

    private void PlaceGhost()
    {
        _rateCD = _config.Rate;
        var ghost = _ghostList[_ghostIndex];
        ghost.Node.Active = true;
        ghost.Tint = Colour.White with { A = _config.StartAlpha };
        (ghost.Node.Position, ghost.Node.Angle) = (_targetTransform.Position, _targetTransform.Angle);
        _ghostIndex = (_ghostIndex + 1) % _ghostList.Count;
    }
}
