namespace WildFive;

/// <summary>The zones in a row. Behind the last open one lies one that can be bought; behind all of them, what is yet to come.</summary>
public sealed class StageSelectionZoneManager(PageNavigatior pageNavigator) : Component
{
    public void LazyInit()
    {
        var (pages, end) = (pageNavigator.PageRoot, Math.Clamp(StageDataManager.NumZoneUnlocked() + 1, 1, Configs.ZoneCount));
        while (pages.Children.Count < end) TemplateFactory.GetZoneTemplate(pages.Children.Count + 1).Copy(pages);
        if (end == Configs.ZoneCount && pages.Children.Count == Configs.ZoneCount) Templates.ZoneComingSoon.Copy(pages);
        pageNavigator.UpdateNavigator();
    }

    public Tween? MoveToZone(int zoneIndex) => pageNavigator.MoveToPage(zoneIndex - 1);
    public Timeline PlayUnlock(int zoneIndex) => GetZone(zoneIndex).PlayUnlock();
    public StageSelectionZone GetZone(int zoneIndex) => pageNavigator.PageRoot.Children[zoneIndex - 1].Get<StageSelectionZone>()!;

    protected override void Started() => LazyInit();
}
