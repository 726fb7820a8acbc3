/*
 * Sets saved values for a known start, then lets Hand build the pieces on a canvas: the shop's
 * button, two heroes' prices, a row of goods and the notice of a zone. Three timers change the
 * saved values afterwards, and each has the shop's notifications worked out again. The pieces are
 * copies of templates that get their content by a call right after copying.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>
/// Pieces of the shop that the menu does not show, or seldom: its button at the end of a stage, more urgent with every second, a hero's price,
/// goods in all their states, the older notice of a zone.
/// </summary>
public sealed class ShopPiecesSketch : Sketch
{
    private readonly Widget _screen = new("Screen") { new Canvas() };

    public override void Build()
    {
        (GamePrefs.UnlockShop, GamePrefs.Coin, GamePrefs.DailyRewardTime, GamePrefs.OfferState) = (2, 0, Helper.CurrentTime(), 1);
        Add(_screen);
        Add(new Node("Hand") { new Hand(_screen) });
    }

    private sealed class Hand(Widget screen) : Component
    {
        protected override void Started()
        {
            var place = new Widget("Place", 200, 120, 156, 156);
            screen.Add(place);
            Templates.ShopButton.Copy(place).Get<ShopButton>()!.Construct(static () => { });
            // Seconds 1 to 3 change different values and build on each other: the offer, then
            // coins from 0 to 900, then the levels of skill and player. What an earlier step has
            // set stays.
            Change(1, static () => GamePrefs.OfferState = -1);
            Change(2, static () => GamePrefs.Coin = 900);
            Change(3, static () => (GamePrefs.SpecialSkillLevel, GamePrefs.PlayerLevel) = (0, 3));

            var heroes = new Widget("Heroes", 500, 120, 1000, 130) { new Row(30) };
            screen.Add(heroes);
            // The row sets the two buttons side by side, so no places are given here.
            foreach (var hero in new[] { PlayerType.Clex, PlayerType.Flex })
                Templates.ShopBuyCharacterButton.Copy(heroes).Get<ShopBuyCharacterButton>()!.Init(hero, null);

            var goods = new Widget("Goods", 100, 400, 1400, 330) { new Row(20) };
            screen.Add(goods);
            Good().InitConsumable(new(BuyType.Coin, 250), null, null, Art.PackGem3, 30);
            // This one and the next differ in startValue, to show both states of goods that are
            // bought once.
            Good().InitNonConsumable(new(BuyType.Gem, 60), null, null, Art.PermanentFreeContinue, startValue: false);
            Good().InitNonConsumable(new(BuyType.Gem, 60), null, null, Art.PermanentDoubleCoin, startValue: true);
            var locked = Good();
            locked.Init(new(BuyType.Video), null, null, Art.IconBoosterMana, consumable: true);
            // Locked after Init, so that the lock is laid over goods already filled in.
            locked.LockItem();

            // The price label is handed both to the notice and to the bubble that contains it, so
            // it must be one object. The navigator needs a page root, though an empty one will do
            // here.
            var (price, zones) = (Kit.Dark("", 54), new PageNavigatior { PageRoot = new("Pages") });
            var notice = new UnlockZoneNotify(zones, price);
            screen.Add(new Widget("Zones", size: Canvas.PictureSize) { zones });
            screen.Add(StageSelectionPage.ZoneBubble("Notice", notice, price));
            // Called last, when the navigator and the bubble are both on the screen.
            notice.Construct(30, 60, 2);

            // Each call adds one more copy to the row, so the order of calls is the order of the
            // goods.
            ShopMiscButton Good() => Templates.ShopMiscButton.Copy(goods).Get<ShopMiscButton>()!;
        }

        /// <summary>
        /// Changes saved values after the given time and then updates the notifications, in this
        /// order, so that the update sees the new values.
        /// </summary>
        private void Change(float second, Action change) => Node.DelayCall(second, () =>
        {
            change();
            ShopNotificationManager.Update();
        });
    }
}
