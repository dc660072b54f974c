using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Videos;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Videos;

public sealed class VideoAdsTests : IDisposable
{
    private readonly TestGame game = TestGame.LoggedIn();
    private readonly QuickVideos videos = new();

    public VideoAdsTests() => GameServices.Instance.RewardedVideos = videos;

    private static UserData User => UserManager.Instance.UserData!;

    private static VideoAdsManager Videos => VideoAdsManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Packs_are_paid_until_the_day_has_seen_enough_videos()
    {
        var (packs, paid) = (User.healthPacks, 0);
        Videos.ShowVideoAds("TrainingBoost", () => paid++);
        for (var i = 0; i < 25; i++)
        {
            var before = paid;
            Videos.ShowVideoAds(VideoAdsManager.PLACEMENT_IAPPOPUP_HEALTHPACK, () => paid++);
            game.WaitUntil(() => paid > before || !Videos.IsPlacementAvailable(VideoAdsManager.PLACEMENT_IAPPOPUP_HEALTHPACK));
            game.Pass(0.2f);
        }
        game.WaitUntil(() => User.healthPacks >= packs + 60);
        Assert.Equal((1 + 20, packs + 60), (paid, User.healthPacks));
        Assert.False(Videos.IsPlacementAvailable("TrainingBoost"));

        game.Clock.Advance(TimeSpan.FromDays(1));
        Assert.True(Videos.IsPlacementAvailable("TrainingBoost"));
    }

    [Fact]
    public void A_video_that_fails_earns_nothing_and_gives_the_sound_back()
    {
        videos.IsWatched = false;
        var (packs, missed) = (User.healthPacks, false);
        Videos.ShowVideoAds(VideoAdsManager.PLACEMENT_IAPPOPUP_HEALTHPACK, () => Assert.Fail("It was paid."), () => missed = true);
        game.Pass(1);
        Assert.Equal((true, packs), (missed, User.healthPacks));
        Assert.Equal((true, false), (videos.WasSilent, SoundManager.Instance.MasterMuted));
    }

    private sealed class QuickVideos : IRewardedVideos
    {
        public bool IsWatched { get; set; } = true;

        public bool WasSilent { get; private set; }

        public bool IsAvailable(string placement) => true;

        public void Show(string placement, Action<bool> closed)
        {
            WasSilent = SoundManager.Instance.MasterMuted;
            closed(IsWatched);
        }
    }
}
