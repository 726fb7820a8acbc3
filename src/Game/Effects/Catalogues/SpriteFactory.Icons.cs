namespace WildFive;

// What code shows in place of another picture, as things change.
public static partial class SpriteFactory
{
    public static readonly Sprite PlusOne = Art.PlusHp1, MinusOne = Art.MinusHp1, MinusTwo = Art.MinusHp2;

    public static Sprite AttackControlIcon => Art.TouchAttack;
    public static Sprite ShootingControlIcon => Art.TouchShoot;
    public static Sprite FrameLocked => Art.SkillFrameLocked;
    public static Sprite StageButtonNormal => Art.Stage;
    public static Sprite StageButtonLocked => Art.StageLocked;
    public static Sprite DeleteCheckpoint => Art.IconDeleteCheckpoint;

    /// <summary>Of a tab that a touch would switch on; the chosen one has the other.</summary>
    public static Sprite CostumeSubTabOn => Art.SubTabOff;
    public static Sprite CostumeSubTabOff => Art.SubTab;

    // On prices
    public static Sprite IconCoinPrice => Art.IconCoin;
    public static Sprite IconGem => Art.IconGem;
    public static Sprite IconWatchAds => Art.IconVideo;
    public static Sprite IconTick => Art.IconTick;

    public static Sprite IconCoinStageMenu => Art.IconCoin;

    /// <summary>A reward that is not ready yet.</summary>
    public static Sprite IconRandom => Art.IconRandom;
}
