/*
 * Turns one frame's runs into calls to the graphics card, changing buffer, clip and target only
 * where a run differs from the one before it. Draw first prepares textures, sets the 16:9 viewport
 * and blending, then walks the runs in list order. Cut relies on the picture's place that
 * ShowFrame has just stored, and each draw call on the vertex array that Upload left bound. Mask
 * runs go into a separate picture, which masked runs later read, so masks must come earlier in the
 * list.
 */
using System.Numerics;
using Raylib_cs;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>
/// Uploads a <see cref="DrawList"/> and draws its runs. Textures are loaded when first drawn, and dropped when the next scene does without them.
/// </summary>
internal sealed unsafe class Renderer(Textures textures) : IDisposable
{
    private const int Float = 0x1406, Byte = 0x1401; // as the graphics library numbers its types
    private const int BuffersInTurn = 3;             // the card may still read the last one

    /// <summary>
    /// Filled on first use; an Array of 0 marks a place whose buffers are not yet made.
    /// </summary>
    private readonly Mesh[] _buffers = new Mesh[BuffersInTurn];
    private readonly MaskPicture _mask = new();
    private readonly Shader _plain = LoadShader(Shaders.Plain);
    /// <summary>
    /// Indexed by the number of the Shade, so the order here must follow that enum.
    /// </summary>
    private readonly Shader[] _shaders = [LoadShader(Shaders.Picture), LoadShader(Shaders.Letters), LoadShader(Shaders.Wipe),
        LoadShader(Shaders.Picture), LoadShader(Shaders.Masked)];
    private int _turn, _left, _bottom, _width, _height; // of the picture, in pixels of the window

    private record struct Mesh(uint Array, uint Vertices, uint Indices);

    public void Draw(DrawList list)
    {
        textures.Prepare(list.Runs);
        ShowFrame();
        _mask.BeginPicture();
        Rlgl.DisableBackfaceCulling();
        // The shaders give colours already multiplied by alpha. The w effect lowers alpha alone,
        // so more of what lies behind stays and the colour is added to it.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        // No run has buffer -1, so the first one uploads. Its clip is compared with null, which
        // fits because scissoring is off between pictures.
        var last = default(DrawRun) with { Buffer = -1 };
        foreach (var run in list.Runs)
        {
            if (run.Buffer != last.Buffer) Upload(list, run.Buffer);
            if (run.Clip != last.Clip) Cut(list, run.Clip);
            if (run.Shade == Shade.Mask) _mask.Begin();
            else if (last.Shade == Shade.Mask) _mask.End();
            Draw(run, list.Camera);
            last = run;
        }
        if (last.Shade == Shade.Mask) _mask.End();
        // Left on, it would also limit the next picture's clearing to the last clip.
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        textures.EndPicture();
    }

    public void Dispose()
    {
        _mask.Dispose();
        Raylib.UnloadShader(_plain);
        foreach (var shader in _shaders) Raylib.UnloadShader(shader);
    }

    private void Draw(in DrawRun run, in Matrix4x4 camera)
    {
        var shader = run is { Shade: Shade.Picture, Effects: false } ? _plain : _shaders[(int)run.Shade];
        Rlgl.EnableShader(shader.Id);
        // System.Numerics keeps the translation in the last row, the library in the last column.
        Rlgl.SetUniformMatrix(shader.Locs[(int)ShaderLocationIndex.MatrixMvp], Matrix4x4.Transpose(camera));
        if (run.Shade == Shade.Masked)
        {
            // Read before slot 1 is bound, since this may still have to create or clear the mask.
            // Slot 0 is made active again for the run's own texture.
            var mask = _mask.Texture;
            Rlgl.ActiveTextureSlot(1);
            Rlgl.EnableTexture(mask);
            Rlgl.ActiveTextureSlot(0);
        }
        Rlgl.EnableTexture(run.Texture == null ? Rlgl.GetTextureIdDefault() : textures.Get(run.Texture));
        Rlgl.DrawVertexArrayElements(run.FirstIndex, run.Indices, null);
    }

    // Black bars where the window is not 16:9.
    private void ShowFrame()
    {
        int w = Raylib.GetScreenWidth(), h = Raylib.GetScreenHeight();
        // A window of 1920x1200 gives 1920x1080 with bars of 60 below and above; 1000x500 gives
        // 888x500 with 56 at each side.
        _width = Math.Min(w, h * 16 / 9);
        _height = Math.Min(h, w * 9 / 16);
        (_left, _bottom) = ((w - _width) / 2, (h - _height) / 2);
        Rlgl.Viewport(0, 0, w, h);
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.Viewport(_left, _bottom, _width, _height);
    }

    // The clip is given in the world, the cut in pixels from the lower left of the window.
    private void Cut(DrawList list, Bounds? clip)
    {
        if (clip is not { } area)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        var low = Pixel(new(area.Left, area.Bottom), list.Camera);
        var high = Pixel(new(area.Right, area.Top), list.Camera);
        Rlgl.EnableScissorTest();
        // OpenGL rejects negative sizes; a clip wholly out of view shrinks to nothing.
        Rlgl.Scissor((int)low.X, (int)low.Y, Math.Max(0, (int)high.X - (int)low.X), Math.Max(0, (int)high.Y - (int)low.Y));
    }

    private Vector2 Pixel(Vector2 world, in Matrix4x4 camera)
    {
        // Clamping keeps the cut inside the picture and off the bars. At a width of 1920 and no
        // left bar, 0.5 becomes pixel 1440.
        var seen = Vector2.Clamp(Vector2.Transform(world, camera), -Vector2.One, Vector2.One);
        return new(MathF.Round(_left + (seen.X + 1) / 2 * _width), MathF.Round(_bottom + (seen.Y + 1) / 2 * _height));
    }

    private void Upload(DrawList list, int buffer)
    {
        ref var mesh = ref _buffers[_turn = (_turn + 1) % BuffersInTurn];
        if (mesh.Array == 0) mesh = MakeBuffer();
        Rlgl.EnableVertexArray(mesh.Array);
        var vertices = list.VerticesOf(buffer);
        var indices = list.IndicesOf(buffer);
        fixed (Vertex* first = vertices) Rlgl.UpdateVertexBuffer(mesh.Vertices, first, vertices.Length * sizeof(Vertex), 0);
        fixed (ushort* first = indices) Rlgl.UpdateVertexBufferElements(mesh.Indices, first, indices.Length * sizeof(ushort), 0);
    }

    private static Mesh MakeBuffer()
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var vertices = Rlgl.LoadVertexBuffer(null, DrawList.BufferSize * sizeof(Vertex), true);
        // Places and offsets must match Vertex and the inputs of Shaders.Corners. Bytes are
        // scaled, so 255 arrives as 1.
        Field(0, 2, Float, false, 0);
        Field(1, 2, Float, false, 8);
        Field(2, 4, Byte, true, 16);
        Field(3, 4, Byte, true, 20);
        // The vertex array remembers this index buffer, so it must be bound by now.
        var indices = Rlgl.LoadVertexBufferElement(null, DrawList.BufferIndices * sizeof(ushort), true);
        return new(array, vertices, indices);

        static void Field(uint at, int count, int type, bool share, int offset)
        {
            Rlgl.SetVertexAttribute(at, count, type, share, sizeof(Vertex), offset);
            Rlgl.EnableVertexAttribute(at);
        }
    }

    private static Shader LoadShader(string fragment)
    {
        var shader = Raylib.LoadShaderFromMemory(Shaders.Corners, fragment);
        // When compiling fails the library hands back its default shader, hence the second test.
        if (shader.Id == 0 || shader.Id == Rlgl.GetShaderIdDefault()) throw new InvalidOperationException("A shader does not compile on this graphics card.");
        var mask = 1; // the slot it lies in
        Raylib.SetShaderValue(shader, Raylib.GetShaderLocation(shader, "mask"), mask, ShaderUniformDataType.Int);
        return shader;
    }
}
