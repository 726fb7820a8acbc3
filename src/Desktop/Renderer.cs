using System.Numerics;
using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>Uploads a <see cref="DrawList"/> and draws its runs; textures are loaded when first drawn.</summary>
internal sealed unsafe class Renderer(string artFolder) : IDisposable
{
    private const int Float = 0x1406, Byte = 0x1401; // as the graphics library numbers its types
    private const int BuffersInTurn = 3;             // the card may still read the last one

    private readonly Mesh[] _buffers = new Mesh[BuffersInTurn];
    private readonly Dictionary<int, Texture2D> _textures = [];
    private readonly Shader _picture = LoadShader(Shaders.Picture);
    private int _turn;

    private record struct Mesh(uint Array, uint Vertices, uint Indices);

    public void Draw(DrawList list)
    {
        ShowFrame();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        var buffer = -1;
        foreach (var run in list.Runs)
        {
            if (run.Buffer != buffer) Upload(list, buffer = run.Buffer);
            Rlgl.EnableShader(_picture.Id);
            Rlgl.SetUniformMatrix(_picture.Locs[(int)ShaderLocationIndex.MatrixMvp], Matrix4x4.Transpose(list.Camera));
            Rlgl.EnableTexture(Texture(run.Page).Id);
            Rlgl.DrawVertexArrayElements(run.FirstIndex, run.Indices, null);
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
    }

    public void Dispose()
    {
        foreach (var texture in _textures.Values) Raylib.UnloadTexture(texture);
        Raylib.UnloadShader(_picture);
    }

    // Black bars where the window is not 16:9.
    private static void ShowFrame()
    {
        int w = Raylib.GetScreenWidth(), h = Raylib.GetScreenHeight(), width = Math.Min(w, h * 16 / 9), height = Math.Min(h, w * 9 / 16);
        Rlgl.Viewport(0, 0, w, h);
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.Viewport((w - width) / 2, (h - height) / 2, width, height);
    }

    private void Upload(DrawList list, int buffer)
    {
        ref var mesh = ref _buffers[_turn = (_turn + 1) % BuffersInTurn];
        if (mesh.Array == 0) mesh = MakeBuffer();
        Rlgl.EnableVertexArray(mesh.Array);
        var vertices = list.Vertices[(buffer * DrawList.BufferSize)..];
        if (vertices.Length > DrawList.BufferSize) vertices = vertices[..DrawList.BufferSize];
        fixed (Vertex* first = vertices) Rlgl.UpdateVertexBuffer(mesh.Vertices, first, vertices.Length * sizeof(Vertex), 0);
        fixed (ushort* first = list.Indices) Rlgl.UpdateVertexBufferElements(mesh.Indices, first, list.Indices.Length * sizeof(ushort), 0);
    }

    private static Mesh MakeBuffer()
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var vertices = Rlgl.LoadVertexBuffer(null, DrawList.BufferSize * sizeof(Vertex), true);
        Field(0, 2, Float, false, 0);
        Field(1, 2, Float, false, 8);
        Field(2, 4, Byte, true, 16);
        Field(3, 4, Byte, true, 20);
        var indices = Rlgl.LoadVertexBufferElement(null, DrawList.BufferSize * 6, true);
        return new(array, vertices, indices);

        static void Field(uint at, int count, int type, bool share, int offset)
        {
            Rlgl.SetVertexAttribute(at, count, type, share, sizeof(Vertex), offset);
            Rlgl.EnableVertexAttribute(at);
        }
    }

    private Texture2D Texture(int page)
    {
        if (_textures.TryGetValue(page, out var texture)) return texture;
        var entry = Atlas.Current.Pages[page];
        texture = Raylib.LoadTexture(Path.Combine(artFolder, entry.File));
        if (texture.Id == 0) throw new FileNotFoundException($"The picture page {entry.File} is missing or damaged.");
        Raylib.GenTextureMipmaps(ref texture);
        Raylib.SetTextureFilter(texture, TextureFilter.Trilinear);
        return _textures[page] = texture;
    }

    private static Shader LoadShader(string fragment)
    {
        var shader = Raylib.LoadShaderFromMemory(Shaders.Corners, fragment);
        if (shader.Id == 0 || shader.Id == Rlgl.GetShaderIdDefault()) throw new InvalidOperationException("A shader does not compile on this graphics card.");
        return shader;
    }
}
