using System.Numerics;

namespace WildFive;

// Copies of templates. A copy is parented first, then scaled, then placed, so that it ends up exactly where its caller says.
public static partial class ExtensionMethods
{
    /// <summary>In the world, with the template's own scale.</summary>
    public static Node Create(this Template template, Vector3 position) => Place(template.Copy(), template.Prototype.Scale, position);

    public static Node Create(this Template template, Node parent, Vector3 position) => Place(template.CopyInto(parent), template.Prototype.Scale, position);

    /// <summary>Facing that way; without one it has no width.</summary>
    public static Node Create(this Template template, Vector3 position, HDirection direction)
    {
        var scale = template.Prototype.Scale;
        return Place(template.Copy(), scale with { X = direction.Convert(scale.X) }, position);
    }

    /// <summary>Beside a position, as far off as the template stands from its own origin, mirrored to the left.</summary>
    public static Node CreateWithLocal(this Template template, Vector3 position, HDirection direction)
    {
        var mirror = new Vector3(direction.Sign(), 1, 1);
        return Place(template.Copy(), template.Prototype.Scale * new Vector2(mirror.X, 1), position + template.Prototype.LocalPosition * mirror);
    }

    public static Node CreateLocal(this Template template, Node parent)
    {
        var copy = template.CopyInto(parent);
        (copy.Scale, copy.LocalPosition) = (template.Prototype.Scale, template.Prototype.LocalPosition);
        return copy;
    }

    /// <summary>Under a parent, with all the template's own values.</summary>
    public static Node Create(this Template template, Node parent) => template.Copy(parent);

    public static Node Create(this Template template, Canvas canvas) => template.Copy(canvas.Node);

    /// <summary>At the origin of the world.</summary>
    public static Node Create(this Template template)
    {
        var copy = template.Copy();
        copy.LocalPosition = Vector3.Zero;
        return copy;
    }

    /// <summary>At the parent's origin, or where the template stands in its own.</summary>
    public static Node Create(this Template template, Node? parent, bool worldPositionStays = true, bool localPosition = false)
    {
        var copy = worldPositionStays ? template.CopyInto(parent) : template.Copy(parent);
        copy.LocalPosition = localPosition ? template.Prototype.LocalPosition : Vector3.Zero;
        return copy;
    }

    public static Node CreateWithLocalPosition(this Template template, Node parent) => template.Create(parent, false, true);

    /// <summary>In the middle of the picture.</summary>
    public static Node Create(this Template template, Camera camera)
    {
        var copy = template.CopyInto(camera.Node);
        copy.LocalPosition = new(0, 0, -camera.Node.Position.Z);
        return copy;
    }

    /// <summary>Beside another node, as far off as the template stands from its own origin unless an offset is given.</summary>
    /// <param name="flip">Mirrors it, for a sibling that faces left.</param>
    public static Node CreateSibling(this Template template, Node sibling, Vector3? offset = null, bool flip = false)
    {
        var (scale, place) = (template.Prototype.Scale, template.Prototype.LocalPosition);
        if (flip) (scale.X, place.X) = (-scale.X, -place.X);
        return Place(template.CopyInto(sibling.Parent), scale, sibling.Position + (offset ?? place));
    }

    /// <summary>A piece of a screen, with the template's own rectangle.</summary>
    public static Widget CreateUI(this Template template, Node parent)
    {
        var (copy, model) = ((Widget)template.CopyInto(parent), (Widget)template.Prototype);
        copy.Scale = model.Scale;
        (copy.SizeDelta, copy.Place) = (model.SizeDelta, model.Place);
        return copy;
    }

    public static Widget CreateUI(this Template template, Canvas canvas) => template.CreateUI(canvas.Node);

    /// <summary>As large as its parent.</summary>
    public static Widget CreateFitUI(this Template template, Widget parent)
    {
        var copy = (Widget)template.Copy(parent);
        copy.Scale = template.Prototype.Scale;
        (copy.LowerLeft, copy.UpperRight) = (parent.LowerLeft, parent.UpperRight);
        copy.Place = Vector2.Zero;
        return copy;
    }

    /// <summary>Whether it lies in no scene.</summary>
    public static bool IsTemplate(this Node node) => !node.InScene;

    // The copy keeps the angle that it has in the world.
    private static Node CopyInto(this Template template, Node? parent)
    {
        var copy = template.Copy();
        if (parent != null) copy.Attach(parent);
        return copy;
    }

    private static Node Place(Node copy, Vector2 scale, Vector3 position)
    {
        copy.Scale = scale;
        copy.Position = position;
        return copy;
    }
}
