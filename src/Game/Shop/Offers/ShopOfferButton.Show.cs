/*
 * Builds the look of an offer from its parts. ConstructOfferCombo picks a container, sets the
 * common pictures, adds an entry for each part and at last fits the rows to their number. _uiType,
 * set by CreateOfferContainer, decides where CreateOfferUI puts the entries, so the container has
 * to come first. SwitchToConfirmUI copies the finished picture for the popup.
 */
using System.Numerics;

namespace WildFive;

// What an offer looks like.
public sealed partial class ShopOfferButton
{
    public enum OfferUIType { Hero, Normal, Zone }

    private const int LowerRowHolds = 2;
    private const float AloneScale = 1.7f, PairScale = 1.3f, EmptyWidth = 260;

    private OfferUIType _uiType;

    public void ConstructOfferCombo(ShopOfferCombo combo)
    {
        var (container, value) = (CreateOfferContainer(combo), combo.MultipleValue);
        // Set before the parts are added, because a hero or a zone puts its own background over
        // this one.
        background.Sprite = SpriteFactory.OfferBGNormal(value);
        clockBG.Sprite = SpriteFactory.OfferClockBG(value);
        multipleValue.Sprite = SpriteFactory.OfferMultipleIcon(value);
        multipleValue.Node.Active = multipleValue.Sprite != null;
        foreach (var offer in combo.ShopOffers) CreateOfferUI(offer, container);
        // Only after the loop, since it counts the entries and looks at which rows were switched
        // on.
        if (_uiType == OfferUIType.Normal) FillRoom((Widget)container.Children[0], (Widget)container.Children[1]);
    }

    /// <summary>A hero or a zone sets the stage; whichever comes first.</summary>
    public Node CreateOfferContainer(ShopOfferCombo combo)
    {
        // Clears the former offer, so that the button can be filled again.
        offerRoot.DestroyChildren();
        var lead = combo.ShopOffers.FirstOrDefault(static offer => offer.Type is ShopOfferType.Hero or ShopOfferType.Zone);
        _uiType = lead?.Type switch { ShopOfferType.Hero => OfferUIType.Hero, ShopOfferType.Zone => OfferUIType.Zone, _ => OfferUIType.Normal };
        return (_uiType == OfferUIType.Normal ? Templates.ShopOfferNormalContainer : Templates.ShopOfferLeadContainer).Copy(offerRoot);
    }

    public void CreateOfferUI(ShopOffer offer, Node container)
    {
        // Of four parts in a normal offer, the first two go to the lower row and the others to the
        // upper one. With a hero or a zone all stand in one column.
        var target = _uiType == OfferUIType.Normal ? RowFor(container) : container;
        // A row that gets nothing stays inactive, and FillRoom goes by that.
        target.Active = true;
        if (Kind(offer.Type) is { } booster)
        {
            Templates.ShopBoosterIcon.Copy(target).Get<ShopBoosterIcon>()!.Construct(SpriteFactory.IconBooster(booster), offer.Value);
            return;
        }
        if (offer.Type == ShopOfferType.Hero) background.Sprite = SpriteFactory.OfferHero((PlayerType)offer.Value);
        if (offer.Type == ShopOfferType.Zone)
            (background.Sprite, clockBG.Sprite) = (SpriteFactory.OfferBGZones(offer.Value), SpriteFactory.OfferClockBackgroundZone);
        Fill((Widget)EntryOf(offer.Type).Copy(target), offer);
    }

    /// <summary>A still picture of the offer alone, for the question whether to buy it.</summary>
    public Node SwitchToConfirmUI()
    {
        var picture = Node.Still();
        // Looked up by name in the copy, as the fields point into the button that stays in the
        // shop. The popup brings its own price button.
        picture.Child(buyButton.Node.Name)!.DestroyNow();
        // The parent is the whole countdown, so the time goes together with its background.
        picture.Child(clockBG.Node.Parent!.Name)!.DestroyNow();
        return picture;
    }

    // The lower row fills first; what is left stands large above it.
    private static Node RowFor(Node container) => container.Children[container.Children[1].Children.Count < LowerRowHolds ? 1 : 0];

    // Without anything above them, two things stand below each other.
    private static void FillRoom(Widget upper, Widget lower)
    {
        upper.Scale = new(AloneScale);
        // Something above means that the lower row is full, and its two things stay side by side
        // at their normal size.
        if (upper.Active) return;
        var isAlone = lower.Children.Count == 1;
        lower.Scale = new(isAlone ? AloneScale : PairScale);
        // One cell wide, so that the grid puts a second thing below the first. Two cells of 190
        // make 380, and at 1.3 that is 494 of the 520 there are.
        lower.Size = new Vector2(1, isAlone ? 1 : 2) * lower.Get<Grid>()!.Cell;
    }

    private static void Fill(Widget entry, ShopOffer offer)
    {
        if (IconOf(offer) is { } icon) entry.Child("Icon")!.Get<Image>()!.ShowWhole(icon);
        else
        {
            // Without an icon the entry gets a width of its own, and its images turn clear but
            // stay in the tree.
            entry.Size = entry.Size with { X = EmptyWidth };
            foreach (var image in entry.AllBelow<Image>()) image.Tint = Colour.Clear;
        }
        // For these types the value is an amount; for the others that come here it names a thing
        // and is not written out.
        if (offer.Type is ShopOfferType.Star or ShopOfferType.Coin or ShopOfferType.Gem) entry.Below<Label>()!.Text = offer.Value.ToPriceString();
    }

    private static Template EntryOf(ShopOfferType type) => type switch
    {
        ShopOfferType.CostumeCombo => Templates.ShopOfferCostume,
        ShopOfferType.Hero or ShopOfferType.Zone => Templates.ShopOfferLead,
        _ => Templates.ShopOfferNormal,
    };

    /// <summary>
    /// Boosters are missing because CreateOfferUI gives them their own template and returns before
    /// Fill.
    /// </summary>
    private static Sprite? IconOf(ShopOffer offer) => offer.Type switch
    {
        ShopOfferType.Star => SpriteFactory.GetStarPackIcon(offer.Value),
        ShopOfferType.Coin => SpriteFactory.GetCoinPackIcon(offer.Value),
        ShopOfferType.Gem => SpriteFactory.GetGemPackIcon(offer.Value),
        ShopOfferType.Permanent => SpriteFactory.GetPermanentIcon(offer.Value),
        ShopOfferType.CostumeCombo => ShopConfig.Instance.CostumeConfig.GetCombo(offer.Value).ComboIcon,
        ShopOfferType.Hero => SpriteFactory.GetOfferHero(offer.Value),
        ShopOfferType.Zone => SpriteFactory.ZoneIcon(offer.Value),
        _ => null,
    };
}
