namespace WildFive;

/// <summary>Spreads the orders of a tree, so that something fits in between.</summary>
public sealed class SpriteScript : Component
{
    private const int Factor = 10;

    protected override void Created()
    {
        Node.TraverseComponentsInChildren<View>(static view => view.Order *= Factor);
        RemoveNow();
    }
}
