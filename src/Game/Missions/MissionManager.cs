/*
 * Holds the present mission, chooses the one after it and keeps both the mission and the state of
 * the draw in GamePrefs. Init loads that record and then listens for progress; CurrentMission
 * draws when there is no mission yet, and ReplaceMission swaps one for another. Both go through
 * NextTemplate, which hands out the start missions in order and after that draws at random among
 * the unlocked levels. The On... methods pass the player's deeds to the present mission and do
 * nothing while there is none.
 */
namespace WildFive;

/// <summary>Owns the one present mission: draws it, saves it, and tells it what the player does.</summary>
public static class MissionManager
{
    private const int None = -1;

    /// <summary>
    /// Positions in _missions, not ids. A saved list that is not empty also tells Load that the
    /// start missions are over.
    /// </summary>
    private static readonly List<int> _selectedIndices = []; // drawn since the pool was last full

    private static MissionData[] _startMissions = [], _missions = [];
    private static int[] _randomIndices = [];
    /// <summary>
    /// None in _startNextIndex means that the start missions are used up. The last action and
    /// target follow _currentMission through SetCurrent, so that a draw can avoid repeating it.
    /// </summary>
    private static int _startNextIndex = None, _lastAction = None, _lastTarget = None;
    private static Mission? _currentMission;

    /// <summary>
    /// Empties the memory only; nothing is written to GamePrefs here.
    /// </summary>
    static MissionManager() => World.Cleared += static () =>
    {
        SetCurrent(null);
        _selectedIndices.Clear();
        (_startMissions, _missions, _randomIndices, _startNextIndex) = ([], [], [], None);
    };

    /// <summary>The first one comes with the second stage.</summary>
    public static Mission? CurrentMission
    {
        get
        {
            // Reading this property can draw and save a mission. NextTemplate stands behind the
            // other tests because it uses up a template with each call, even if Create then gives
            // nothing.
            if (_currentMission == null && GamePrefs.GetStar(1, 2) >= 0 && NextTemplate() is { } template && Mission.Create(template) is { } mission)
                Begin(mission);
            return _currentMission;
        }
    }

    public static void Init()
    {
        Load();
        Messenger.AddListener<Mission>(EventID.MissionProgressChanged, OnMissionProgressChanged, permanent: true);
    }

    /// <summary>What the record says now, in place of what it said before.</summary>
    public static void Load()
    {
        (_startMissions, _missions) = (MissionConfig.Instance.StartMissions, MissionConfig.Instance.Missions);
        _randomIndices = Utils.CreateIndices(_missions.Length);
        var drawn = GamePrefs.MissionSelectedIndices;
        // With 3 start missions a saved index of 2 resumes at the last one, while 3 gives None and
        // leads to the random draw.
        _startNextIndex = string.IsNullOrEmpty(drawn) && GamePrefs.MissionStartNextIndex < _startMissions.Length ? GamePrefs.MissionStartNextIndex : None;
        _selectedIndices.Clear();
        JsonHelper.Deserialize(drawn, _selectedIndices, 0);
        // The old mission must stop listening before it is let go, or it would go on counting
        // beside the loaded one.
        _currentMission?.RemoveEventListener();
        SetCurrent(GamePrefs.MissionJson is { Length: > 0 } saved ? Mission.Deserialize(saved) : null);
    }

    /// <returns>Whether there is another one.</returns>
    public static bool ReplaceMission()
    {
        // The draw happens while the old mission is still current, which is how IsValid can rule
        // out its like. On false the old mission stays, still listening.
        if (NextTemplate() is not { } template || Mission.Create(template) is not { } mission) return false;
        _currentMission?.RemoveEventListener();
        Begin(mission);
        return true;
    }

    public static void OnPlayerAttack(SkillTarget target) => _currentMission?.OnPlayerAttack(target);
    public static void OnDiscover(DiscoveryTarget target) => _currentMission?.OnDiscover(target);
    public static void OnRateGame() => _currentMission?.OnRateGame();
    public static void OnLikeSocialPage() => _currentMission?.OnLikeSocialPage();
    public static void OnGetDailyReward() => _currentMission?.OnGetDailyReward();
    public static void OnUpgradeSkill() => _currentMission?.OnUpgradeSkill();
    public static void OnUseBooster() => _currentMission?.OnUseBooster();
    public static void OnHitCheckpoint() => _currentMission?.OnHitCheckpoint();

    private static void OnMissionProgressChanged(Mission mission)
    {
        // A mission that is not the present one may report progress too; saving that would
        // overwrite the record of the present one.
        if (mission == _currentMission) GamePrefs.MissionJson = mission.Serialize();
    }

    private static void Begin(Mission mission)
    {
        SetCurrent(mission);
        GamePrefs.MissionJson = mission.Serialize();
    }

    private static void SetCurrent(Mission? mission) =>
        (_currentMission, _lastAction, _lastTarget) = (mission, (int?)mission?.Action ?? None, mission?.TargetId ?? None);

    private static MissionData? NextTemplate()
    {
        if (_startNextIndex < 0 || _startNextIndex >= _startMissions.Length) return RandomTemplate();
        var template = _startMissions[_startNextIndex++];
        // Saved before the index may turn into None, so the record keeps the array's length, which
        // Load reads as finished.
        GamePrefs.MissionStartNextIndex = _startNextIndex;
        if (_startNextIndex >= _startMissions.Length) _startNextIndex = None;
        return template;
    }

    // When all of a level were there, the next level opens and the earlier ones come back.
    private static MissionData? RandomTemplate()
    {
        // Each round finds a template, raises the level or empties the list. With all of level 1
        // drawn, the level becomes 2, the list is cleared and the next round searches both. At the
        // top level a failed search over a full pool ends the loop, as another round would change
        // nothing.
        while (true)
        {
            var (level, wasEmpty) = (GamePrefs.MissionMaxLevel, _selectedIndices.Count == 0);
            if (Search(level) is >= 0 and var index)
            {
                _selectedIndices.Add(index);
                GamePrefs.MissionSelectedIndices = JsonHelper.Serialize(_selectedIndices);
                return _missions[index];
            }
            if (level >= Mission.LevelCount && wasEmpty) return null;
            if (level < Mission.LevelCount) GamePrefs.MissionMaxLevel = level + 1;
            _selectedIndices.Clear();
            GamePrefs.MissionSelectedIndices = "";
        }
    }

    private static int Search(int level)
    {
        // The first fit in a shuffled order is a random pick among all that fit. The level bound
        // is exclusive: a maximum of 1 admits only templates whose Level is 0.
        _randomIndices.Shuffle();
        var found = Array.FindIndex(_randomIndices,
            index => !_selectedIndices.Contains(index) && (int)_missions[index].Level < level && IsValid(_missions[index]));
        return found < 0 ? None : _randomIndices[found];
    }

    private static bool IsValid(MissionData data) => !data.IsSame(_lastAction, _lastTarget) && data.IsUnlocked()
        && (data.Action != MissionAction.Misc
            || data.MiscTarget switch { MiscTarget.LikeSocialPage => !GamePrefs.LikedSocialPage, MiscTarget.RateGame => !GamePrefs.RatedGame, _ => true });
}
