/*
 * Times the engine's way from sprites to the screen against pushing ready corners through Rlgl.
 * Run fills a world, draws it once and has Pieces copy the textures and corners of that picture.
 * From then on our side sorts, builds and sends all again at each call, while Push only sends its
 * copy, already in order. Both end with a swap of the screen buffer, so that its cost falls on
 * both.
 */
using System.Numerics;
using Raylib_cs;
using WildFive.Desktop;
using WildFive.Engine;
using Camera = WildFive.Engine.Camera;

namespace WildFive.Benchmarks;

/// <summary>A full picture through the engine, and the same rectangles handed to the window library corner by corner.</summary>
internal static class SortedSprites
{
    private const int Sprites = 3000, Strips = 200;
    private const float Width = 2 * Camera.UsualHalfHeight * Camera.Aspect, Height = 2 * Camera.UsualHalfHeight;

    private readonly record struct Piece(uint Texture, Vertex[] Corners);

    public static void Run()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.InitWindow(640, 360, "Sprites"); // small: painting the same pixels would hide the difference
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        // The block ends before the window closes, so textures and renderer are released while the
        // graphics context still exists.
        using (var world = new World())
        using (var textures = new Textures(Folder.Content.PathOf("Art")))
        using (var renderer = new Renderer(textures))
        {
            var list = new DrawList();
            var first = Fill(world);
            world.Draw(list);
            var pieces = Pieces(list, textures);
            var (ours, theirs) = Cost.OfBoth(() =>
            {
                // The order goes between two values that are never equal: 40 becomes -39, then 40
                // again.
                first.Order = 1 - first.Order; // all are sorted anew
                world.Draw(list);
                renderer.Draw(list);
                Raylib.SwapScreenBuffer();
            },
            () =>
            {
                Push(pieces);
                Raylib.SwapScreenBuffer();
            });
            Report.Compare($"{Sprites} sorted sprites and {Strips} strips", ours.Milliseconds, "Raylib-cs", theirs.Milliseconds, 1.75);
        }
        Raylib.CloseWindow();
    }

    private static SpriteView Fill(World world)
    {
        // The same seed at each start gives the same picture, so results of different runs can be
        // compared.
        var chance = new Random(1);
        new Node("Camera") { new Camera() }.Attach(null);
        SpriteView view = null!;
        for (var i = 0; i < Sprites + Strips; i++)
        {
            // Centres keep to the middle nine tenths of the view, up to 45 percent of its width
            // and height from the origin.
            var at = new Vector3((chance.NextSingle() - 0.5f) * Width * 0.9f, (chance.NextSingle() - 0.5f) * Height * 0.9f, 0);
            view = i < Sprites ? new SpriteView(Art.Gem) { Size = new(0.3f) }
                : new SpriteView(Art.GroundTop) { Size = new(3, Art.GroundTop.Size.Y), Fill = WildFive.Engine.Fill.Tiled };
            view.Order = chance.Next(100);
            new Node(at: at) { view }.Attach(null);
        }
        world.Frame();
        // The last one made, a strip; any would do, as Run only needs one whose order it can
        // change.
        return view;
    }

    private static List<Piece> Pieces(DrawList list, Textures textures)
    {
        textures.Prepare(list.Runs);
        var pieces = new List<Piece>();
        foreach (var run in list.Runs)
        {
            var first = list.IndicesOf(run.Buffer)[run.FirstIndex];
            // Six indices make a rectangle of four corners: a run of 600 gives 400. The copy is
            // needed because the list is filled anew at each later draw.
            var corners = list.VerticesOf(run.Buffer).Slice(first, run.Indices / 6 * 4).ToArray(); // two triangles share four corners
            pieces.Add(new(run.Texture == null ? Rlgl.GetTextureIdDefault() : textures.Get(run.Texture), corners));
        }
        return pieces;
    }

    private static void Push(List<Piece> pieces)
    {
        // All state is set at each call, as the renderer works in the same graphics context
        // between the turns.
        Rlgl.ClearScreenBuffers();
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(-Width / 2, Width / 2, -Height / 2, Height / 2, -1, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        foreach (var (texture, corners) in pieces)
        {
            Rlgl.SetTexture(texture);
            Rlgl.Begin(DrawMode.Quads);
            foreach (var corner in corners)
            {
                // Red lies in the lowest byte: 0xFF804020 is red 0x20, green 0x40, blue 0x80 and
                // alpha 0xFF.
                Rlgl.Color4ub((byte)corner.Tint, (byte)(corner.Tint >> 8), (byte)(corner.Tint >> 16), (byte)(corner.Tint >> 24));
                Rlgl.TexCoord2f(corner.U, corner.V);
                Rlgl.Vertex2f(corner.X, corner.Y);
            }
            Rlgl.End();
        }
        Rlgl.SetTexture(0);
        // Rlgl gathers corners in a batch; without this they would not be sent before the buffers
        // are swapped.
        Rlgl.DrawRenderBatchActive();
    }
}
