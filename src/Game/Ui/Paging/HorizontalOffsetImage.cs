/*
 * Slides a strip of tiles against the movement of a page navigator. Created subscribes to it and
 * has Construct size the strip and set its bounds. OnMove then shifts the strip and brings it back
 * between them by whole tiles.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A strip of tiles that runs against the pages without ever showing an end.</summary>
public sealed class HorizontalOffsetImage : Component
{
    public const float PixelPerUnit = 100;

    private float _leftOffsetBoundX, _rightOffsetBoundX, _tileWidth;

    public Vector2 MoveFactor { get; init; } = new(0.3f, 0);
    public PageNavigatior? PageNavigator { get; init; }

    private Widget Rect => (Widget)Node;

    public void Construct(float desireWidth)
    {
        // With the pivot at the left edge, X below is where the strip begins.
        Rect.Pivot = Rect.Pivot with { X = 0 };
        _tileWidth = Node.Get<Image>()?.Sprite is { } sprite ? SpriteHelper.GetWidth(sprite) * PixelPerUnit : 0;
        if (_tileWidth <= 0) return;
        // One tile more than covers the width: for 1920 and a tile of 500 that is five, 2500 long.
        // Beginning anywhere from -1460 to -960, it still covers -960 to 960.
        Rect.Size = Rect.Size with { X = _tileWidth * (MathF.Ceiling(desireWidth / _tileWidth) + 1) };
        (_leftOffsetBoundX, _rightOffsetBoundX) = (-desireWidth / 2 - _tileWidth, -desireWidth / 2);
        Rect.SetAnchoredPositionX(_leftOffsetBoundX);
    }

    protected override void Created()
    {
        PageNavigator?.OnMove += OnMove;
        Construct(PageNavigatior.StandardScreenWidth);
    }

    private void OnMove(PageNavigatior navigator)
    {
        // With a tile width of 0 the loops below could run forever.
        if (_tileWidth <= 0 || !this.Exists()) return;
        var x = Rect.Place.X - navigator.MoveDelta.X * MoveFactor.X;
        while (x > _rightOffsetBoundX) x -= _tileWidth;
        while (x < _leftOffsetBoundX) x += _tileWidth;
        Rect.SetAnchoredPositionX(x);
    }
}
