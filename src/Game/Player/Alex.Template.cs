namespace WildFive;

public static partial class Templates
{
    public static readonly Template Alex = new(() => new Node("Alex", Constants.Player, Layers.Player)
    {
        new ContactBox(0.7f, 1.5f, 0, 0.75f), new MeadowHero(), new MeadowDust(), new SortGroup(SortLayers.Character, SortingOrders.Player),
        new Node("Rig") { new RigView(Art.Alex) { SortLayer = SortLayers.Character }, new ClipPlayer() },
    });
}
