namespace WildFive.Engine;

/// <summary>A builder that runs once for each copy. Its readable prototype lies in no scene and gets no callbacks, but is complete.</summary>
public sealed class Template(Func<Node> build)
{
    private Node? _prototype;

    public Node Prototype => _prototype ??= build();

    /// <summary>A new copy at the top of the scene or under a parent, with the template's own values; it is created but not started yet.</summary>
    public Node Copy(Node? parent = null)
    {
        var copy = build();
        copy.Attach(parent, keepPlace: false);
        return copy;
    }
}
