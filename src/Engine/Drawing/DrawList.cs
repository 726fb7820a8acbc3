using System.Numerics;
using System.Runtime.InteropServices;

namespace WildFive.Engine;

/// <summary>A corner as the graphics card reads it. <see cref="Fx"/> holds four shares: flash, grey, dark, additive; for letters the edge.
/// Texture points left of <see cref="DrawList.NoTexture"/> stand for plain white.</summary>
public readonly record struct Vertex(float X, float Y, float U, float V, uint Tint, uint Fx);

public enum Shade : byte
{
    Picture, Letters, Wipe,

    /// <summary>Not seen itself: its opacity lets through what is <see cref="Masked"/>.</summary>
    Mask,
    Masked,
}

/// <summary>Triangles that one call can draw. Corners and indices are counted from the start of their buffer; the clip is in world units.
/// Most have no effects and can be drawn in a simpler way.</summary>
public record struct DrawRun(Shade Shade, Texture? Texture, Bounds? Clip, int Buffer, int FirstIndex, int Indices, bool Effects = false);

/// <summary>One picture as triangles, back to front. Filled anew for each frame, without garbage.</summary>
public sealed partial class DrawList
{
    /// <summary>Indices are 16 bits wide, so a buffer holds this many corners; then the next one begins.</summary>
    public const int BufferSize = 65_536;

    /// <summary>Corners of triangles that a buffer holds.</summary>
    public const int BufferIndices = 3 * BufferSize;

    internal const float NoTexture = -8;

    private Vertex[] _vertices = new Vertex[BufferSize];
    private ushort[] _indices = new ushort[BufferSize * 3 / 2];
    private readonly List<DrawRun> _runs = [];
    private readonly List<int> _bufferStarts = [0]; // first index of each
    private int _vertexCount, _indexCount;
    private DrawRun _run;

    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, _vertexCount);
    public ReadOnlySpan<ushort> Indices => _indices.AsSpan(0, _indexCount);
    public ReadOnlySpan<DrawRun> Runs => CollectionsMarshal.AsSpan(_runs);

    private int Buffer => _bufferStarts.Count - 1;

    /// <summary>From world units to the screen, -1 to 1.</summary>
    public Matrix4x4 Camera { get; private set; } = Matrix4x4.Identity;

    /// <summary>Nothing outside it is drawn, until it is set back. In world units.</summary>
    public Bounds? Clip { get; set; }

    public ReadOnlySpan<Vertex> VerticesOf(int buffer) => Vertices[(buffer * BufferSize)..Math.Min(_vertexCount, (buffer + 1) * BufferSize)];

    public ReadOnlySpan<ushort> IndicesOf(int buffer) => Indices[_bufferStarts[buffer]..(buffer < Buffer ? _bufferStarts[buffer + 1] : _indexCount)];

    internal void Begin(Camera? camera)
    {
        _runs.Clear();
        _bufferStarts.Clear();
        _bufferStarts.Add(0);
        _vertexCount = _indexCount = 0;
        _run = default;
        Clip = null;
        _sight = camera?.Sight ?? UsualSight;
        Camera = Matrix4x4.CreateOrthographicOffCenter(_sight.Left, _sight.Right, _sight.Bottom, _sight.Top, -1, 1);
        DrawAs(Shade.Picture);
        Wear(null);
        _camera = camera;
        _lens = null;
    }

    internal void Finish() => EndRun();

    /// <summary>Narrows the clip and returns the one before, to be set back.</summary>
    public Bounds? ClipTo(Bounds area)
    {
        var before = Clip;
        Clip = before is { } outer ? outer.Shared(area) : area;
        return before;
    }

    // Makes room and begins a new run where anything but the triangles changes.
    private ushort Use(Shade shade, Texture? texture, int vertices, int indices)
    {
        if (_vertexCount + vertices > _bufferStarts.Count * BufferSize || _indexCount + indices > _bufferStarts[^1] + BufferIndices)
        {
            EndRun();
            _vertexCount = _bufferStarts.Count * BufferSize;
            _bufferStarts.Add(_indexCount);
        }
        while (_vertexCount + vertices > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        while (_indexCount + indices > _indices.Length) Array.Resize(ref _indices, _indices.Length * 2);
        if (_indexCount == _run.FirstIndex || !Continues(shade, texture))
        {
            EndRun();
            _run = new(shade, texture, Clip, Buffer, _indexCount, 0);
        }
        return (ushort)(_vertexCount - Buffer * BufferSize);
    }

    // What has no texture fits into any run of pictures.
    private bool Continues(Shade shade, Texture? texture)
    {
        if (_run.Shade != shade || _run.Buffer != Buffer || _run.Clip != Clip) return false;
        if (_run.Texture == null) _run.Texture = texture;
        return texture == null || _run.Texture == texture;
    }

    private void EndRun()
    {
        if (_indexCount > _run.FirstIndex) _runs.Add(_run with { FirstIndex = _run.FirstIndex - _bufferStarts[^1], Indices = _indexCount - _run.FirstIndex });
        _run.FirstIndex = _indexCount;
    }
}
