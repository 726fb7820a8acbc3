/*
 * Keeps the progress of one task and turns it into text and back. Create and Deserialize both go
 * through Make, which picks the subclass by action, and Construct, which sets the numbers and
 * starts the listening if the task is unfinished. From then on subclasses raise Count from
 * messages or from the On... hooks; its setter broadcasts the change and calls OnCompleted at the
 * total, which stops the listening. Sync works on the saved texts alone, without making a mission.
 */
namespace WildFive;

/// <summary>
/// Saved by number, as are the targets and levels, so moving a value gives stored missions another
/// meaning.
/// </summary>
public enum MissionAction { Defeat, Collect, Skill, Discover, Misc }

public enum MissionLevel { Level1, Level2, Level3, Level4, Level5 }

/// <summary>One small task for the player: "[id:3,a:1,b:2,c:20,d:7,e:1]". It counts in stages and menus until it is done.</summary>
public abstract class Mission
{
    /// <summary>
    /// These keys are in stored texts; renaming one makes old missions fall back to the defaults in
    /// Deserialize.
    /// </summary>
    private const string IdKey = "id", ActionKey = "a", TargetKey = "b", TotalKey = "c", ProgressKey = "d", LevelKey = "e";
    private const int LargestId = 999;

    /// <summary>
    /// The total is at least 1 and the count stays between 0 and the total.
    /// </summary>
    private int _total = 1, _count;
    private MissionLevel _level;

    public static int DefeatCount { get; } = Enum.GetValues<DefeatTarget>().Length;
    public static int CollectionCount { get; } = Enum.GetValues<CollectionTarget>().Length;
    public static int SkillCount { get; } = Enum.GetValues<SkillTarget>().Length;
    public static int DiscoveryCount { get; } = Enum.GetValues<DiscoveryTarget>().Length;
    public static int MiscCount { get; } = Enum.GetValues<MiscTarget>().Length;
    public static int LevelCount { get; } = Enum.GetValues<MissionLevel>().Length;

    /// <summary>Tells two missions with the same task apart.</summary>
    public int Id { get; private set; }
    public int Total => _total;
    public MissionLevel Level => _level;
    public bool IsCompleted => _count >= _total;
    public abstract MissionAction Action { get; }
    public abstract int TargetId { get; }

    public int Count
    {
        get => _count;
        protected set
        {
            // Clamped before it is compared, so completion happens once. At 18 of 20, a coin worth
            // 5 gives 23, cut to 20, and completes; the next one is cut to 20 again and returns.
            // Listeners to the broadcast already see IsCompleted as true, though OnCompleted has
            // yet to run.
            value = Math.Clamp(value, 0, _total);
            if (value == _count) return;
            _count = value;
            Messenger.Broadcast(EventID.MissionProgressChanged, this);
            if (IsCompleted) OnCompleted();
        }
    }

    /// <summary>None for an action that does not exist.</summary>
    public static Mission? Create(MissionData data)
    {
        // The new mission listens as soon as it is made. Whoever drops it unfinished must call
        // RemoveEventListener, since otherwise only completion does that.
        var mission = Make(data.Action, data.Target, data.Count, 0, data.Level);
        mission?.Id = Chance.Whole(1, LargestId + 1);
        return mission;
    }

    public static Mission? Deserialize(string? text)
    {
        var list = KeyValueList.Deserialize(text);
        var action = (MissionAction)list.GetInt(ActionKey, 0);
        // The target is kept within its enum: 99 for Collect becomes 5, Gem. The inner Max covers
        // an unknown action with no targets, where an upper bound of -1 would make Clamp throw;
        // Make then returns null.
        var mission = Make(action, Math.Clamp(list.GetInt(TargetKey, 0), 0, Math.Max(0, TargetCount(action) - 1)), list.GetInt(TotalKey, 1),
            list.GetInt(ProgressKey, 0), (MissionLevel)list.GetInt(LevelKey, 0));
        mission?.Id = list.GetInt(IdKey, 0);
        return mission;
    }

    /// <summary>Of two devices with the same task, the larger progress counts.</summary>
    /// <param name="localLatest">Which side's task it is when they differ.</param>
    public static string Sync(string localJson, string cloudJson, bool localLatest)
    {
        var chosen = localLatest ? localJson : cloudJson;
        var (local, cloud) = (JsonHelper.GetInt(localJson, ProgressKey, 0), JsonHelper.GetInt(cloudJson, ProgressKey, 0));
        if (JsonHelper.GetInt(localJson, IdKey, 0) != JsonHelper.GetInt(cloudJson, IdKey, 0) || local == cloud) return chosen;
        // The comma matters: "d:" alone would already match inside "id:".
        var start = chosen.IndexOf($",{ProgressKey}:", StringComparison.Ordinal);
        if (start < 0) return chosen;
        // Skips the comma, the key and the colon, to the first digit. If the chosen text has d:7
        // and the other d:12, only the 7 is replaced by 12.
        start += ProgressKey.Length + 2;
        var end = chosen.IndexOf(',', start);
        return $"{chosen[..start]}{Math.Max(local, cloud)}{(end < 0 ? "]" : chosen[end..])}";
    }

    public string Serialize() =>
        $"[{IdKey}:{Id},{ActionKey}:{(int)Action},{TargetKey}:{TargetId},{TotalKey}:{_total},{ProgressKey}:{_count},{LevelKey}:{(int)_level}]";

    /// <summary>
    /// Goes through the setter, so the broadcast and OnCompleted happen as in normal play; on a
    /// finished mission it does nothing.
    /// </summary>
    public void ForceComplete() => Count = Total;

    public abstract string GetDescription();

    /// <summary>
    /// Overrides must call the base, or the mission goes on listening after it is done.
    /// </summary>
    public virtual void OnCompleted() => RemoveEventListener();
    public virtual void AddEventListener() { }
    public virtual void RemoveEventListener() { }
    /// <summary>
    /// Empty hooks let a caller tell any mission of a deed without knowing its kind.
    /// </summary>
    public virtual void OnPlayerAttack(SkillTarget target) { }
    public virtual void OnDiscover(DiscoveryTarget target) { }
    public virtual void OnRateGame() { }
    public virtual void OnLikeSocialPage() { }
    public virtual void OnGetDailyReward() { }
    public virtual void OnUpgradeSkill() { }
    public virtual void OnUseBooster() { }
    public virtual void OnHitCheckpoint() { }

    public override string ToString() => $"{Action} {TargetName}: {Count}/{Total} ({Id})";

    /// <summary>
    /// Nearest uses TargetId as an index into the names, which works while the target enums count
    /// from 0 without gaps.
    /// </summary>
    protected abstract string TargetName { get; }

    /// <summary>The name of the target, or of the last one there is.</summary>
    protected string Nearest<T>() where T : struct, Enum => Enum.GetNames<T>()[Math.Clamp(TargetId, 0, Enum.GetValues<T>().Length - 1)];

    protected static string Times(int count) => count < 2 ? "time" : "times";

    private static int TargetCount(MissionAction action) => action switch
    {
        MissionAction.Defeat => DefeatCount,
        MissionAction.Collect => CollectionCount,
        MissionAction.Skill => SkillCount,
        MissionAction.Discover => DiscoveryCount,
        MissionAction.Misc => MiscCount,
        _ => 0,
    };

    private static Mission? Make(MissionAction action, int target, int total, int count, MissionLevel level)
    {
        Mission? mission = action switch
        {
            MissionAction.Defeat => new DefeatMission((DefeatTarget)target),
            MissionAction.Collect => new CollectionMission((CollectionTarget)target),
            MissionAction.Skill => new SkillMission((SkillTarget)target),
            MissionAction.Discover => new DiscoveryMission((DiscoveryTarget)target),
            MissionAction.Misc => new MiscMission((MiscTarget)target),
            _ => null,
        };
        mission?.Construct(total, count, level);
        return mission;
    }

    private void Construct(int total, int count, MissionLevel level)
    {
        // A total of 0 would count as completed from the start.
        _total = Math.Max(total, 1);
        // Written to the field and not through Count, so loading neither broadcasts nor completes
        // anything.
        _count = Math.Clamp(count, 0, _total);
        _level = level;
        if (!IsCompleted) AddEventListener();
    }
}
