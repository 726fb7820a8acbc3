using System.Numerics;

namespace WildFive;

/// <summary>A row of whole copies with gaps between them. Below it the colour of their lower left corner can go on: hills that end in a meadow.</summary>
public sealed class HTiledSprite : SpriteBehaviour
{
    public int Count { get; set => Set(ref field, value); } = 1;
    public float Space { get; init; }                          // world units from copy to copy
    public float Bottom { get; set => Set(ref field, value); } // height of the colour below, in world units

    public float Width => Sprite == null ? 0 : Sprite.Size.X * Count + Space * (Count - 1);
    public float TileStep => Sprite == null ? 0 : Sprite.Size.X + Space;
    public override Vector2 Size => new(Width, base.Size.Y + Depth);

    protected override int QuadCount => Sprite == null || Count <= 0 ? 0 : Count + (Depth > 0 ? 1 : 0);

    private float Depth => Math.Max(Bottom, 0);

    /// <summary>How many copies fill a view and reach out of it by at least one on each side.</summary>
    public int GetCountForRecycle(float cameraWidth)
    {
        if (TileStep <= 0) return 0;
        var count = (int)MathF.Ceiling((Space + cameraWidth) / TileStep);
        var overhang = (TileStep * count - Space - cameraWidth) / 2;
        return overhang < Sprite!.Size.X ? count + 1 : count;
    }

    protected override void OnRender()
    {
        var (width, height) = (Sprite!.Size.X, Sprite.Size.Y);
        PivotHelper.GetVertices(Pivot, width * Count, height + Depth, out var left, out var top, out _, out var bottom);
        SetUVs(Sprite);
        for (var i = 0; i < Count; i++) AddQuad(left + i * TileStep, top, left + i * TileStep + width, top - height);
        if (Depth > 0) AddColour(left, top - height, left + Width, bottom);
    }

    private void AddColour(float left, float top, float right, float bottom)
    {
        if (Sprite!.Texture is { } texture) UVs = UVs with { Right = UVs.Left + 1f / texture.Width, Top = UVs.Bottom + 1f / texture.Height };
        AddQuad(left, top, right, bottom);
    }
}

/// <summary>Keeps the row of its node under the camera by moving it whole steps, so that nobody sees it move.</summary>
public sealed class RecycleHTiledSprite : Component
{
    private Camera? _camera;
    private float _spriteWidth, _tileStep; // of the whole row; from copy to copy

    protected override void Started()
    {
        _camera = Camera.Main;
        if (_camera == null || Node.Get<HTiledSprite>() is not { } row) return;
        row.Count = row.GetCountForRecycle(_camera.GetWidth());
        (_spriteWidth, _tileStep) = (row.Width, row.TileStep);
        AfterFrame();
    }

    protected override void AfterFrame()
    {
        if (_tileStep <= 0 || !_camera.Exists()) return;
        var (x, left, right) = (Node.Position.X, _camera.GetLeft(), _camera.GetRight());
        if (x > left) Node.TranslateX(-_tileStep * MathF.Ceiling((x - left) / _tileStep));
        else if (x + _spriteWidth < right) Node.TranslateX(_tileStep * MathF.Ceiling((right - x - _spriteWidth) / _tileStep));
    }
}
