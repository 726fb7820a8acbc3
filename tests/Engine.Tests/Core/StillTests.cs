/*
 * Checks that Node.Still gives a copy that looks like the node at that moment but carries no
 * behaviour. The tests change or destroy the source after taking the copy, attach the copy, run a
 * frame and compare. The log shows whether a copied Recorder or Button would have acted.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

public class StillTests
{
    [Fact]
    public void A_still_picture_keeps_looks_and_places_and_does_nothing()
    {
        using var world = new World();
        var log = new List<string>();
        var label = new Label("12:00", 40);
        var offer = new Widget("Offer", at: new(10, 20), size: new(300, 200))
        {
            new Recorder(log), new Image { Tint = Colour.Black }, new Button(() => log.Add("bought")),
            new Widget("Clock", Anchor.Top, size: new(100, 40)) { label },
        };
        new Widget("Shop", size: new(1920, 1080)) { new Canvas(), offer }.Attach(null);
        world.Frame();
        log.Clear();

        // Changed after the last frame, so the copy must take the present scale and not that of
        // the last picture.
        offer.Scale = new(2);
        var still = offer.Still();
        label.Text = "11:59";
        offer.Destroy();
        // The offer can still be asked for its parent, as Destroy takes effect only in the coming
        // frame.
        still.Attach(offer.Parent, keepPlace: false);
        world.Frame(0);
        // These lines come from the source alone, which lives through one more frame before it
        // goes. A Recorder in the copy would have added lines of its own.
        Assert.Equal(["frame", "after", "off", "destroyed"], log);
        Assert.Equal(["Image", "Label"], still.AllBelow<Component>().Select(part => part.GetType().Name));
        Assert.Equal((Colour.Black, "12:00"), (still.Get<Image>()!.Tint, still.Below<Label>()!.Text));
        Assert.Equal((new Vector2(300, 200), new Vector2(10, 20), new Vector2(2)), (((Widget)still).Size, ((Widget)still).Place, still.Scale));
        Assert.Equal(offer.Child("Clock")!.Position, still.Child("Clock")!.Position);
    }

    [Fact]
    public void What_is_painted_later_does_not_reach_it()
    {
        using var world = new World();
        var (mesh, text) = (new MeshView(), new TextView("12"));
        mesh.Show([default, Vector2.UnitX, Vector2.UnitY], [default, default, default], [0, 1, 2]);
        var node = new Node { mesh, text, new Emitter(new(new("Spark"))) };
        var still = node.Still();
        mesh.Clear();
        text.Text = "";
        still.Attach(null);
        world.Frame();
        var picture = new DrawList();
        world.Draw(picture);
        // The three vertices are the triangle's, shown though the source mesh was cleared; the
        // emitter is not taken over.
        Assert.Equal((3, "12", null), (picture.Vertices.Length, still.Get<TextView>()!.Text, still.Get<Emitter>()));
    }
}
