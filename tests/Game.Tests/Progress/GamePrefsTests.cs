/*
 * Checks the rules that GamePrefs adds to plain stored values: limits, messages, ownership,
 * removal and the hint for an upgrade. Each test sets values through GamePrefs or a loaded record
 * and reads them back the same way, in a World of its own.
 */
namespace WildFive.Tests;

public sealed class GamePrefsTests : IDisposable
{
    private readonly World _world = new();

    public GamePrefsTests() => BuiltContent.Load();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(130, 130, 0, true)]
    [InlineData(70, 70, 30, true)]
    [InlineData(-5, 0, 100, true)]
    [InlineData(100, 100, 0, false)]
    public void Coins_are_never_owed_and_everybody_hears_of_a_change(int set, int kept, int spent, bool told)
    {
        // Set before the listener is added, so only the second change can be heard. Setting -5
        // keeps 0 and counts 100 as spent, not 105, while setting 100 again is no change and
        // leaves heard null.
        GamePrefs.Coin = 100;
        int? heard = null;
        Messenger.AddListener<int>(EventID.CoinChanged, coins => heard = coins);
        GamePrefs.Coin = set;
        Assert.Equal((kept, spent, told ? kept : null), (GamePrefs.Coin, UserTracker.UsedCoin, heard));
    }

    [Fact]
    public void A_hat_bought_on_another_device_is_not_sold_again()
    {
        var account = new Account();
        Services.Games = account;
        GameDataManager.Init(static _ => { });
        GamePrefs.Init();
        GameDataManager.Save(null);
        var hats = string.Join(',', Enumerable.Repeat(1, Configs.NumCostume));
        // The 9 before the version number makes the cloud's record the newer one, as 1 becomes 91.
        // The cut at 5 drops "1,1,1", so only the third value turns into 2. Hat 0 counts as owned
        // with a 1, hat 3 does not.
        account.Record = account.Record.Replace("a2:", "a2:9").Replace($"e7:[{hats}]", $"e7:[1,1,2{hats[5..]}]");
        GameDataManager.Load(static _ => { });
        Assert.Equal((true, true, false), (GamePrefs.IsHatOwned(0), GamePrefs.IsHatOwned(2), GamePrefs.IsHatOwned(3)));
    }

    [Fact]
    public void A_time_that_is_taken_away_is_gone()
    {
        var time = new DateTime(2026, 3, 1, 8, 30, 0, DateTimeKind.Local);
        GamePrefs.SetDateTime("Party", time);
        Assert.Equal(time, GamePrefs.GetDateTime("Party"));
        GamePrefs.SetDateTime("Party", null);
        Assert.Null(GamePrefs.GetDateTime("Party"));
    }

    [Theory]
    [InlineData(10, 99999, false, true)]
    [InlineData(10, 0, false, false)]
    [InlineData(1, 99999, false, false)]
    [InlineData(10, 99999, true, false)]
    public void The_shop_tells_once_of_a_skill_that_the_player_may_and_can_improve(int level, int money, bool wasTold, bool tells)
    {
        (GamePrefs.PlayerLevel, GamePrefs.Coin, GamePrefs.Gem) = (level, money, money);
        // One step below the highest level, so an upgrade is left to buy and only level, money and
        // the earlier hint decide.
        GamePrefs.SpecialSkillLevel = SkillType.SpecialSkill.GetMaxLevel() - 1;
        SkillType.SpecialSkill.SetNotifyState(wasTold);
        // UpgradeableNotified is also true when there is nothing to tell, hence the negation.
        Assert.Equal(tells, !SkillType.SpecialSkill.UpgradeableNotified());
    }
}
