using System.Numerics;

namespace WildFive;

/// <summary>
/// Draws copies of sprites, whole ones and parts of them, as one mesh: ground, edges, water. Built anew only after something about it has
/// changed.
/// </summary>
public abstract class MeshBehaviour2 : MeshView
{
    private Vector2[] _vertices = [], _uvs = [];
    private int[] _triangles = [];
    private int _index4, _index6; // where the next quad goes
    private bool _isDirty = true;

    public Colour Color
    {
        get => RendererHelper.GetColor(this);
        set => RendererHelper.SetColor(this, value);
    }

    public int SortingLayerIndex
    {
        get => SortLayers.IndexOf(SortLayer);
        set => SortLayer = SortLayers.All[Math.Clamp(value, 0, SortLayers.All.Count - 1)];
    }

    public int SortingOrder
    {
        get => Order;
        set => Order = value;
    }

    public Pivot Pivot
    {
        get;
        set
        {
            field = value;
            _isDirty = true;
        }
    }

    /// <summary>All sprites of a strip lie on one texture.</summary>
    protected abstract Sprite? MainSprite { get; }

    /// <summary>As many as <see cref="OnRender"/> writes.</summary>
    protected abstract int QuadCount { get; }

    /// <summary>The part of the texture that the next quads show.</summary>
    protected Bounds UVs { get; set; }

    public void ForceUpdate()
    {
        if (OnUpdate()) Show(_vertices, _uvs, _triangles);
        else Clear();
    }

    protected abstract void OnRender();

    /// <summary>Corrects what was written into it before it was made.</summary>
    protected virtual void Validate() { }

    protected override void Created() => Validate();

    protected override void Started() => Frame(); // what is switched on late in a frame is drawn in it, too

    protected override void Frame()
    {
        if (!_isDirty) return;
        _isDirty = false;
        ForceUpdate();
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        _isDirty = true;
    }

    protected void SetUVs(Sprite sprite) => UVs = SpriteHelper.GetUVs(sprite);

    /// <summary>With left and right or top and bottom exchanged the picture is mirrored.</summary>
    protected void AddQuad(float left, float top, float right, float bottom)
    {
        WriteCorners(_vertices.AsSpan(_index4), left, top, right, bottom);
        WriteCorners(_uvs.AsSpan(_index4), UVs.Left, UVs.Top, UVs.Right, UVs.Bottom);
        ReadOnlySpan<int> corners = [0, 1, 2, 2, 1, 3];
        foreach (var corner in corners) _triangles[_index6++] = _index4 + corner;
        _index4 += 4;
    }

    /// <summary>A whole sprite with its pivot at a place.</summary>
    protected void AddSprite(Sprite sprite, float x, float y)
    {
        SetUVs(sprite);
        var box = SpriteHelper.GetAABB(sprite, new(x, y, 0));
        AddQuad(box.Left, box.Top, box.Right, box.Bottom);
    }

    /// <summary>The part of a quad between two shares of its width and two of its height, which count from the left and from the top.</summary>
    protected void AddSubQuad(float left, float top, float right, float bottom, float x1, float x2, float y1, float y2)
    {
        var whole = UVs;
        UVs = new(float.Lerp(whole.Left, whole.Right, x1), float.Lerp(whole.Top, whole.Bottom, y2), float.Lerp(whole.Left, whole.Right, x2),
            float.Lerp(whole.Top, whole.Bottom, y1));
        AddQuad(float.Lerp(left, right, x1), float.Lerp(top, bottom, y1), float.Lerp(left, right, x2), float.Lerp(top, bottom, y2));
        UVs = whole;
    }

    protected void AddHSubQuad(float left, float top, float right, float bottom, float x1, float x2) => AddSubQuad(left, top, right, bottom, x1, x2, 0, 1);
    protected void AddVSubQuad(float left, float top, float right, float bottom, float y1, float y2) => AddSubQuad(left, top, right, bottom, 0, 1, y1, y2);

    /// <summary>How many copies lie in a run of tiles.</summary>
    /// <param name="is2x">A copy covers two tiles.</param>
    /// <param name="isOdd">The run begins in the middle of a copy.</param>
    /// <param name="isCentred">An odd run has a whole copy in its middle and is cut at both ends.</param>
    protected static int GetQuadCount(int count, bool is2x, bool isOdd, bool isCentred = false) =>
        !is2x ? count : isCentred ? (count + 1) / 2 + count % 2 : isOdd ? 1 + (count >> 1) : (count + 1) >> 1;

    protected void AddHTiled(float left, float top, float tileWidth, float tileHeight, int count, bool is2x = false, bool isOdd = false) =>
        AddTiles(left, top, tileWidth, tileHeight, new(count, is2x, isOdd), new(1, false, false));

    protected void AddVTiled(float left, float top, float tileWidth, float tileHeight, int count, bool is2x = false, bool isOdd = false) =>
        AddTiles(left, top, tileWidth, tileHeight, new(1, false, false), new(count, is2x, isOdd));

    protected void AddTiled(float left, float top, float tileWidth, float tileHeight, int row, int column, bool is2x = false, bool isRowOdd = false,
        bool isColumnOdd = false, bool isCentred = false) =>
        AddTiles(left, top, tileWidth, tileHeight, new(column, is2x, isColumnOdd, isCentred), new(row, is2x, isRowOdd, isCentred));

    // All copies lie on one lattice; those that reach out of the run are cut.
    private void AddTiles(float left, float top, float tileWidth, float tileHeight, Tiles columns, Tiles rows)
    {
        for (var x = columns.First; x < columns.Count; x += columns.Step)
        {
            var (x1, x2) = columns.Shares(x);
            for (var y = rows.First; y < rows.Count; y += rows.Step)
            {
                var (y1, y2) = rows.Shares(y);
                AddSubQuad(left + x * tileWidth, top - y * tileHeight, left + (x + columns.Step) * tileWidth, top - (y + rows.Step) * tileHeight, x1,
                    x2, y1, y2);
            }
        }
    }

    private static void WriteCorners(Span<Vector2> corners, float left, float top, float right, float bottom) =>
        (corners[0], corners[1], corners[2], corners[3]) = (new(left, bottom), new(left, top), new(right, bottom), new(right, top));

    private bool OnUpdate()
    {
        var count = QuadCount;
        if (count <= 0) return false;
        if (count * 4 != _vertices.Length) (_vertices, _uvs, _triangles) = (new Vector2[4 * count], new Vector2[4 * count], new int[6 * count]);
        _index4 = _index6 = 0;
        if (Material != null) Material.Texture = MainSprite?.Texture;
        OnRender();
        return true;
    }

    private readonly record struct Tiles(int Count, bool Is2x, bool IsOdd, bool IsCentred = false)
    {
        public int Step => Is2x ? 2 : 1;
        public float First => !Is2x || Count == 0 ? 0 : IsCentred ? Count % 2 * -1.5f : IsOdd ? -1 : 0;

        public (float From, float To) Shares(float tile) => (Math.Max(0, -tile) / Step, Math.Min(Step, Count - tile) / Step);
    }
}
