/*
 * Sums up each stage file as counts that can be looked up by zone and stage. LoadAll reads the
 * files in the order of Stages.All into one flat array, Of lays out the pieces of a file in one
 * list and counts them, and Get finds an entry by that same order. The counts by kind are written
 * under the letters of GetKey and read back by the same letters. Before LoadAll, and again after
 * World.Cleared, Get gives null.
 */
using System.Globalization;

namespace WildFive;

/// <summary>What a stage holds, for missions and the map. Counts by kind are short texts: "[a:3,c:1]", a letter for each value of the enumeration.</summary>
public sealed record StageInfo(string EnemyCounts, string ItemCounts, int CheckpointCount, int SecretAreaCount, int SecretItemCount)
{
    /// <summary>
    /// Null as a whole until LoadAll has run; a null entry is a stage whose file does not exist.
    /// </summary>
    private static StageInfo?[]? _stageInfos;

    static StageInfo() => World.Cleared += static () => _stageInfos = null;

    /// <summary>From the files of the stages. One that is not there yet has none.</summary>
    public static void LoadAll() => _stageInfos = [.. Stages.All.Select(static name => Stages.Exists(name) ? Of(Stages.Read(name)) : null)];

    /// <summary>
    /// Both count from 1. With a MaxStage of 10, zone 2 stage 3 would be index 12. The stage must
    /// not exceed MaxStage, or it lands among those of the next zone. An index outside the array
    /// gives null.
    /// </summary>
    public static StageInfo? Get(int zone, int stage) => _stageInfos?.ElementAtOrDefault((zone - 1) * Configs.MaxStage + stage - 1);

    /// <summary>
    /// Wolf is 0 and gives "a", Monkey gives "b". None is -1 and has no letter, so Of drops it
    /// before it asks for keys.
    /// </summary>
    public static string GetKey(EnemyType type) => $"{(char)('a' + (int)type)}";
    public static string GetKey(ItemType type) => $"{(char)('a' + (int)type)}";

    public int GetEnemyCount(EnemyType enemyType) => JsonHelper.GetInt(EnemyCounts, GetKey(enemyType), 0);
    public int GetItemCount(ItemType itemType) => JsonHelper.GetInt(ItemCounts, GetKey(itemType), 0);

    public override string ToString() =>
        $"enemyCounts={EnemyCounts}, itemCounts={ItemCounts}, checkpointCount={CheckpointCount}, "
            + $"secretAreaCount={SecretAreaCount}, secretItemCount={SecretItemCount}";

    internal static StageInfo Of(StageFile file)
    {
        // Goes two levels deep, the pieces of an area and those of its waves. A chest beside a
        // wave of two wolves gives four pieces: chest, wave, wolf, wolf.
        var pieces = file.Areas.SelectMany(static area => area.Inside).SelectMany(static piece => piece.Inside.Prepend(piece)).ToList();
        int Count(Func<StageLine, bool> holds) => pieces.Count(holds);
        return new(
            Text(pieces.Select(EnemyOf).Where(static type => type != EnemyType.None).Select(GetKey)),
            Text(pieces.SelectMany(ItemsOf)),
            Count(static piece => piece.Kind.Name == "checkpoint"),
            Count(static piece => IsTrigger(piece, TriggerType.SecretArea)),
            Count(static piece => piece.Kind.Name == "secret" || IsTrigger(piece, TriggerType.SecretItem)));
    }

    // A nest lays one egg.
    private static EnemyType EnemyOf(StageLine piece) => piece.Kind.Name == "nest" ? EnemyType.Egg
        : piece.Kind.IsEnemy ? Enum.Parse<EnemyType>(piece.Kind.Name, ignoreCase: true) : EnemyType.None;

    private static bool IsTrigger(StageLine piece, TriggerType type) => piece.Kind.Name == "trigger" && piece.Get<TriggerType>("type") == type;

    /// <summary>
    /// Sorted by letter, so the same pieces give the same text in whatever order they stand. No
    /// keys give "[]".
    /// </summary>
    private static string Text(IEnumerable<string> keys) =>
        $"[{string.Join(',', keys.GroupBy(static key => key).OrderBy(static group => group.Key, StringComparer.Ordinal)
            .Select(static group => string.Create(CultureInfo.InvariantCulture, $"{group.Key}:{group.Count()}")))}]";

    // Each thing once, however many lie in a heap.
    private static IEnumerable<string> ItemsOf(StageLine piece)
    {
        // These hold their items in an option, a bag under another name than the rest. A key is
        // repeated for its count times its worth: two coins worth 5 each add ten.
        if (piece.Kind.Name is "chest" or "secret" or "trigger" or "bag")
            return StageBuilder.ItemsOf(piece, piece.Kind.Name == "bag" ? "item" : "items",
                static (ItemType type, int level, int count) => Enumerable.Repeat(GetKey(type), count * Worth(type, level))).SelectMany(static keys => keys);
        // Pieces that are themselves an item; those of other kinds add nothing.
        ItemType? type = piece.Kind.Name switch
        {
            "coin" or "coins" => ItemType.Coin,
            "gem" or "gems" => ItemType.Gem,
            "health" => ItemType.Hp,
            "mana" => ItemType.Mana,
            "ammo" => ItemType.Gun,
            _ => null,
        };
        if (type is not { } found) return [];
        // The third and fourth numbers span a field: 5 by 3 coins count as 15 before their worth.
        var count = piece.Kind.Name is "coins" or "gems" ? Size(piece, 2) * Size(piece, 3) : 1;
        return Enumerable.Repeat(GetKey(found), count * Worth(found, piece.Get<int>("level")));
    }

    // Coins count by their worth, as in missions.
    private static int Worth(ItemType type, int level) => type == ItemType.Coin ? ItemConfig.Instance.GetItemData(type, level)!.Value : 1;

    /// <summary>
    /// A number left out counts as 1, and a fraction is cut off.
    /// </summary>
    private static int Size(StageLine piece, int index) => piece.Numbers.Count > index ? (int)piece.Numbers[index] : 1;
}
