namespace WildFive;

public static partial class Templates
{
    /// <summary>Fits through a passage of two tiles.</summary>
    public static readonly Template Alex = new(() => new Node("Alex", Constants.Player, Layers.Player)
    {
        new ContactBox(0.7f, 1.6f, 0, 0.8f), new Player(), new SortGroup(SortLayers.Character, SortingOrders.Player),
        new Node("Rig") { new RigView(Art.Alex) { SortLayer = SortLayers.Character }, new ClipPlayer() },
    });
}
