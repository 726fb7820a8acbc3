using System.Numerics;

namespace WildFive.Engine;

/// <summary>A corner as the graphics card reads it. <see cref="Fx"/> holds four shares: flash, grey, dark, additive; for letters the edge.</summary>
public readonly record struct Vertex(float X, float Y, float U, float V, uint Tint, uint Fx);

public enum Shade : byte { Picture, Letters }

/// <summary>Triangles that one call can draw: same shader, same texture. Corners are counted from the start of its buffer.</summary>
public record struct DrawRun(Shade Shade, int Page, int Buffer, int FirstIndex, int Indices);

/// <summary>One picture as triangles, back to front. Filled anew for each frame, without garbage.</summary>
public sealed class DrawList
{
    /// <summary>Indices are 16 bits wide, so a buffer holds this many corners; then the next one begins.</summary>
    public const int BufferSize = 65_536;

    private Vertex[] _vertices = new Vertex[BufferSize];
    private ushort[] _indices = new ushort[BufferSize * 3 / 2];
    private readonly List<DrawRun> _runs = [];
    private int _vertexCount, _indexCount, _buffer;
    private DrawRun _run;

    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, _vertexCount);
    public ReadOnlySpan<ushort> Indices => _indices.AsSpan(0, _indexCount);
    public IReadOnlyList<DrawRun> Runs => _runs;

    /// <summary>From world units to the screen, -1 to 1.</summary>
    public Matrix4x4 Camera { get; internal set; } = Matrix4x4.Identity;

    internal void Clear()
    {
        _runs.Clear();
        _vertexCount = _indexCount = _buffer = 0;
        _run = default;
    }

    internal void Finish() => EndRun();

    /// <summary>A picture or a part of it: corners in the view's own space, texture points in pixels from the upper left.</summary>
    public void Quad(AtlasPart part, in Matrix3x2 place, Bounds corners, Bounds pixels, uint tint, uint fx)
    {
        if (part.Page < 0) return;
        Use(Shade.Picture, part.Page, vertices: 4, indices: 6);
        var page = part.Atlas.Pages[part.Page];
        float left = (part.X + pixels.Left) / page.Width, right = (part.X + pixels.Right) / page.Width;
        float top = (part.Y + pixels.Top) / page.Height, bottom = (part.Y + pixels.Bottom) / page.Height;
        var first = (ushort)(_vertexCount - _buffer * BufferSize);
        Corner(place, corners.Left, corners.Bottom, left, bottom, tint, fx);
        Corner(place, corners.Right, corners.Bottom, right, bottom, tint, fx);
        Corner(place, corners.Right, corners.Top, right, top, tint, fx);
        Corner(place, corners.Left, corners.Top, left, top, tint, fx);
        Triangle(first, 0, 1, 2);
        Triangle(first, 0, 2, 3);
    }

    private void Corner(in Matrix3x2 place, float x, float y, float u, float v, uint tint, uint fx) =>
        _vertices[_vertexCount++] = new(x * place.M11 + y * place.M21 + place.M31, x * place.M12 + y * place.M22 + place.M32, u, v, tint, fx);

    private void Triangle(ushort first, int a, int b, int c)
    {
        _indices[_indexCount++] = (ushort)(first + a);
        _indices[_indexCount++] = (ushort)(first + b);
        _indices[_indexCount++] = (ushort)(first + c);
    }

    // Makes room and begins a new run where shader, texture or buffer change.
    private void Use(Shade shade, int page, int vertices, int indices)
    {
        if (_vertexCount + vertices > (_buffer + 1) * BufferSize)
        {
            EndRun();
            _buffer++;
            _vertexCount = _buffer * BufferSize;
        }
        if (_vertexCount + vertices > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        if (_indexCount + indices > _indices.Length) Array.Resize(ref _indices, _indices.Length * 2);
        if (_run.Shade == shade && _run.Page == page && _run.Buffer == _buffer && _indexCount > _run.FirstIndex) return;
        EndRun();
        _run = new(shade, page, _buffer, _indexCount, 0);
    }

    private void EndRun()
    {
        if (_indexCount > _run.FirstIndex) _runs.Add(_run with { Indices = _indexCount - _run.FirstIndex });
        _run.FirstIndex = _indexCount;
    }
}
