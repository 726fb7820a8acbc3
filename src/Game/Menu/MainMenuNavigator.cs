namespace WildFive;

/// <summary>Leads the player through the menu: to a page, and there to what he wants or has just won. A new way ends the one before.</summary>
public sealed class MainMenuNavigator(StageSelectionManager stageManager) : Component
{
    private Timeline? _navigateSequence;

    /// <summary>Set by the scene: the tabs know the pages, and the pages know the way.</summary>
    public MainMenuSelectPage MenuSelectPage { get; set; } = null!;

    public Timeline FocusPage(int pageIndex)
    {
        _navigateSequence.SafeKill();
        return _navigateSequence = new Timeline().Then(MenuSelectPage.SelectPage(pageIndex));
    }

    public void FocusAndUnlockZone(int zoneIndex, Callback? onComplete) =>
        FocusPage(MainMenu.MapPage).Then(stageManager.UnlockZone(zoneIndex)).Call(() => onComplete?.Invoke());
}
