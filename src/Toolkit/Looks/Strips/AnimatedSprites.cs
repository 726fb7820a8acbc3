namespace WildFive;

/// <summary>A strip of fixed length whose picture runs along. Always the same number of quads, whatever the offset.</summary>
public abstract class RunningStrip : MeshBehaviour
{
    private float _offset;

    /// <summary>Brought back to the first copy when it is drawn.</summary>
    public float Offset
    {
        get => _offset;
        set => Set(ref _offset, value);
    }

    protected float Length { get; set => Set(ref field, value); } = 1;
    protected abstract float Copy { get; }

    protected override int QuadCount => Sprite == null || Length <= 0 ? 0 : (int)(Length / Copy) + 2;

    protected override void OnRender()
    {
        _offset %= Copy;
        if (_offset > 0) _offset -= Copy;
        SetUVs(Sprite!);
        var left = QuadCount;
        for (var at = _offset; left > 0; at += Copy, left--)
        {
            // Copies beyond the end stay without size.
            float from = Math.Clamp(-at / Copy, 0, 1), to = Math.Clamp((Length - at) / Copy, from, 1);
            AddPart(Math.Min(at, Length), from, to);
        }
    }

    /// <summary>Two shares of a copy that begins at a place of the strip.</summary>
    protected abstract void AddPart(float at, float from, float to);
}

/// <summary>Runs sideways: a surface of water.</summary>
public sealed class HAnimatedSprite : RunningStrip
{
    public float Width
    {
        get => Length;
        set => Length = value;
    }

    protected override float Copy => Sprite!.Size.X;

    protected override void AddPart(float at, float from, float to)
    {
        PivotHelper.GetTopLeft(Pivot, Width, Sprite!.Size.Y, out var left, out var top);
        AddHSubQuad(left + at, top, left + at + Copy, top - Sprite.Size.Y, from, to);
    }
}

/// <summary>Runs upwards: a pillar of water.</summary>
public sealed class VAnimatedSprite : RunningStrip
{
    public float Height
    {
        get => Length;
        set => Length = value;
    }

    protected override float Copy => Sprite!.Size.Y;

    protected override void AddPart(float at, float from, float to)
    {
        PivotHelper.GetVertices(Pivot, Sprite!.Size.X, Height, out var left, out _, out var right, out var bottom);
        AddVSubQuad(left, bottom + at + Copy, right, bottom + at, 1 - to, 1 - from);
    }
}
