using System.Numerics;

namespace WildFive.Engine;

/// <summary>
/// Shows the widgets below its own, the later ones on top, and whatever else stands among them: a character, a shower of sparks. Below a <see
/// cref="Camera"/> it fills the picture, moves and zooms with it;
/// so a coin flies from the stage to a counter by plain world positions. A canvas within another one is sorted by itself, and below a
/// <see cref="SortGroup"/> layers and orders count as in a stage.
/// </summary>
public sealed class Canvas : View
{
    /// <summary>The size of the whole picture, in the units of all widgets.</summary>
    public static readonly Vector2 PictureSize = new(1920, 1080);

    private static readonly List<(View View, float Alpha)> Grouped = [];

    private Camera? _camera;

    public Canvas(string sortLayer = SortLayers.UI, int order = 0)
    {
        SortLayer = sortLayer;
        Order = order;
    }

    public override void Draw(DrawList list)
    {
        var (clip, alpha) = (list.Clip, 1f);
        for (var node = Node.Parent; node != null; node = node.Parent) // a canvas within another one fades and scrolls with it
        {
            if (node.Get<Group>() is { } group) alpha *= group.Alpha;
            if (node.Get<ScrollView>() is { } scroll) list.ClipTo(scroll.Sight);
        }
        Draw(Node, list, alpha);
        list.Clip = clip;
    }

    internal void Fit(Camera camera) => Node.Scale = new(2 * camera.HalfHeight / PictureSize.Y);

    protected override void Created()
    {
        if (Node.Parent is Widget) return;
        if (Node is Widget { Size: { X: 0, Y: 0 } } widget) widget.Size = PictureSize;
        Node.Scale = new(2 * Camera.UsualHalfHeight / PictureSize.Y);
        _camera = Node.Above<Camera>();
        _camera?.Canvases.Add(this);
        if (_camera != null) Fit(_camera);
    }

    protected override void Destroyed() => _camera?.Canvases.Remove(this);

    internal static bool StandsOn(Node node) => node.Get<Canvas>() is { Enabled: true };

    /// <summary>Whether it is drawn among the widgets of a canvas.</summary>
    internal static bool Holds(Sorted item)
    {
        for (var node = item is Canvas ? null : item.Node; node != null; node = node.Parent)
            if (StandsOn(node)) return true;
        return false;
    }

    private static void Draw(Node node, DrawList list, float alpha, bool grouped = false)
    {
        var (clip, opensGroup) = (list.Clip, !grouped && node.Get<SortGroup>() is { Enabled: true });
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is Group group) alpha *= group.Alpha;
            else if (node.Components[i] is ScrollView scroll) list.ClipTo(scroll.Sight);
            else if (node.Components[i] is not View { IsOn: true, WasStarted: true } view || view is Canvas) continue;
            else if (grouped || opensGroup) Grouped.Add((view, alpha));
            else Draw(view, list, alpha);
        }
        for (var i = 0; i < node.Children.Count; i++)
        {
            var child = node.Children[i];
            if (child.Active && !StandsOn(child)) Draw(child, list, alpha, grouped || opensGroup);
        }
        if (opensGroup) DrawGroup(list);
        list.Clip = clip;
    }

    private static void DrawGroup(DrawList list)
    {
        Grouped.Sort(static (a, b) => a.View.CompareTo(b.View));
        foreach (var (view, alpha) in Grouped) Draw(view, list, alpha);
        Grouped.Clear();
    }

    private static void Draw(View view, DrawList list, float alpha)
    {
        list.DrawAs(view.OnlyInMasks ? Shade.Masked : Shade.Picture);
        list.Wear(view.Material);
        view.Show(list, alpha);
    }
}
