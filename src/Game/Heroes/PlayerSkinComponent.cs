namespace WildFive;

/// <summary>The costumes of the first hero, in the order in which they are saved. Any hat goes with any suit.</summary>
public static class PlayerSkinConfig
{
    internal static readonly string[] GunParts = ["gun1", "gun2", "gun3", "gun4"]; // the other heroes' guns are of one piece

    public static IReadOnlyList<Sprite> SkinDatas { get; } =
    [
        Art.Alex,
        .. new[] { "Blue", "Zebra", "Zombie", "Jungle", "Red", "Bunny", "Orange", "Panda", "Knight", "Viking", "Guard", "Cowboy", "Santa" }
            .Select(static name => new Sprite($"{Art.Alex.Name}.{name}")),
    ];

    /// <summary>A hero as he looks now, with empty hands, for screens.</summary>
    public static RigView Figure(PlayerType type) =>
        type == PlayerType.Alex ? Figure(GamePrefs.PlayerHatIndex, GamePrefs.PlayerShirtIndex) : new(new Sprite($"{type}"));

    /// <summary>The first hero, trying something on.</summary>
    public static RigView Figure(int hat, int shirt)
    {
        var figure = new RigView(SkinDatas[shirt]);
        figure.Wear(PlayerSkinComponent.Hat, SkinDatas[hat]);
        return figure;
    }

    /// <summary>In any hero's hand.</summary>
    public static void ShowGun(this RigView hero, bool show)
    {
        foreach (var part in GunParts) hero.Show(part, show);
    }
}

/// <summary>Dresses the first hero, in stages and in the menus.</summary>
public sealed class PlayerSkinComponent : Component
{
    internal const string Hat = "hat";

    private int _hatIndex = -1, _shirtIndex = -1;
    private RigView? _rig;

    private RigView Rig => _rig ??= Node.Get<RigView>() ?? Node.Below<RigView>(inactive: true)!;

    /// <summary>As saved.</summary>
    public void ResetSkin()
    {
        ApplyHatSkin(GamePrefs.PlayerHatIndex);
        ApplyShirtSkin(GamePrefs.PlayerShirtIndex);
    }

    public void ApplyHatSkin(int hatIndex)
    {
        if (hatIndex == _hatIndex) return;
        _hatIndex = hatIndex;
        Rig.Wear(Hat, PlayerSkinConfig.SkinDatas[hatIndex]);
    }

    public void ApplyShirtSkin(int shirtIndex)
    {
        if (shirtIndex == _shirtIndex) return;
        _shirtIndex = shirtIndex;
        Rig.Drawing = PlayerSkinConfig.SkinDatas[shirtIndex];
    }

    public void ApplyGunSkin(GunData gunData)
    {
        foreach (var part in PlayerSkinConfig.GunParts) Rig.Wear(part, gunData.SkinSprites);
    }
}
