namespace WildFive.Engine;

// Looking for components and nodes: depth first, a node before its children.
public partial class Node
{
    /// <summary>The first component of a class or interface on this node.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var part in _components)
            if (part is T found) return found;
        return null;
    }

    /// <summary>As they are at this moment: the caller may remove them on the way.</summary>
    public IReadOnlyList<T> All<T>() where T : class => [.. _components.OfType<T>()];

    /// <summary>The first one on this node or below it; inactive nodes only on request.</summary>
    public T? Below<T>(bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInTree) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
            if (child.Below<T>(inactive) is { } found) return found;
        return null;
    }

    public IReadOnlyList<T> AllBelow<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        Collect(this);
        return found;

        void Collect(Node node)
        {
            if (!inactive && !node.ActiveInTree) return;
            found.AddRange(node._components.OfType<T>());
            foreach (var child in node._children) Collect(child);
        }
    }

    /// <summary>The nearest one on this node or above it; inactive nodes are passed over.</summary>
    public T? Above<T>() where T : class
    {
        for (var node = this; node != null; node = node.Parent)
            if (node.ActiveInTree && node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>A child by its exact name, or one further down by a path of names: "Panel/Top/Close".</summary>
    public Node? Child(string path)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path.AsSpan() : path.AsSpan(0, slash);
        foreach (var child in _children)
            if (name.SequenceEqual(child.Name)) return slash < 0 ? child : child.Child(path[(slash + 1)..]);
        return null;
    }
}
