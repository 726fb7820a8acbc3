namespace WildFive;

// Components, children and walks: depth first, a node before its children, children in their order.
public static partial class ExtensionMethods
{
    public static T GetOrAddComponent<T>(this Node node) where T : Component, new()
    {
        if (node.Get<T>() is { } found) return found;
        var added = new T();
        node.Add(added);
        return added;
    }

    public static T SafeAddComponent<T>(this Node node) where T : Component, new() => node.GetOrAddComponent<T>();

    /// <summary>On the nearest node above, active or not.</summary>
    public static T? GetComponentInParent2<T>(this Node node) where T : class
    {
        for (var above = node.Parent; above != null; above = above.Parent)
            if (above.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>On the first child of that name, and on no other.</summary>
    public static T? GetComponentInRootChild<T>(this Node node, string name) where T : class => node.GetChild(name)?.Get<T>();

    /// <summary>On the node itself or an active one above.</summary>
    public static bool HasComponentInParent<T>(this Node node) where T : class => node.Above<T>() != null;
    public static bool HasComponentInDirectParent<T>(this Node node) where T : class => node.Parent?.Get<T>() != null;

    public static ContactBox AddCollider(this Node node, Box box)
    {
        var collider = new ContactBox(box.Size.X, box.Size.Y, box.Offset.X, box.Offset.Y);
        node.Add(collider);
        return collider;
    }

    public static Node? GetChild(this Node node, string name, bool includeInactive = true)
    {
        foreach (var child in node.Children)
            if (child.Name == name && (includeInactive || child.Active)) return child;
        return null;
    }

    public static bool HasChild(this Node node, string name, bool includeInactive = true) => node.GetChild(name, includeInactive) != null;

    /// <summary>Name by name; the node itself for an empty path.</summary>
    public static Node? GetChild(this Node node, IEnumerable<string> path)
    {
        var found = node;
        foreach (var name in path)
            if ((found = found.GetChild(name)) == null) return null;
        return found;
    }

    public static bool Contains(this Node node, Node other) => other.IsBelow(node);

    public static void TraverseAll(this Node node, Action<Node> callback) => node.TraverseAll(n =>
    {
        callback(n);
        return false;
    });

    /// <summary>Stops at the first node for which it holds; false when it never does.</summary>
    public static bool TraverseAll(this Node node, Func<Node, bool> predicate)
    {
        if (predicate(node)) return true;
        for (int i = 0, count = node.Children.Count; i < count; i++)
            if (node.Children[i].TraverseAll(predicate)) return true;
        return false;
    }

    /// <summary>Goes below a node only where it holds.</summary>
    public static void TraverseChildren(this Node node, Func<Node, bool> predicate)
    {
        if (!predicate(node)) return;
        for (int i = 0, count = node.Children.Count; i < count; i++) node.Children[i].TraverseChildren(predicate);
    }

    public static void TraverseSceneObjects(this Node node, Action<Node> callback) => node.TraverseAll(callback);

    /// <summary>The whole scene.</summary>
    public static void TraverseSceneObjects(Action<Node> callback)
    {
        foreach (var root in Scenes.Roots.ToArray()) root.TraverseAll(callback);
    }

    public static void TraverseComponentsInChildren<T>(this Node node, Action<T> callback) where T : class => node.TraverseAll(n =>
    {
        if (n.Get<T>() is { } found) callback(found);
    });

    public static void TraverseComponentsInChildren(this Node node, Type type, Action<Component> callback) => node.TraverseAll(n =>
    {
        if (n.Components.FirstOrDefault(type.IsInstanceOfType) is { } found) callback(found);
    });

    /// <summary>Stops at the first component for which it holds. Inactive nodes and all below them are passed over unless asked for.</summary>
    public static bool TraverseComponentsInChildren<T>(this Node node, Func<T, bool> predicate, bool includeInactive) where T : class
    {
        if (!includeInactive && !node.Active) return false;
        if (node.Get<T>() is { } found && predicate(found)) return true;
        for (int i = 0, count = node.Children.Count; i < count; i++)
            if (node.Children[i].TraverseComponentsInChildren(predicate, includeInactive)) return true;
        return false;
    }

    /// <summary>Offers an event to what lies below a widget under the pointer, until somebody takes it.</summary>
    public static void ForwardPointerEvent<T>(this Node node, Pointer pointer, Action<T, Pointer> call) where T : class
    {
        var under = new List<Widget>();
        pointer.FindAll(under);
        var at = under.FindIndex(widget => widget == node);
        if (at < 0) return;
        foreach (var widget in under.Skip(at + 1))
            if (pointer.Tell(widget, call)) return;
    }
}
