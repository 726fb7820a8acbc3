namespace WildFive.Engine;

public partial class Node
{
    /// <summary>A picture of the tree as it is now: nodes, places and views, and nothing that acts or flies. It is yet to be attached.</summary>
    public Node Still()
    {
        var still = (Node)MemberwiseClone();
        (still._children, still._components, still._boxes, still.Parent) = ([], [], NoBoxes, null);
        (still.InScene, still.ActiveInTree, still.Lasting, still.Doomed, still._placeKnown) = (false, false, false, false, false);
        foreach (var part in _components)
            if (part is View view and not Emitter and not Trail) still.Add(view.Still());
        foreach (var child in _children) still.Add(child.Still());
        return still;
    }
}
