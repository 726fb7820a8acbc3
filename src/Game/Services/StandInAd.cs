namespace WildFive;

/// <summary>A card in place of an advertisement. Loads at once.</summary>
public sealed class StandInAd(AdService service) : Advertisement
{
    public override void Load(string unit)
    {
        IsLoaded = service.Loads;
        (IsLoaded ? Loaded : Failed)?.Invoke();
    }

    public override void Show()
    {
        IsLoaded = false;
        AdCard.Show(seen =>
        {
            if (seen) Rewarded?.Invoke();
            Closed?.Invoke();
        });
    }
}
