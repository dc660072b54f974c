using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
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
    public void Buttons_say_when_the_next_video_comes()
    {
        var packs = User.healthPacks;
        UIManager.inst!.Show(new ItemPackPopup());
        game.Press(Localize("health_packs"));
        game.Press(Localize("get_free_button"));
        game.WaitUntil(() => User.healthPacks == packs + 3);
        game.Pass(2);
        var hours = (int)VideoAdsManager.TimeToNext.TotalHours;
        Assert.True(game.Shows(Localize("next_video", Localize("duration_hours", hours))));
        Assert.False(Videos.IsPlacementAvailable("TrainingBoost"));
        game.Picture("videos-none-left");

        game.Clock.Advance(TimeSpan.FromHours(hours + 1));
        game.WaitFor(Localize("get_free_button"));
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

    [Fact]
    public void Keys_reach_the_game_only_after_the_video()
    {
        GameServices.Instance.RewardedVideos = new LocalRewardedVideos();
        var packs = User.healthPacks;
        UIManager.inst!.Show(new ItemPackPopup());
        game.Press(Localize("health_packs"));
        game.Stage.Keyboard.FocusByKeys(game.Find<TextButton>(Localize("get_free_button")));
        game.Key(Key.Enter);
        game.Pass(0.3f);
        game.Key(Key.Enter);
        game.Key(Key.Escape);
        game.WaitUntil(() => User.healthPacks == packs + 3);
        game.Pass(3);
        Assert.True(game.Shows<ItemPackPopup>());
        Assert.Equal(packs + 3, User.healthPacks);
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
