namespace WildFive;

/// <summary>Lead to the zones beside the one that is shown, where there are any.</summary>
public sealed class ZoneArrows(PageNavigatior zones, Widget back, Widget next) : Component
{
    protected override void Created()
    {
        back.Get<Button>()!.Clicked += () => zones.MoveToPage(zones.NearestPage - 1);
        next.Get<Button>()!.Clicked += () => zones.MoveToPage(zones.NearestPage + 1);
    }

    protected override void Frame()
    {
        var isSettled = MainMenu.Instance is not { UIEnabled: false };
        back.Active = isSettled && zones.NearestPage > 0;
        next.Active = isSettled && zones.NearestPage < zones.PageRoot.Children.Count - 1;
    }
}
