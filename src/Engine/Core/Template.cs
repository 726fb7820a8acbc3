namespace WildFive.Engine;

/// <summary>A builder that runs once for each copy. Its readable prototype lies in no scene and gets no callbacks, but is complete.</summary>
public sealed class Template(Func<Node> build)
{
    private Node? _prototype;
    private int _world;

    /// <summary>One for each run of the game: what is written to it must not reach the next one.</summary>
    public Node Prototype
    {
        get
        {
            if (_prototype != null && _world == World.Number) return _prototype;
            _world = World.Number;
            return _prototype = build();
        }
    }

    /// <summary>The same, standing so far from its own origin.</summary>
    public Template At(float x, float y) => new(() =>
    {
        var node = build();
        node.LocalPosition = new(x, y, 0);
        return node;
    });

    /// <summary>A new copy at the top of the scene or under a parent, with the template's own values; it is created but not started yet.</summary>
    public Node Copy(Node? parent = null)
    {
        var copy = build();
        copy.Attach(parent, keepPlace: false);
        return copy;
    }
}
