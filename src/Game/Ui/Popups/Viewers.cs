/*
 * Holds the texts, and in one layout the icon, of a message popup, together with the node that its
 * buttons hang under. MessagePopup copies a template, fills its viewer through Construct and then
 * adds buttons to ButtonRoot.
 */
namespace WildFive;

/// <summary>What a <see cref="MessagePopup"/> shows above its buttons.</summary>
public abstract class Viewer(Node buttonRoot) : Component
{
    public Node ButtonRoot => buttonRoot;
}

public sealed class ViewerText(Label text, Node buttonRoot) : Viewer(buttonRoot)
{
    public void Construct(string content) => text.Text = content;
}

public sealed class ViewerTitle(Label txtTitle, Label txtMsg, Node buttonRoot) : Viewer(buttonRoot)
{
    /// <summary>
    /// Invariant capitals are the same whatever the system language; Turkish rules would turn i
    /// into a dotted capital.
    /// </summary>
    public void Construct(string title, string message) => (txtTitle.Text, txtMsg.Text) = (title.ToUpperInvariant(), message);
}

public sealed class ViewerTextIcon(Label txtTitle, Label txtContent, Image icon, Node buttonRoot) : Viewer(buttonRoot)
{
    public void Construct(string title, string content, Sprite picture) =>
        (txtTitle.Text, txtContent.Text, icon.Sprite) = (title.ToUpperInvariant(), content, picture);
}
