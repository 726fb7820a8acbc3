/*
 * Switches nodes on and off and takes them out of the tree, one at a time or all children of a
 * node. SelfDestroy is the common way out: it detaches and then destroys, and the removal by name,
 * of an empty node and of all children goes through it. DestroyImmediateChildren calls DestroyNow
 * on the children instead, without detaching them first.
 */
namespace WildFive;

// Showing, hiding and destroying. What is destroyed leaves its parent at once, so that nobody counts it any more in the same frame.
public static partial class ExtensionMethods
{
    public static void SetShow(this Node? node, bool show)
    {
        if (node.Exists()) node.Active = show;
    }

    public static void SetShow(this Component? component, bool show) => component.OrNone()?.Node.SetShow(show);
    public static void TrySetActive(this Node? node, bool isActive) => node.SetShow(isActive);
    public static bool IsShow(this Component component) => component.Node.ActiveInTree;

    public static void SetActiveChildren(this Node node, bool isActive)
    {
        for (var i = node.Children.Count - 1; i >= 0; i--) node.Children[i].Active = isActive;
    }

    public static void SelfDestroy(this Node node)
    {
        node.Attach(null);
        node.Destroy();
    }

    public static void SelfDestroyIfEmpty(this Node node)
    {
        // Destroyed children are already detached, so this may be asked right after the last one
        // went through SelfDestroy.
        if (node.Children.Count == 0) node.SelfDestroy();
    }

    public static void DestroyChild(this Node node, string name) => node.GetChild(name)?.SelfDestroy();

    public static void DestroyChildren(this Node node)
    {
        // Counts down because each SelfDestroy shortens the list; counting up would skip the child
        // that moves into the freed place.
        for (var i = node.Children.Count - 1; i >= 0; i--) node.Children[i].SelfDestroy();
    }

    public static void DestroyImmediateChildren(this Node node)
    {
        for (var i = node.Children.Count - 1; i >= 0; i--) node.Children[i].DestroyNow();
    }

    public static void SafeDestroy(this ParticleSystemController? particles) => particles.OrNone()?.Destroy();

    public static void RemoveComponent<T>(this Node node) where T : Component => node.Get<T>()?.Remove();
    public static void RemoveComponentImmediate<T>(this Node node) where T : Component => node.Get<T>()?.RemoveNow();
}
