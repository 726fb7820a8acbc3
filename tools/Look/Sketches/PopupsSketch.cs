/*
 * Plans the whole show at once: when Hand starts, it sets two timers for each entry of Shows, one
 * to open a popup and one to destroy it. Build first sets the saved values and adds the screen,
 * then the hand.
 */
namespace WildFive.Look;

/// <summary>All popups that open anywhere, one after another, four seconds each.</summary>
public sealed class PopupsSketch : Sketch
{
    /// <summary>
    /// The difference, 0.4 s, is the pause between two popups.
    /// </summary>
    private const float Each = 4, Open = 3.6f; // s

    private readonly Widget _screen = new("Screen") { new Canvas() };

    public override void Build()
    {
        (GamePrefs.Gem, GamePrefs.SpecialSkillLevel, GamePrefs.UnlockShop) = (30, 1, 1);
        Add(_screen);
        Add(new("Hand") { new Hand() });
    }

    private sealed class Hand : Component
    {
        /// <summary>
        /// The order here is the order on the screen. An entry only has to open its popup, as
        /// closing is left to the timer.
        /// </summary>
        private static readonly Action[] Shows =
        [
            static () => MessagePopup.CreateMessage(Configs.TextInternetError, null),
            static () => MessagePopup.CreateMessageWithTitle(Configs.TextCloudUnknownVersionTitle, Configs.TextCloudUnknownVersionMessage, "Ok",
                null, enableBGClick: true),
            static () => MessagePopup.CreateConfirm(Configs.ConfirmReplaceMission, null, isPriorityOK: true),
            static () => MessagePopup.CreateConfirmTextIcon(Configs.TextWarning, Configs.TextResetCheckpoint, SpriteFactory.DeleteCheckpoint, null,
                isPriorityOK: true),
            static () => MessagePopup.CreateBuyMissingCoin(180, null, null),
            static () => PopupHelper.Open<SettingsPopup>(Templates.SettingsPopup),
            static () => PausePopup.Create(GameManager.MainCanvas!.Node),
            static () =>
            {
                Templates.RepeatBG.Copy(GameManager.MainCanvas!.Node);
                LevelUpPopup2.Create(3, flyIn: true);
            },
            static () => LevelUpPopup.Create(null, 3),
        ];

        protected override void Started()
        {
            for (var i = 0; i < Shows.Length; i++)
            {
                // Entry 2 opens at 8.1 s and goes at 11.7 s, before entry 3 comes at 12.1 s. Real
                // time keeps this plan independent of the game's clock.
                Node.After(0.1f + Each * i, Shows[i], realTime: true);
                // Looks for a popup only when the time has come, since none exists yet when the
                // timer is set; if none is open by then, nothing happens.
                Node.After(0.1f + Each * i + Open, static () => Scenes.Find<PopupBehaviour>()?.Node.Destroy(), realTime: true);
            }
        }
    }
}
