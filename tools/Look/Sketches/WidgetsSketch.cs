/*
 * Fills a canvas with bars, counters and a locked button, and half a second later sets them all
 * going at once. Hand does both when it starts: it places copies of templates and gives them their
 * first values, then a single timer adds coins, changes bars, shakes the button and opens the
 * message and the tooltip.
 */
using System.Numerics;

namespace WildFive.Look;

/// <summary>Counters, bars, a tooltip, a short message and a locked button, while coins fly in.</summary>
public sealed class WidgetsSketch : Sketch
{
    private readonly Widget _screen = new("Screen") { new Canvas() };

    public override void Build()
    {
        Add(_screen);
        Add(new("Hand") { new Hand(_screen) });
    }

    private sealed class Hand(Widget screen) : Component
    {
        protected override void Started()
        {
            var coins = Put(Templates.CoinBar, 200, 120).Get<CoinBar>()!;
            var gems = Put(Templates.GemBar, 520, 120).Get<GemBar>()!;
            var level = Put(Templates.ExpBar, 800, 120).Get<ExpBar>()!;
            // The first values come before the timer, so that the later additions have something
            // to count from.
            coins.Construct(1250, Statics.DefaultCallback);
            gems.Construct(36, null);
            level.Construct(3, 5, Statics.DefaultCallback);

            // InfoBar returns the widget to be placed and gives the bar that is changed later
            // through the out parameter; FightBar below does the same.
            screen.Add(Templates.InfoBar(200, 260, Art.StatHealth, Art.BarHealth, out var health));
            health.InitInfoBar(60, 72, Configs.HPPerSeed, -1);
            screen.Add(Templates.FightBar("Fight", 700, 260, 330, 50, Art.BarShield, out var shield));
            shield.Construct(1);

            // Not interactable, so the shake has to be started by code. The button is also the
            // goal of the gems and the anchor of the tooltip.
            var locked = Kit.Button("Locked", Art.ButtonLocked, 1200, 240, 260, 126, new() { Interactable = false }, Kit.Icon(Art.IconLock, 70));
            var shake = new ButtonShake();
            locked.Add(shake);
            screen.Add(locked);

            Node.After(0.5f, () =>
            {
                // Coins, gems and level each use another way of flying in, so the three can be
                // compared side by side.
                coins.AddSpread(200, new(-4, -2, 0));
                gems.AddFollow(20, locked, 0.5f, 1);
                level.AddBezier(1, new(4, -3, 0), 0);
                health.ChangeValue(24);
                shield.SetProgress(0.4f);
                shake.ManualShake();
                UINotificationText.Create(Configs.TextAdsNotReady);
                TooltipPanel.ShowTooltip(Configs.TextInspectDoubleCoinTitle, Configs.TextInspectDoubleCoinContent, locked);
            });
        }

        /// <summary>
        /// Copies a template to a place counted from the upper left corner and returns the copy,
        /// from which the caller fetches its component.
        /// </summary>
        private Node Put(Template template, float x, float y)
        {
            // Callers count y downwards, while the position runs upwards, hence the minus: 120
            // becomes -120.
            var place = new Widget("Place", Anchor.TopLeft, new Vector2(x, -y));
            screen.Add(place);
            return template.Copy(place);
        }
    }
}
