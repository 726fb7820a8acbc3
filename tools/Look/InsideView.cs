/*
 * Draws over the running scene what is otherwise invisible in it. ShowShapes walks the nodes below
 * Scenes.Roots and draws lines and texts at world places, while ShowPanel writes clip names at
 * pixel places converted through the main camera. Created keeps the node and adds the frame rate
 * display and the Inspector to it, so attaching one InsideView brings them along. Shapes.Colour is
 * shared state that holds until it is set again, so the order of the loops decides what is drawn
 * in which colour.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>Contact boxes, the sides at which bodies are held, what everybody is doing, who will come where, the frame rate and how long was played.</summary>
internal sealed class InsideView : Component
{
    private const float Reach = 2 * Configs.CollisionPadding; // beyond a side, where something holds the body

    private static readonly Colour Resting = Colour.Of("#3EE07B"), Off = new(0.5f, 0.5f, 0.5f, 0.6f), Held = Colour.Of("#FF3B30"),
        Moving = Colour.Of("#FFEB04");

    /// <summary>
    /// Refilled by each query in ShowSide, so its contents hold only until the next side is looked
    /// at.
    /// </summary>
    private readonly ContactBox[] _found = new ContactBox[32];

    public static bool Shown
    {
        get => Shapes.Shown;
        set
        {
            Shapes.Shown = value;
            FPSDisplay.SetShow(value);
        }
    }

    private static IEnumerable<T> All<T>(bool inactive = false) where T : class => Scenes.Roots.SelectMany(root => root.AllBelow<T>(inactive));

    protected override void Created()
    {
        Node.Keep();
        Node.Add(new FPSDisplay());
        Node.Add(new Inspector());
    }

    protected override void ShowShapes()
    {
        foreach (var box in All<ContactBox>())
        {
            // Being disabled is tested first, so a disabled platform is drawn in Off and not in
            // Resting.
            Shapes.Colour = !box.Enabled ? Off : box.IsPlatform() ? Resting : Moving;
            Outline(box.Bounds);
        }
        // Set once for all bodies, as ShowSides and ShowSide set no colour themselves and would go
        // on with that of the last box.
        Shapes.Colour = Held;
        foreach (var body in All<Entity>()) ShowSides(body.Collider);
        foreach (var spawner in All<EnemySpawner>(inactive: true)) TextGizmo.DrawText(spawner.Node.Position, "{0}Lv{1}", spawner.EnemyType, spawner.EnemyLevel);
        foreach (var mark in All<SpawnPoint>(inactive: true)) mark.DrawGizmos();
    }

    protected override void ShowPanel()
    {
        if (!Shown || Camera.Main is not { } camera) return;
        UserTracker.DrawOverlay();
        foreach (var player in All<ClipPlayer>())
        {
            if (player.Node.Above<Canvas>() != null) continue;
            var place = camera.ToPixel(new(player.Node.Position.X, player.Node.Position.Y));
            Panel.In(new(place.X, place.Y, 0, 0), () => Panel.Box(StateOf(player)));
        }
    }

    private static string StateOf(ClipPlayer player)
    {
        var clip = player.Clip?.Name ?? "no clip";
        return player.Node.Above<Player>() is { } hero ? $"{hero.CurrentState}: {clip}" : clip;
    }

    private static void Outline(Bounds box)
    {
        Vector2 a = new(box.Left, box.Bottom), b = new(box.Right, box.Bottom), c = new(box.Right, box.Top), d = new(box.Left, box.Top);
        Shapes.DrawLine(a, b);
        Shapes.DrawLine(b, c);
        Shapes.DrawLine(c, d);
        Shapes.DrawLine(d, a);
    }

    private void ShowSides(ContactBox body)
    {
        var (left, bottom, right, top) = body.Bounds;
        // The strips left and right begin Reach above the bottom and end Reach below the top.
        // Otherwise the floor under a body would count as a wall beside it.
        ShowSide(new(left - Reach, bottom + Reach, left, top - Reach), new(left, bottom), new(left, top));
        ShowSide(new(right, bottom + Reach, right + Reach, top - Reach), new(right, bottom), new(right, top));
        ShowSide(new(left, bottom - Reach, right, bottom), new(left, bottom), new(right, bottom));
        ShowSide(new(left, top, right, top + Reach), new(left, top), new(right, top));
    }

    private void ShowSide(Bounds beyond, Vector2 from, Vector2 to)
    {
        // The query's count is where the search starts, from the back; with no hits i begins at -1
        // and nothing is drawn. One platform or block is enough.
        for (var i = Contacts.In(beyond, _found) - 1; i >= 0; i--)
            if (_found[i].IsPlatform() || _found[i].IsBlock())
            {
                Shapes.DrawLine(from, to);
                return;
            }
    }
}
