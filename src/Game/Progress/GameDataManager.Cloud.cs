namespace WildFive;

// Which record is in use when the player is signed in. The cloud's record was read just before.
public static partial class GameDataManager
{
    private const int IdLength = 12;

    // Separators of the record; an id with one of them would break it.
    private static readonly char[] _separators = [JsonHelper.Open, JsonHelper.Close, JsonHelper.Join, JsonHelper.Separator];

    /// <summary>The account's own id, or twelve random letters.</summary>
    public static string GenUserID()
    {
        if (CloudHelper.UserID is { Length: > 0 } id && id.IndexOfAny(_separators) < 0) return id;
        return string.Concat(Enumerable.Range(0, IdLength).Select(static _ => Chance.Whole(0, 3) switch
        {
            0 => (char)Chance.Whole('0', '9' + 1),
            1 => (char)Chance.Whole('a', 'z' + 1),
            _ => (char)Chance.Whole('A', 'Z' + 1),
        }));
    }

    private static void InitSyncCloud(Callback<SyncResult> callback)
    {
        var cloudId = CloudUserID;
        if (string.IsNullOrEmpty(cloudId))
        {
            BeginCloud(callback);
            return;
        }
        _userData = GetUserData(cloudId);
        if (_userData == null)
        {
            GameData.ReadCloud(result =>
            {
                if (result == SyncResult.UnknownVersion) LoadLocal(() => callback(result));
                else
                {
                    AddNewUserData(cloudId);
                    callback(result);
                }
            });
            return;
        }
        LoadLocalUserData();
        MoveUserDataToLast();
        // Merging would bring back what was spent since the last time.
        if (!GameData.DataVersionChanged) GameData.WriteCloud2(callback);
        else Merge((result, _) => callback(result));
    }

    // Nobody has saved there yet. A first upload that failed left its id with the record here.
    private static void BeginCloud(Callback<SyncResult> callback)
    {
        var id = GenUserID();
        CloudUserID = id;
        Take(GetUserData(id) ?? GetUserData(null), id);
        GameData.WriteCloud(callback);
    }

    // None: the account begins anew.
    private static void Take(UserData? record, string id)
    {
        if (record == null)
        {
            GameData.SetDefault();
            AddNewUserData(id);
            return;
        }
        _userData = record;
        record.ID = id;
        LoadLocalUserData();
        MoveUserDataToLast();
    }

    private static void SyncCloud(Callback<SyncResult> callback)
    {
        callback = Tell(callback);
        var cloudId = CloudUserID;
        if (string.IsNullOrEmpty(cloudId)) SyncEmptyCloud(callback);
        else if (_userData!.ID != cloudId) ChangeAccount(cloudId, callback);
        else if (!GameData.DataVersionChanged) GameData.WriteCloud2(callback);
        else Merge((result, changed) => callback(changed ? SyncResult.DataChanged : result));
    }

    // What the player owns may be another's now, or more than before. Whoever keeps a copy would save the old one over it.
    private static Callback<SyncResult> Tell(Callback<SyncResult> callback) => result =>
    {
        GamePrefs.InitItemClother();
        StageDataManager.Init();
        MissionManager.Load();
        callback(result);
    };

    private static void SyncEmptyCloud(Callback<SyncResult> callback)
    {
        var id = GenUserID();
        CloudUserID = id;
        if (string.IsNullOrEmpty(_userData!.ID) || _userData.ID == id)
        {
            _userData.ID = id;
            GameData.WriteCloud(callback);
            return;
        }
        if (GameData.Dirty) SaveLocalUserData();
        Take(GetUserData(id), id);
        GameData.WriteCloud(result => callback(result == SyncResult.UnknownVersion ? result : SyncResult.AccountChanged));
    }

    private static void ChangeAccount(string cloudId, Callback<SyncResult> callback)
    {
        if (GameData.Dirty) SaveLocalUserData();
        if (GetUserData(cloudId) is { } known)
        {
            _userData = known;
            MoveUserDataToLast();
            LoadLocalUserData();
            Merge((result, _) => callback(result == SyncResult.UnknownVersion ? result : SyncResult.AccountChanged));
            return;
        }
        GameData.ReadCloud(result =>
        {
            if (result == SyncResult.UnknownVersion) LoadLocal(() => callback(result));
            else
            {
                AddNewUserData(cloudId);
                callback(SyncResult.AccountChanged);
            }
        });
    }

    private static void Merge(Callback<SyncResult, bool> callback) => GameData.SyncCloud((result, changed) =>
    {
        if (changed) SaveLocalUserData();
        callback(result, changed);
    });
}
