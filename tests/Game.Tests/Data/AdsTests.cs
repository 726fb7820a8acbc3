/*
 * Checks the pause between interstitials and the outcome of a rewarded video. The constructor
 * loads the content, then starts the game data and the Manager, and runs one frame before a test
 * begins.
 */
namespace WildFive.Tests;

public sealed class AdsTests : IDisposable
{
    private readonly World _world = new();

    public AdsTests()
    {
        BuiltContent.Load();
        GameDataManager.Init(static _ => { });
        Manager.Instance.Init();
        _world.Frame();
    }

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(1, 1200)]
    [InlineData(2, 900)]
    [InlineData(4, 300)]
    [InlineData(5, 60)]
    [InlineData(8, 60)]
    public void The_more_stages_are_open_the_sooner_comes_an_interstitial(int stages, float seconds)
    {
        // Stage 1 counts as open from the start: with 1 the loop does nothing and the pause is
        // 1200 seconds. 5 and 8 stages both give 60.
        for (var stage = 2; stage <= stages; stage++) StageDataManager.UnlockStage(1, stage);
        AdsManager.ResumeCoolDown();
        Assert.Equal(seconds, AdsManager.MaxCoolDown);
        _world.Run(3);
        // The current value counts upwards, so it reads 3 after three seconds.
        Assert.Equal(3, AdsManager.CurrentCoolDown, 0.1f);
    }

    [Theory]
    [InlineData(false, VideoAdsResult.Rewarded)]
    [InlineData(true, VideoAdsResult.Canceled)]
    public void A_video_pays_only_when_it_is_seen_to_the_end(bool closes, VideoAdsResult expected)
    {
        VideoAdsResult? result = null;
        AdsManager.ShowRewardedVideo(answer => result = answer, lazyCheck: true);
        _world.Run(1);
        Assert.True(AdsManager.IsShowingAds);
        // The key is pressed after one second, while the video still runs; left alone, it ends
        // within the next five.
        if (closes) _world.Hold(KeyCode.Space, 0.1f);
        _world.Run(5);
        Assert.Equal(expected, result);
        Assert.False(AdsManager.IsShowingAds);
    }
}
