namespace WildFive;

/// <summary>A potion that the truck sells.</summary>
public sealed record ShopInGameItem(Sprite Icon, int Value, int Price);

/// <summary>What a video brings at the truck.</summary>
public sealed record ShopInGameStageData(int AdsCoin, int AdsGem);

public sealed record ShopInGameZoneData(params ShopInGameStageData[] StageDatas);

public sealed partial record ShopInGameConfig : SingletonAsset<ShopInGameConfig>
{
    public required ShopInGameItem[] HpItems { get; init; }
    public required ShopInGameItem[] ManaItems { get; init; }
    public required ShopInGameZoneData[] ZoneDatas { get; init; }

    public ShopInGameStageData GetShopInGameStageData(int zone, int stage) => ZoneDatas[zone - 1].StageDatas[stage - 1];

    /// <summary>The one that comes closest.</summary>
    public ShopInGameItem HPItem(int remainHealth) => HpItems.MinBy(item => Math.Abs(item.Value - remainHealth))!;
    public ShopInGameItem ManaItem(int remainMana) => ManaItems.MinBy(item => Math.Abs(item.Value - remainMana))!;
}

public sealed partial record ShopInGameConfig : IPackaged<ShopInGameConfig>
{
    public static string Folder => "Configs";

    public static ShopInGameConfig Values => new()
    {
        HpItems = Items(Art.PotionHealth, (12, 70), (24, 135), (36, 200), (60, 205), (100, 210)),
        ManaItems = Items(Art.PotionMana, (12, 90), (24, 175), (36, 200), (60, 205)),
        ZoneDatas = [.. Enumerable.Range(0, Configs.ZoneCount).Select(Zone)],
    };

    // A little more in each stage
    private static ShopInGameZoneData Zone(int zone) => new(
    [
        .. Enumerable.Range(zone * Configs.MaxStage, Configs.MaxStage).Select(static place => new ShopInGameStageData(40 + 5 * place, 2 + place / 8)),
    ]);

    private static ShopInGameItem[] Items(Sprite icon, params (int Value, int Price)[] items) =>
    [
        .. items.Select(item => new ShopInGameItem(icon, item.Value, item.Price)),
    ];
}

/// <summary>Marks where the truck stands.</summary>
public sealed class ShopSpawner : Component
{
    protected override void Started()
    {
        Templates.ShopInGameTruck.Create(Node.Parent!, Node.Position);
        Node.Destroy();
    }
}

/// <summary>Opens when the hero comes, once. The stage stands still while he buys.</summary>
public sealed class ShopInGameTruck : Component
{
    public const float OpenDelay = 1; // s

    private ClipPlayer? _truckAnimator;

    protected override void Created()
    {
        _truckAnimator = Node.Below<ClipPlayer>();
        DeployTruck.ShowHero(Node, GamePrefs.PlayerType);
        Atlas.Current.Expect(Art.ShopTruck); // large, in the shop: nobody waits for it there
    }

    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer() || other.Node.Get<Player>() is not { } player || !CanOpen(player)) return;
        _truckAnimator?.Play(Names.Hash("Open"));
        player.ForceStand();
        Node.Get<ContactBox>()!.Enabled = false;
        Node.DelayCall(OpenDelay, () =>
        {
            if (!CanOpen(player)) // any more; once revived he may come again
            {
                _truckAnimator?.Play(Names.Hash("Close"));
                player.Resume();
                Node.Get<ContactBox>()!.Enabled = true;
                return;
            }
            MainGameUI.Instance!.OpenShopInGamePopup(() =>
            {
                _truckAnimator?.Play(Names.Hash("Close"));
                player.Resume();
                Clock.Scale = 1;
            });
            Clock.Scale = 0;
        });
    }

    private static bool CanOpen(Player player) => !player.Died && MainGame.Instance is { IsFinished: false };
}
