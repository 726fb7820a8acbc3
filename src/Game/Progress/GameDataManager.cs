namespace WildFive;

/// <summary>What became of the record when it met the cloud's.</summary>
public enum SyncResult { None, UnknownVersion, DataChanged, AccountChanged }

/// <summary>Owns the player's progress: one record for each account that ever played here, in one file. The last one is in use.</summary>
public static partial class GameDataManager
{
    public const string FileName = "local.data";

    private const float Patience = 1; // s, with a file that can't be read

    private static List<UserData>? _userDatas;
    private static UserData? _userData;
    private static GameData? _gameData;
    private static bool _dirty = true; // until the first save has shown that the disk takes it
    private static bool _isUnreadable, _complained;
    private static string? _complaint; // about the disk
    private static SyncResult _untold;

    static GameDataManager() => World.Cleared += static () =>
    {
        (_userDatas, _userData, _gameData, _complaint, _untold) = (null, null, null, null, SyncResult.None);
        (_dirty, _isUnreadable, _complained, PropertyController.Dirty) = (true, false, false, false);
    };

    public static GameData GameData => _gameData ??= new();

    public static string? CloudUserID
    {
        get => CloudHelper.GetString(Keys.UserID, null);
        set => CloudHelper.SetString(Keys.UserID, value);
    }

    // The player may leave and return while the game still starts.
    private static bool CanSync => _userData != null && !_isUnreadable && CloudHelper.Authenticated();

    /// <summary>At the start of the game.</summary>
    public static void Init(Callback<SyncResult> callback) => ReadFile(Clock.Now + Patience, () => Begin(callback));

    private static void Begin(Callback<SyncResult> callback)
    {
        if (_isUnreadable || !CloudHelper.Authenticated())
        {
            LoadLocal(() => callback(SyncResult.None));
            return;
        }
        CloudHelper.Load(success =>
        {
            if (success) InitSyncCloud(callback);
            else LoadLocal(() => callback(SyncResult.None));
        });
    }

    /// <summary>Looks what the other devices have done.</summary>
    public static void Load(Callback<SyncResult> callback)
    {
        if (!CanSync)
        {
            callback(SyncResult.None);
            return;
        }
        CloudHelper.Load(success =>
        {
            if (success) SyncCloud(callback);
            else callback(SyncResult.None);
        });
    }

    /// <summary>Here and in the cloud.</summary>
    public static void Save(Callback<SyncResult>? callback)
    {
        if (!CanSync)
        {
            callback?.Invoke(SyncResult.None);
            return;
        }
        CloudHelper.Load(success =>
        {
            if (!success)
            {
                callback?.Invoke(SyncResult.None);
                return;
            }
            SyncCloud(result =>
            {
                SaveLocal();
                callback?.Invoke(result);
            });
        });
    }

    /// <summary>What the disk refuses is tried again the next time. A record that could not be read is not written over.</summary>
    /// <returns>Whether everything is safe on the disk.</returns>
    public static bool SaveLocal()
    {
        if (_isUnreadable) return false;
        if (_userDatas == null || _userData == null) return true;
        if (PropertyController.Dirty) SaveLocalUserData();
        foreach (var user in _userDatas.Where(static user => user.Dirty)) (user.Dirty, _dirty) = (false, true);
        if (_dirty) _dirty = !FileHelper.Save(_userDatas, FileName);
        if (_dirty) Complain(Configs.TextNotSaved);
        return !_dirty;
    }

    /// <summary>Tells the player, once, that the disk keeps him from going on or from saving.</summary>
    public static void TellComplaint(Callback? then)
    {
        var complaint = _complaint;
        _complaint = null;
        if (complaint != null) Manager.ShowMessage(complaint, enableBGClick: true, then);
        else then?.Invoke();
    }

    public static void OnApplicationPause() => SaveLocal();

    // The answer may come when the next stage has already begun; it then waits for the menu.
    public static void OnApplicationResume()
    {
        if (MainGame.Active) return;
        Load(static result =>
        {
            if (MainGame.Active) _untold = result;
            else DoResult(result);
        });
    }

    /// <summary>What came while the player was in a stage.</summary>
    public static void TellLate()
    {
        var result = _untold;
        _untold = SyncResult.None;
        DoResult(result);
        TellComplaint(null);
    }

    public static void DoResult(SyncResult result)
    {
        var (title, message) = result switch
        {
            SyncResult.DataChanged => (Configs.TextCloudDataChangedTitle, Configs.TextCloudDataChangedMessage),
            SyncResult.AccountChanged => (Configs.TextCloudAccountChangedTitle, Configs.TextCloudAccountChangedMessage),
            _ => (null, null),
        };
        if (title != null) Manager.ShowMessage(title, message!, Configs.TextCloudReloadButton, TransitionManager.LoadStageSelection, canCancel: false);
    }

    private static void Complain(string complaint)
    {
        if (_complained) return;
        (_complaint, _complained) = (complaint, true);
        if (MainMenu.Instance != null) TellComplaint(null); // a stage is not disturbed
    }

    // A backup or a virus scanner may hold the file for a moment; whoever took that for "no file" would begin anew and save over everything.
    private static void ReadFile(double lastTry, Callback then)
    {
        if (Folder.Data.TryRead(FileName, out var bytes)) _userDatas = ReadRecords(bytes);
        else if (Clock.Now < lastTry)
        {
            Outside.Post(() => ReadFile(lastTry, then));
            return;
        }
        else
        {
            _isUnreadable = true;
            Complain(Configs.TextNotRead);
        }
        then();
    }

    // Damaged ones are kept aside, and the file before them counts.
    private static List<UserData>? ReadRecords(byte[]? bytes)
    {
        if (bytes == null) return ReadBackup();
        if (SavedRecords.Read(bytes) is { } records) return records;
        // Out of the way, or the next save would make it the backup.
        if (Folder.Data.Write(FileName + ".damaged", bytes)) Folder.Data.Delete(FileName);
        Log.Warning($"The saved game is damaged; it is kept in {Folder.Data.PathOf(FileName + ".damaged")}.");
        return ReadBackup();
    }

    private static List<UserData>? ReadBackup()
    {
        var records = Folder.Data.Read(FileName + Folder.BackupEnding) is { } bytes ? SavedRecords.Read(bytes) : null;
        if (records != null) Log.Warning("The saved game before the last one is in use.");
        return records;
    }

    private static void LoadLocal(Callback then)
    {
        if (_userDatas.GetCount() == 0)
        {
            GameData.SetDefault();
            AddNewUserData(null);
        }
        else
        {
            _userData = _userDatas![^1];
            LoadLocalUserData();
        }
        then();
    }

    private static void LoadLocalUserData()
    {
        var record = KeyValueList.Deserialize(_userData!.Json);
        var isNew = VersionHandler.UpdateLocalData(record);
        GameData.Deserialize(record);
        if (isNew) _userData.Json = GameData.Serialize();
        GameData.Dirty = false;
    }

    private static void SaveLocalUserData()
    {
        _userData!.Json = GameData.Serialize();
        GameData.Dirty = false;
    }

    private static void AddNewUserData(string? id)
    {
        _userData = new(id, GameData.Serialize()) { Dirty = true };
        (_userDatas ??= []).Add(_userData);
    }

    private static void MoveUserDataToLast()
    {
        if (_userDatas.GetCount() < 2 || _userDatas![^1] == _userData || !_userDatas.Remove(_userData!)) return;
        _userDatas.Add(_userData!);
        _dirty = true;
    }

    private static UserData? GetUserData(string? id) => _userDatas?.Find(user => user.ID.IsEquals2(id));

    /// <summary>The saved progress of one account; without an id that of the time before the first sign-in.</summary>
    public sealed class UserData(string? id, string json)
    {
        public string? ID
        {
            get => id;
            set => Dirty |= id != (id = value);
        }

        public string Json
        {
            get => json;
            set => Dirty |= json != (json = value);
        }

        /// <summary>Not yet in the file.</summary>
        public bool Dirty { get; set; }

        public override string ToString() => $"[id:{id}, json:{json}, dirty:{Dirty}]";
    }
}
