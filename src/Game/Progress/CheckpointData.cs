/*
 * Holds one saved checkpoint: its place, stars, boosters, hero, and health, mana and ammo as
 * percentages. SetCheckpoint turns counts into percentages, and GetHP, GetMana and GetAmmo turn
 * them back against the maximum of the moment, which may have changed since. Serialize and
 * Deserialize share a text form with the keys a to o. Negative numbers mark what is not set, with
 * a meaning that differs by field.
 */
using System.Globalization;

namespace WildFive;

/// <summary>The state of a run at the last post that the hero touched, as it is saved. There is only one.</summary>
public sealed class CheckpointData
{
    private const int None = -1, Full = 100;

    private int _playerIndex;

    public int Zone { get; private set; } = None;
    public int Stage { get; private set; } = None;
    public int CheckpointIndex { get; private set; } = None;

    /// <summary>The stars that the run had by then, as flags.</summary>
    public int CheckpointStar { get; private set; } = None;
    public int HpPercent { get; private set; } = None;   // less than 0: full
    public int ManaPercent { get; private set; } = None; // less than 0: full
    public int AmmoPercent { get; private set; } = None; // not above 0: empty
    public bool BoosterDamage { get; private set; }
    public int ShieldCount { get; private set; } = None; // -1 without the booster
    public int ExtraManaCount { get; private set; } = None;

    /// <summary>Deaths since then that count for the price to go on.</summary>
    public int DieTime { get; set; }
    public bool Purchased { get; set; }
    public bool CheckpointAds { get; set; }
    public bool WatchAdsGem { get; set; }

    public int PlayerIndex
    {
        get => _playerIndex;
        set => _playerIndex = value;
    }

    /// <summary>An old record without a hero takes the present one.</summary>
    public PlayerType PlayerType
    {
        get
        {
            // The choice is remembered, so a later change of the preference no longer alters this
            // record.
            if (_playerIndex < 0) _playerIndex = (int)GamePrefs.PlayerType;
            // An index beyond the last hero gives the last one: with 3 heroes, 5 gives 2. The
            // stored index itself is left alone.
            return (PlayerType)Math.Min(_playerIndex, Configs.NumCharacter - 1);
        }
    }

    public static CheckpointData Deserialize(string text)
    {
        int Read(char key, int missing) => JsonHelper.GetInt(text, $"{key}", missing);
        // Percentages are held within -1 to 100: 250 becomes 100 and -7 becomes -1. Missing mana
        // reads as 100 and missing health as -1, and both mean full.
        return new()
        {
            Zone = Read('a', None), Stage = Read('b', None), CheckpointIndex = Read('c', None), CheckpointStar = Read('d', None),
            HpPercent = Math.Clamp(Read('e', None), None, Full), ManaPercent = Math.Clamp(Read('f', Full), None, Full),
            AmmoPercent = Math.Clamp(Read('g', None), None, Full),
            DieTime = Read('h', 0), Purchased = Read('i', 0) > 0, BoosterDamage = Read('j', 0) > 0,
            ShieldCount = Read('k', None), ExtraManaCount = Read('l', None),
            CheckpointAds = Read('m', 0) > 0, WatchAdsGem = Read('n', 0) > 0, PlayerIndex = Read('o', None),
        };
    }

    public string Serialize()
    {
        // The position decides the key, the first being a, so this order must match the letters in
        // Deserialize. A new value belongs at the end; one put in between would shift the meaning
        // of records already saved.
        int[] values = [Zone, Stage, CheckpointIndex, CheckpointStar, HpPercent, ManaPercent, AmmoPercent, DieTime, Purchased ? 1 : 0, BoosterDamage ? 1 : 0,
            ShieldCount, ExtraManaCount, CheckpointAds ? 1 : 0, WatchAdsGem ? 1 : 0, _playerIndex];
        // Zone 2 and stage 5 begin the text as [a:2,b:5. The invariant culture keeps the minus
        // sign the same on every device.
        return $"[{string.Join(',', values.Select(static (value, i) => string.Create(CultureInfo.InvariantCulture, $"{(char)('a' + i)}:{value}")))}]";
    }

    /// <summary>
    /// Leaves DieTime, Purchased and the two ad flags as they are.
    /// </summary>
    public void SetCheckpoint(int zone, int stage, int checkpointIndex, int checkpointStar, int currentHP, int maxHP, int currentMana, int maxMana,
        int currentAmmo, int maxAmmo, bool boosterDamage, int shield, int extraMana, PlayerType playerType)
    {
        (Zone, Stage, CheckpointIndex, CheckpointStar) = (zone, stage, checkpointIndex, checkpointStar);
        // 1 of 300 would be cut to 0 percent; it is kept as 1.
        HpPercent = Math.Max(1, Percent(currentHP, maxHP)); // whoever lives goes on living
        // A negative maximum stores -1, which GetMana later reads as full; a maximum of 0 stores
        // 0.
        ManaPercent = maxMana < 0 ? None : Percent(currentMana, maxMana);
        AmmoPercent = Percent(currentAmmo, maxAmmo);
        (BoosterDamage, ShieldCount, ExtraManaCount, _playerIndex) = (boosterDamage, shield, extraMana, (int)playerType);
    }

    /// <summary>Belongs to no stage from then on.</summary>
    public void ResetCheckpoint()
    {
        // IsCheckpoint matches no real stage once these are -1. The hero's index is kept.
        Zone = Stage = CheckpointIndex = CheckpointStar = AmmoPercent = ShieldCount = ExtraManaCount = None;
        (HpPercent, ManaPercent, DieTime) = (1, 1, 0);
        Purchased = CheckpointAds = BoosterDamage = WatchAdsGem = false;
    }

    public bool IsCheckpoint(int zone, int stage) => Zone == zone && Stage == stage;
    public bool IsStarCollected(StarFlag star) => (CheckpointStar & (int)star) != 0;

    /// <summary>
    /// At least 1 again, because a small maximum can round to nothing: 1 percent of 36 is 0.36,
    /// which rounds to 0.
    /// </summary>
    public int GetHP(int maxHP) => HpPercent < 0 ? maxHP : Math.Max(1, Share(maxHP, HpPercent));
    public int GetMana(int maxMana) => ManaPercent < 0 ? maxMana : Share(maxMana, ManaPercent);
    public int GetAmmo(int maxAmmo) => AmmoPercent <= 0 ? 0 : Share(maxAmmo, AmmoPercent);

    /// <summary>
    /// Cuts off the fraction, and a total of 0 or less gives 0 instead of a division by it. 25 of
    /// 36 is stored as 69, and Share rounds 36 * 0.69 = 24.84 back to 25.
    /// </summary>
    private static int Percent(int count, int total) => total > 0 ? (int)(count * 100f / total) : 0;
    private static int Share(int total, int percent) => (int)MathF.Round(total * percent * 0.01f);
}
