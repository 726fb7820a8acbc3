/*
 * Builds shadow nodes: a figure's carries an EntityShadow that places and fades it, an item's is
 * only a smaller picture.
 */
namespace WildFive;

public static partial class Templates
{
    private const int UnderFeet = 18; // over ground and under characters

    public static readonly Template EntityShadow = new(() => new Node("Shadow") { new SpriteView(Art.Shadow) { Order = UnderFeet }, new EntityShadow() }),
        ItemShadow = new(() => new Node("Shadow") { new SpriteView(Art.Shadow) { Order = UnderFeet, Size = Art.Shadow.Size * 0.6f } });
}
