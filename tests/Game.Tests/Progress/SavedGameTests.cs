/*
 * Follows a game record from its text form through the file on disk and the cloud account, and
 * back after restarts, damage, refused writes and changes made by another device. Most tests go
 * the same way: Begin loads, GamePrefs changes values, GameDataManager saves, Restart swaps the
 * World, and a second Begin shows what survived. Another device is played either by a Restart
 * without files or by editing the text of the Account's record. Begin has to come before values
 * are set, as it replaces the current data with what it loads.
 */
using System.Diagnostics;
using System.Globalization;

namespace WildFive.Tests;

public sealed class SavedGameTests : IDisposable
{
    /// <summary>
    /// Not readonly, because Restart puts a new World in its place; Dispose then ends the latest
    /// one.
    /// </summary>
    private World _world = new();

    public SavedGameTests() => BuiltContent.Load();

    public void Dispose() => _world.Dispose();

    private static string Times(int count, int value) => string.Join(',', Enumerable.Repeat(value, count));

    // SAVES=100000 for a night
    private static int Rounds(int usual) => int.Parse(Environment.GetEnvironmentVariable("SAVES") ?? $"{usual}", CultureInfo.InvariantCulture);

    /// <summary>
    /// Works only where Init answers before it returns, since a missing answer throws here. A test
    /// in which loading has to wait calls Init itself. Without an account Services.Games stays as
    /// it is.
    /// </summary>
    private static SyncResult Begin(GameService? account = null)
    {
        if (account != null) Services.Games = account;
        SyncResult? answer = null;
        GameDataManager.Init(result => answer = result);
        return answer!.Value;
    }

    // The game ends, and begins anew with the same files, or on another device with none.
    private void Restart(bool elsewhere = false)
    {
        // ToArray reads the files now, while Folder.Data still belongs to the old World. A lazy
        // query would run only after the swap and look into the new folder.
        var files = elsewhere ? [] : Folder.Data.List(".").Select(static name => (name, Folder.Data.Read(name)!)).ToArray();
        _world.Dispose();
        _world = new();
        foreach (var (name, bytes) in files) Folder.Data.Write(name, bytes);
    }

    [Fact]
    public void A_new_record_has_every_value_in_its_order()
    {
        // Spelled out by hand, so a changed key, default or position shows up here. The lists hold
        // 40 values for d1 and d8 and 14 for e7 and e8.
        var expected = $"[a1:5,a2:0,b1:1,b2:0,b4:0,b51:10,b52:,c1:1,c2:0,c3:1,c4:1,c5:0,c6:0,c7:0,c8:0,c81:0,e18:0,e19:0,c9:0,c10:0,c11:0,e20:0,"
            + $"d1:[{Times(40, -1)}],d8:[{Times(40, 0)}],d2:,d3:1-1,d4:-1--1,"
            + $"d5:1,d6:0,d7:1,e1:0,e4:0,e5:0,e6:0,e7:[{Times(14, 1)}],e8:[{Times(14, 1)}],e9:0,e10:,e11:-1,e12:,e13:0,e131:-1,e132:-1,e22:1,e23:,"
            + $"e14:0,e15:0,e16:0,e17:0,e21:0,f1:1,f31:0,f2:,f3:,f4:0,f5:1,f6:0,f7:,f8:0,f9:0,g1:1,g2:1]";
        Assert.Equal(expected, new GameData().Serialize());
    }

    [Fact]
    public void Every_value_is_saved_under_a_key_of_its_own()
    {
        var data = new GameData();
        var values = typeof(GameData).GetProperties().Where(static property => property.PropertyType.IsSubclassOf(typeof(PropertyController)));
        // The text before the first colon is the key, and its name in Keys must be that of the
        // property. If two properties shared a key, it would lead back to one name only and the
        // other property would fail.
        Assert.All(values, value => Assert.Equal(value.Name, Keys.GetName(((PropertyController)value.GetValue(data)!).Serialize().Split(':')[0])));
    }

    [Fact]
    public void Progress_is_there_again_after_a_restart()
    {
        Begin();
        (GamePrefs.Coin, GamePrefs.PlayerLevel, GamePrefs.DailyRewardTime) = (320, 4, new DateTime(2026, 3, 1, 8, 30, 0, DateTimeKind.Local));
        GamePrefs.SetStar(2, 3, 5);
        GamePrefs.CheckpoinJson = new CheckpointData().Serialize();
        var record = GameDataManager.GameData.Serialize();
        Assert.True(GameDataManager.SaveLocal());
        Restart();
        Begin();
        // Comparing the whole text also covers the values that are not set here.
        Assert.Equal(record, GameDataManager.GameData.Serialize());
        Assert.Equal((320, 4, 5), (GamePrefs.Coin, GamePrefs.PlayerLevel, GamePrefs.GetStar(2, 3)));
    }

    [Fact]
    public void Whoever_closes_the_window_keeps_what_he_has()
    {
        Begin();
        Manager.Instance.Init();
        _world.Frame();
        GamePrefs.Coin = 87;
        // Nothing has called a save since the coins changed, so Quit itself has to bring them to
        // the file.
        _world.Quit();
        Restart();
        Begin();
        Assert.Equal(87, GamePrefs.Coin);
    }

    [Fact]
    public void What_the_disk_refused_is_saved_the_next_time()
    {
        Begin();
        GamePrefs.Coin = 87;
        // A folder under the name of the ".new" file stands in the way of writing it, which makes
        // the save fail without touching the file of the last one.
        var obstacle = Directory.CreateDirectory(Folder.Data.PathOf(GameDataManager.FileName + ".new"));
        Assert.False(GameDataManager.SaveLocal());
        obstacle.Delete();
        // No value has changed since the failure, so a failed save must not count the data as
        // saved, or this one would have nothing to write.
        Assert.True(GameDataManager.SaveLocal());
        Restart();
        Begin();
        Assert.Equal(87, GamePrefs.Coin);
    }

    [Fact]
    public void Whoever_comes_back_hears_before_he_plays_that_the_disk_refuses_his_progress()
    {
        Begin();
        Manager.Instance.Init();
        _world.Frame();
        GamePrefs.FirstTime = false;
        _world.Quit();
        Restart();
        // Placed after Restart, because the new World has another folder. The popup must then come
        // while the first scene is still the current one.
        Directory.CreateDirectory(Folder.Data.PathOf(GameDataManager.FileName + ".new"));
        AllScenes.Define();
        Scenes.Load(AllScenes.First);
        _world.RunUntil(static () => PopupBehaviour.PopupCount > 0, 15);
        Assert.Equal(AllScenes.First, Scenes.Current);
    }

    [Fact]
    public void A_damaged_file_costs_no_more_than_the_last_save()
    {
        var dice = new Dice(7);
        for (var round = 0; round < Rounds(200); round++)
        {
            Begin();
            // Two saves, so that there is an earlier one to fall back on: the file holds 200, and
            // once it is damaged 100 has to come back.
            foreach (var coins in new[] { 100, 200 })
            {
                GamePrefs.Coin = coins;
                GameDataManager.SaveLocal();
            }
            var file = Folder.Data.Read(GameDataManager.FileName)!;
            var at = dice.Whole(0, file.Length);
            // Even rounds cut the file short, at times to nothing. Odd rounds change one byte, and
            // as the XOR value is never 0 the byte really differs.
            if (round % 2 == 0) Array.Resize(ref file, at);
            else file[at] ^= (byte)dice.Whole(1, 256);
            // Written past Folder.Data, so that only this file is damaged and the earlier save
            // stays as it was.
            File.WriteAllBytes(Folder.Data.PathOf(GameDataManager.FileName), file);
            Restart();
            Begin();
            Assert.Equal(100, GamePrefs.Coin);
            // Begins the next round without files, so that no save from this round can help it.
            Restart(elsewhere: true);
        }
    }

    [Fact]
    public void A_game_that_is_killed_while_it_saves_loses_nothing_it_had_saved()
    {
        var dice = new Dice(7);
        var folder = Path.GetDirectoryName(Folder.Data.PathOf(GameDataManager.FileName))!;
        for (var round = 0; round < Math.Min(1000, Rounds(5)); round++)
        {
            using var saver = Process.Start(new ProcessStartInfo("dotnet", [typeof(Saver).Assembly.Location, folder]) { RedirectStandardOutput = true })!;
            // Waits for the first number, so at least one save is done before the kill. ReadLine
            // drops the line break, and it is put back for the split below.
            var said = saver.StandardOutput.ReadLine() + "\n";
            Thread.Sleep(dice.Whole(0, 20));
            saver.Kill();
            said += saver.StandardOutput.ReadToEnd();
            // The kill may cut the last line, so only text before the last line break counts:
            // "1\n2\n3" gives 2.
            var saved = int.Parse(said[..said.LastIndexOf('\n')].Split('\n')[^1], CultureInfo.InvariantCulture);
            Begin();
            // One more is allowed, because the kill can fall between a finished save and the line
            // that reports it.
            Assert.InRange(GamePrefs.Coin, saved, saved + 1);
        }
    }

    [Fact]
    public void Records_that_are_cut_mixed_and_edited_never_keep_the_game_from_beginning()
    {
        var dice = new Dice(7);
        Begin();
        (GamePrefs.Coin, GamePrefs.OfferTime, GamePrefs.CheckpoinJson) = (320, Device.Now, new CheckpointData().Serialize());
        GamePrefs.MissionSelectedIndices = "[4,7]";
        var (full, signs) = (GameDataManager.GameData.Serialize(), "[]:,- 0129a.");
        for (var round = 0; round < Rounds(200); round++)
        {
            // Joins a beginning and an end cut at unrelated places, so a part is missing or stands
            // there twice. The second cut lies before the end of the text, so at least one
            // character is left for the inserts.
            var record = full[..dice.Whole(0, full.Length)] + full[dice.Whole(0, full.Length)..];
            for (var edits = dice.Whole(0, 20); edits > 0; edits--)
                record = record.Insert(dice.Whole(0, record.Length), $"{signs[dice.Whole(0, signs.Length)]}");
            Restart(elsewhere: true);
            BuiltContent.Load();
            // SavedRecords.Write makes a whole file around the broken record, so it is the reading
            // of the record that is tested, not the detection of a damaged file.
            Folder.Data.Write(GameDataManager.FileName, SavedRecords.Write([new(null, record)]));
            Begin();
            Manager.Instance.Init();
            // The record is given as the message, so a failure shows the text that caused it.
            Assert.True(GameDataManager.SaveLocal(), record);
        }
    }

    [Theory]
    [InlineData(0.5f, 87)]
    [InlineData(2, 0)] // plays on without it
    public void A_record_that_somebody_holds_is_waited_for_and_never_written_over(float seconds, int coins)
    {
        Begin();
        GamePrefs.Coin = 87;
        GameDataManager.SaveLocal();
        Restart();
        // FileShare.None keeps the game from opening the file until scanner is disposed.
        var scanner = File.Open(Folder.Data.PathOf(GameDataManager.FileName), FileMode.Open, FileAccess.Read, FileShare.None);
        SyncResult? answer = null;
        // Init is called directly, as its answer comes only while the world runs.
        GameDataManager.Init(result => answer = result);
        _world.Run(seconds);
        scanner.Dispose();
        _world.Run(0.1f);
        // After half a second the file is free in time and the 87 are loaded. After two seconds
        // the game has given up waiting and has begun with 0, and the answer is None both times.
        Assert.Equal((SyncResult.None, coins), (answer, GamePrefs.Coin));

        GamePrefs.Coin += 12;
        GameDataManager.SaveLocal();
        Restart();
        Begin();
        // With the record loaded, 87 + 12 gives 99. Without it the 12 must not have replaced the
        // file, so the old 87 are back.
        Assert.Equal(coins == 87 ? 99 : 87, GamePrefs.Coin);
    }

    [Fact]
    public void A_date_that_was_saved_while_the_clock_was_wrong_counts_as_now()
    {
        Begin();
        var today = Device.Now;
        GamePrefs.DailyRewardTime = today.AddYears(10);
        Assert.Equal(today, GamePrefs.DailyRewardTime);
        Device.Now = today.AddDays(1);
        // A day later it is still the earlier day. The date was set right once and does not move
        // along with the clock.
        Assert.Equal(today, GamePrefs.DailyRewardTime);
    }

    /// <summary>
    /// Three kinds of nonsense: values of the wrong form in a list that never closes, signs without
    /// any key, and numbers far out of range beside a key that a new record lacks.
    /// </summary>
    [Theory]
    [InlineData("[a1:5,b2:abc,c1:99,d1:[7,],d3:9-0")]
    [InlineData("]][[,,::")]
    [InlineData("[a1:-2000000000.-2000000000,e52:]")]
    public void Whatever_stands_in_a_record_the_game_begins(string record)
    {
        Folder.Data.Write(GameDataManager.FileName, SavedRecords.Write([new(null, record)]));
        Begin();
        GamePrefs.Init();
        StageDataManager.Init();
        Assert.Equal(0, GamePrefs.Coin);
        Assert.InRange(GamePrefs.CurrentZone, 1, 5);
    }

    [Fact]
    public void Two_devices_lose_no_hero_and_no_star()
    {
        var account = new Account();
        Begin(account);
        (GamePrefs.CharacterTypeFlags, GamePrefs.Coin) = ((PlayerTypeFlag)2, 500);
        GamePrefs.SetStar(1, 1, 3);
        GameDataManager.Save(null);

        Restart(elsewhere: true);
        Assert.Equal(SyncResult.None, Begin(account));
        Assert.Equal(500, GamePrefs.Coin);
        (GamePrefs.CharacterTypeFlags, GamePrefs.Coin) = ((PlayerTypeFlag)4, 50);
        GamePrefs.SetStar(1, 1, 4);
        var cloud = account.Record;
        // Makes the cloud newer than what this device last loaded, so that Load has to merge.
        account.Record = cloud.Replace("a2:", "a2:9"); // the first device was here again
        SyncResult? answer = null;
        GameDataManager.Load(result => answer = result);
        Assert.Equal(SyncResult.DataChanged, answer);
        // Heroes and stars are joined bit by bit: 2 and 4 give 6, 3 and 4 give 7. Coins are not
        // added up; the cloud's 500 stand against the 50 here.
        Assert.Equal(((PlayerTypeFlag)6, 7, 500), (GamePrefs.CharacterTypeFlags, GamePrefs.GetStar(1, 1), GamePrefs.Coin));
    }

    [Fact]
    public void Stars_won_elsewhere_outlast_the_next_stage_here()
    {
        var account = new Account();
        Begin(account);
        // Runs before the record changes, so the stage data already knows the first stage with 0
        // stars. UnlockStage must not write that old value over the 3 that Load brought.
        StageDataManager.Init();
        GameDataManager.Save(null);
        account.Record = account.Record.Replace("a2:", "a2:9").Replace("d1:[0,", "d1:[3,");
        GameDataManager.Load(static _ => { });
        StageDataManager.UnlockStage(1, 1);
        Assert.Equal(3, GamePrefs.GetStar(1, 1));
    }

    [Fact]
    public void A_mission_goes_on_from_what_was_done_elsewhere()
    {
        var account = new Account();
        Begin(account);
        GamePrefs.MissionJson = $"[id:3,a:{(int)MissionAction.Misc},b:{(int)MiscTarget.HitCheckpoint},c:20,d:2,e:0]";
        Manager.Instance.Init();
        GameDataManager.Save(null);
        account.Record = account.Record.Replace("a2:", "a2:9").Replace("c:20,d:2,", "c:20,d:7,");
        GameDataManager.Load(static _ => { });
        MissionManager.OnHitCheckpoint();
        // One checkpoint on top of the 7 from the cloud gives 8. A manager that went on from the 2
        // it began with would give 3.
        Assert.Contains("d:8,", GamePrefs.MissionJson);
    }

    [Fact]
    public void Spent_coins_stay_spent_after_a_restart()
    {
        var account = new Account();
        Begin(account);
        GamePrefs.Coin = 500;
        GameDataManager.Save(null);
        GamePrefs.Coin = 20;
        // Saved on this device only, so the cloud still holds 500 when the game begins again. The
        // local 20 have to win and be uploaded by Begin.
        GameDataManager.SaveLocal();
        Restart();
        Begin(account);
        Assert.Equal(20, GamePrefs.Coin);
        Assert.Contains("b2:20,", account.Record, StringComparison.Ordinal);
    }

    [Fact]
    public void An_upload_that_failed_costs_no_progress()
    {
        var account = new Account { Refuses = true };
        Begin(account);
        GamePrefs.Gem = 12;
        GameDataManager.SaveLocal();
        account.Refuses = false;
        Restart();
        Begin(account);
        Assert.Equal(12, GamePrefs.Gem);
        // The first upload was refused and no save is called after the restart, so the record can
        // have reached the account only through Begin.
        Assert.Contains("id:anna", account.Record, StringComparison.Ordinal);
    }

    [Fact]
    public void After_an_upload_that_failed_another_device_keeps_its_hero_and_spent_coins_stay_spent()
    {
        var account = new Account();
        Begin(account);
        GamePrefs.Coin = 500;
        GameDataManager.Save(null);
        account.Refuses = true;
        GamePrefs.Coin = 20;
        GameDataManager.Save(null);
        account.Refuses = false;
        // The cloud still has the version this device uploaded, so its 500 are old and must not
        // bring back the spent coins.
        GameDataManager.Load(static _ => { });
        Assert.Equal(20, GamePrefs.Coin);

        account.Refuses = true;
        GamePrefs.Gem = 3;
        GameDataManager.Save(null);
        account.Refuses = false;
        var version = KeyValueList.Deserialize(account.Record).GetInt(Keys.DataVersion, 0);
        // Exactly one higher, unlike the 9 put in front elsewhere. A local count that went on over
        // the failed upload would already have reached this number, and the hero must come through
        // even then.
        account.Record = account.Record.Replace($"a2:{version},", $"a2:{version + 1},").Replace("e20:0", "e20:4"); // the other device bought one
        GameDataManager.Load(static _ => { });
        Assert.Equal((PlayerTypeFlag)4, GamePrefs.CharacterTypeFlags);
    }

    [Fact]
    public void Two_devices_that_begin_an_account_at_once_lose_nothing()
    {
        var account = new Account { Refuses = true };
        Begin(account);
        GamePrefs.Gem = 12;
        GameDataManager.SaveLocal();
        account.Refuses = false;
        // This device has never reached the cloud, so it meets a record it has not seen, with
        // version 0. Both sides must survive: the 12 gems from here and hero 4 from there.
        account.Record = "[id:anna,a1:5,a2:0,b4:3,e20:4]"; // the other one came through
        Restart();
        Begin(account);
        Assert.Equal((12, (PlayerTypeFlag)4), (GamePrefs.Gem, GamePrefs.CharacterTypeFlags));
    }

    [Fact]
    public void Who_returns_while_the_game_still_starts_finds_it_starting()
    {
        Services.Games = new Account();
        // Comes before Init on purpose. It must neither fail nor spoil the start that follows.
        GameDataManager.OnApplicationResume();
        Assert.Equal(SyncResult.None, Begin());
    }

    [Fact]
    public void Another_account_has_its_own_progress()
    {
        Begin(new Account());
        GamePrefs.Coin = 77;
        Services.Games = new Account("bert");
        SyncResult? answer = null;
        GameDataManager.Load(result => answer = result);
        Assert.Equal((SyncResult.AccountChanged, 0), (answer!.Value, GamePrefs.Coin));
        // A new Account with an empty cloud, so the 77 can only come from what this device put
        // away when the account changed to bert.
        Services.Games = new Account();
        GameDataManager.Load(result => answer = result);
        Assert.Equal((SyncResult.AccountChanged, 77), (answer!.Value, GamePrefs.Coin));
    }

    [Fact]
    public void A_newer_game_has_written_the_cloud_and_it_stays_untouched()
    {
        // a1 is 6 where this game writes 5. The 900 coins are not taken over, and the record must
        // stay the same to the letter.
        const string record = "[a1:6,a2:3,id:anna,b2:900]";
        var account = new Account { Record = record };
        Assert.Equal(SyncResult.UnknownVersion, Begin(account));
        Assert.Equal((0, record), (GamePrefs.Coin, account.Record));
    }
}
