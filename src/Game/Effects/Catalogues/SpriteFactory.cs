namespace WildFive;

/// <summary>Sprites by what they stand for. A number past either end takes the last one there is.</summary>
public static partial class SpriteFactory
{
    public const int NumGemPackIcon = 7, NumCoinPackIcon = 7, NumStarPackIcon = 9, MaxOfferMultiple = 3; // as many as the shop's data is made for

    public static readonly Sprite[] Frames = [Art.SkillFrame1, Art.SkillFrame2, Art.SkillFrame3, Art.SkillFrame4, Art.SkillFrame5];
    public static readonly Sprite[] LaserDiodeOns = [Art.Laser1Glow1, Art.Laser1Glow2, Art.Laser1Glow3];
    public static readonly Sprite[] LaserSegments = [Art.Laser1Ray1, Art.Laser1Ray2, Art.Laser1Ray3];
    public static readonly Colour StageNormalColor = Colour.Of("#2D7537"), StageLockedColor = Colour.Of("#5F6079"); // round the number

    private static readonly Sprite[] ElasticPlatforms = [Art.Trampoline1, Art.Trampoline2, Art.Trampoline3],
        CoinSprites = [Art.PlusCoin1, Art.PlusCoin2, Art.PlusCoin3],
        IconBosses = [Art.IconBoss1, Art.IconBoss2, Art.IconBoss3, Art.IconBoss4, Art.IconBoss5],
        Heroes = [Art.HeroAlex, Art.HeroClex, Art.HeroDlex, Art.HeroElex, Art.HeroFlex],
        ControlButtons = [Art.TouchLeft, Art.TouchRight, AttackControlIcon, Art.TouchJump, Art.TouchSkill, ShootingControlIcon],
        Boosters = [Art.IconBoosterDamage, Art.IconBoosterShield, Art.IconBoosterMana], ZoneIcons = [Art.Zone2, Art.Zone3, Art.Zone4, Art.Zone5],
        PermanentIcons = [Art.PermanentFreeContinue, Art.PermanentNoChestAds, Art.PermanentDoubleCoin, Art.PermanentNoAds];

    private static readonly ShopPackIcon[]
        CoinPackIcons = Packs([0, 250, 500, 1000, 2500, 5000, 10000], Art.PackCoin1, Art.PackCoin2, Art.PackCoin3, Art.PackCoin4, Art.PackCoin5,
            Art.PackCoin6, Art.PackCoin7),
        GemPackIcons = Packs([0, 15, 30, 60, 120, 250, 500], Art.PackGem1, Art.PackGem2, Art.PackGem3, Art.PackGem4, Art.PackGem5, Art.PackGem6, Art.PackGem7),
        StarPackIcons = Packs([0, 2, 3, 5, 8, 12, 18, 25, 40], Art.PackStar1, Art.PackStar2, Art.PackStar3, Art.PackStar4, Art.PackStar5,
            Art.PackStar6, Art.PackStar7, Art.PackStar8, Art.PackStar9);

    /// <summary>For plain colours.</summary>
    public static Sprite Pixel => Art.Pixel;

    public static Sprite FrameMaxed => Frames[^1];

    /// <param name="column">Tiles across.</param>
    public static Sprite GetElasticPlatform(int column) => ElasticPlatforms.Get(column - 1)!;

    /// <summary>What a character won or lost.</summary>
    public static Sprite? GetHP(int hp) => hp switch
    {
        1 => PlusOne,
        -1 => MinusOne,
        -2 => MinusTwo,
        _ => null,
    };

    /// <summary>The frame around an item; plain at first, then as rich as a skill's.</summary>
    public static Sprite GetBorderItem(int level) => level <= 1 ? FrameLocked : Frames.Get(level - 2)!;

    public static Sprite CoinFloatNumber(int level) => CoinSprites[level - 1];

    public static Sprite? GetNotificationText(NotificationText text) => text switch
    {
        NotificationText.FullHp => Art.NoticeFullHp,
        NotificationText.FullMana => Art.NoticeFullMana,
        NotificationText.FullGun => Art.NoticeFullGun,
        NotificationText.Saved => Art.NoticeSaved,
        NotificationText.Locked => Art.NoticeLocked,
        NotificationText.NotReady => Art.NoticeNotReady,
        NotificationText.SecretItem => Art.NoticeSecretItem,
        _ => null,
    };

    public static Sprite GetAdsBag(bool video) => video ? Art.BagVideo : Art.BagShort;
    public static Sprite GetHeroDeployAvatar(PlayerType type) => Heroes.Get((int)type)!;
    public static Sprite GetCharacterAvatar(PlayerType type) => Heroes[(int)type];
    public static Sprite GetControlButton(ControlButtonType type) => ControlButtons.Get((int)type - 1)!;

    /// <summary>The frame around a skill of that level.</summary>
    public static Sprite GetSkillFrame(SkillType skill, int level) => level >= skill.GetMaxLevel() ? FrameMaxed : level < 1 ? FrameLocked : Frames[level - 1];

    public static Sprite IconBoss(int zone) => IconBosses.Get(zone - 1)!;
    public static Sprite Sound(bool isOn) => isOn ? Art.IconSound : Art.IconSoundOff;
    public static Sprite Music(bool isOn) => isOn ? Art.IconMusic : Art.IconMusicOff;
    public static Sprite IconBooster(Booster type) => Boosters[(int)type];

    /// <summary>Only zones that can be unlocked have one: from the second on.</summary>
    public static Sprite ZoneIcon(int zone) => ZoneIcons.Get(zone - 2)!;

    public static Sprite GetPermanentIcon(int value) => PermanentIcons.Get(value)!;

    public static Sprite GetCoinPackIcon(int value) => GetProductIcon(CoinPackIcons, value);
    public static Sprite GetGemPackIcon(int value) => GetProductIcon(GemPackIcons, value);
    public static Sprite GetStarPackIcon(int value) => GetProductIcon(StarPackIcons, value);

    /// <summary>The largest pack that the value reaches, else the smallest.</summary>
    public static Sprite GetProductIcon(ShopPackIcon[] icons, int value) => (icons.LastOrDefault(icon => icon.MinValue <= value) ?? icons[0]).Icon;

    private static ShopPackIcon[] Packs(int[] from, params Sprite[] icons) => icons.Zip(from, static (icon, value) => new ShopPackIcon(icon, value)).ToArray();
}

/// <summary>A picture of a heap, and the amount from which on it is shown.</summary>
public sealed record ShopPackIcon(Sprite Icon, int MinValue);
