using Quendrix.Game.Core;
using Quendrix.Game.Cup.Play;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Tests.Cup;

/// <summary>A video after a cup match, which brings back what the match has taken from the players.</summary>
public sealed class SecondWindTests
{
    [Theory]
    [InlineData(19, -1, 20, true, true)]
    [InlineData(20, 0, 0, true, false)]
    [InlineData(0, 5, 0, true, false)]
    [InlineData(0, 0, 40, true, false)]
    [InlineData(0, 0, 0, false, true)]
    public void It_is_offered_while_the_server_takes_it_and_has_to_be_watched(int videosBefore, int hoursToNextVideo, int minutesAgo, bool isWatched,
        bool isOffered)
    {
        using var game = TestGame.LoggedIn();
        var videos = new CountedVideos(isWatched);
        GameServices.Instance.RewardedVideos = videos;
        var (preferences, now) = (game.Stage.Services.Preferences, DataManager.Instance.ServerTime);
        preferences.Set("CupSecondWindChanceKey", 100);
        preferences.Set("LastAdsWatchedCount", videosBefore);
        preferences.Set("LastAdsWatchedTime", $"{now.ToLocalTime():yyyyMMdd}");
        UserManager.Instance.UserData!.NextVideo = now.AddHours(hoursToNextVideo);

        var match = new MatchData { Time = now.AddMinutes(-minutesAgo) };
        UIManager.inst!.Show(new CupWinLosePopup(match, new MatchReportData(), isWin: true, closed: static () => { }));
        game.Pass(1);
        Assert.Equal(isOffered, game.Shows(Localize("cupwinlosepopup_button_watchads")));
        if (!isOffered) return;
        game.Press(Localize("cupwinlosepopup_button_watchads"));
        game.WaitForAnswers();
        game.Pass(1);
        Assert.Equal((1, isWatched), (videos.Shown, !game.Shows<CupWinLosePopup>()));
    }

    private sealed class CountedVideos(bool isWatched) : IRewardedVideos
    {
        public int Shown { get; private set; }

        public bool IsAvailable(string placement) => true;

        public void Show(string placement, Action<bool> closed)
        {
            Shown++;
            closed(isWatched);
        }
    }
}
