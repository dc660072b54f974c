/*
 * Plays through rewarded videos in a logged-in game: what a watched one pays, how the wait for the
 * next is shown, what a failed one leaves behind and where keys go meanwhile. The constructor puts
 * QuickVideos in place of the real player, which answers within the call that shows it; the test
 * about keys swaps in LocalRewardedVideos instead. The tests go through UserManager,
 * VideoAdsManager and GameServices, which are shared instances, so the game has to be set up
 * before they are used.
 */
using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Players.Market;
using Quendrix.Game.Rewards;
using Quendrix.Game.Services;
using Quendrix.Game.Shops;
using Quendrix.Game.Squad;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Tests.Videos;

public sealed class VideoAdsTests : IDisposable
{
    private readonly TestGame game = TestGame.LoggedIn();
    private readonly QuickVideos videos = new();

    /// <summary>
    /// Field initializers run before this body, so the game is already logged in when its video
    /// service is replaced.
    /// </summary>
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
        // The cast cuts off the fraction, so 14.5 hours are looked for as 14. TotalHours also
        // counts whole days, which Hours would drop.
        var hours = (int)VideoAdsManager.TimeToNext.TotalHours;
        Assert.True(game.Shows(Localize("next_video", Localize("duration_hours", hours))));
        // The video was watched for health packs, yet another placement is closed too: the wait is
        // common to both.
        Assert.False(Videos.IsPlacementAvailable("TrainingBoost"));
        game.Picture("videos-none-left");

        // One hour more makes up for the fraction cut off above: with 14.5 hours left, 14 + 1 = 15
        // is past the end.
        game.Clock.Advance(TimeSpan.FromHours(hours + 1));
        // By itself: no answer of the server has come yet.
        game.Frames(1);
        Assert.True(game.Shows(Localize("get_free_button")));
        Assert.True(Videos.IsPlacementAvailable("TrainingBoost"));
    }

    /// <summary>That is the longest that they say.</summary>
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    [InlineData("TH", 1024, 768)]
    public void Wherever_one_waits_for_a_video_there_is_room_to_say_so(string language, int width, int height)
    {
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        var (now, club) = (DataManager.Instance.ServerTime, UserManager.Instance.ClubData!);
        // The server's records and the client's own objects get the same wait, counted from the
        // same moment, so that the two sides agree.
        game.OnServer(work => Wait(work.Get<Server.Account.ManagerAccount>(User.ID).User, work.Get<ClubData>(club.ID)));
        Wait(User, club);
        // Functions, so that a popup is made only when its turn comes; the last one looks up its
        // PreparationGroup at that moment.
        foreach (var (name, popup) in new (string, Func<BasePopup>)[]
        {
            ("shop", static () => new ItemPackPopup()), ("market", static () => new RefreshTransferPlayerPopup()),
            ("day", static () => new DailyRewardPopup(DataManager.Instance.DailyRewardData)),
            ("preparation", () => new PreparationPopup(game.Find<PreparationGroup>())),
        })
        {
            UIManager.inst!.Show(popup());
            Look(name);
            // A popup left open could lend its waiting button to the next look.
            UIManager.inst.DespawnAllPopup();
        }
        foreach (var page in new[] { Page.Cup, Page.Friends, Page.Ground })
        {
            IPageMenu.Current!.OpenPage(page);
            game.WaitForAnswers();
            // On the ground the button is looked for only after the parking lot is pressed, whose
            // upgrade Wait has set to run for 20 hours.
            if (page == Page.Ground)
            {
                game.WaitFor(Localize("ParkingLot"));
                game.Press(Localize("ParkingLot"));
            }
            Look(page);
        }

        void Wait(UserData user, ClubData club)
        {
            user.NextVideo = now.AddHours(14.5);
            (club.CurrentFacilityUpgrade, club.FacilityUpgradeDoneDate) = (FacilityType.ParkingLot, now.AddHours(20));
            // Makes the first cup reward count as reached; without a list, or with an empty one,
            // nothing is changed.
            if (club.DailyCupRewardData is [var next, ..]) next.CurrentWin = next.WinsNeeded;
        }

        void Look(string name)
        {
            game.Pass(1.5f);
            game.Picture($"video-wait-{name}-{language}-{width}");
            // Proves that a waiting button is really on the screen, without which the check for
            // cut texts would say little.
            Assert.Contains(game.Stage.Nodes(includeHidden: false).OfType<VideoButton>(), static button => !button.Interactable);
            Assert.Empty(game.CutTexts);
        }
    }

    [Fact]
    public void A_video_that_fails_earns_nothing_and_gives_the_sound_back()
    {
        // This is the instance that the constructor installed, so the game sees the change at
        // once.
        videos.IsWatched = false;
        var (packs, missed) = (User.healthPacks, false);
        Videos.ShowVideoAds(VideoAdsManager.PLACEMENT_IAPPOPUP_HEALTHPACK, () => Assert.Fail("It was paid."), () => missed = true);
        game.Pass(1);
        Assert.True(game.Shows("it brought nothing"));
        Assert.Equal((true, packs), (missed, User.healthPacks));
        // The sound has to be muted when the video starts and back on after it has closed.
        Assert.Equal((true, false), (videos.WasSilent, SoundManager.Instance.MasterMuted));
    }

    [Fact]
    public void Keys_reach_the_game_only_after_the_video()
    {
        // A video that takes time is needed here, since QuickVideos would be over before another
        // key could come.
        GameServices.Instance.RewardedVideos = new LocalRewardedVideos();
        var packs = User.healthPacks;
        UIManager.inst!.Show(new ItemPackPopup());
        game.Press(Localize("health_packs"));
        game.Stage.Keyboard.FocusByKeys(game.Find<TextButton>(Localize("get_free_button")));
        game.Key(Key.Enter);
        game.Pass(0.3f);
        // If these got through, Enter could press the focused button again and Escape could close
        // the popup. The end of the test rules out both: the popup still shows, and there are 3
        // packs more, not 6.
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

        /// <summary>
        /// Never refuses, so a placement that is unavailable in a test is so by the game's own
        /// rules.
        /// </summary>
        public bool IsAvailable(string placement) => true;

        public void Show(string placement, Action<bool> closed)
        {
            // Must be read before the callback, which may already give the sound back.
            WasSilent = SoundManager.Instance.MasterMuted;
            closed(IsWatched);
        }
    }
}
