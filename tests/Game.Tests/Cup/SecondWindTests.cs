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
    [InlineData(19, true, true)]
    [InlineData(20, true, false)]
    [InlineData(0, false, true)]
    public void It_counts_with_the_videos_of_the_day_and_has_to_be_watched(int videosBefore, bool isWatched, bool isOffered)
    {
        using var game = TestGame.LoggedIn();
        var videos = new CountedVideos(isWatched);
        GameServices.Instance.RewardedVideos = videos;
        game.Stage.Services.Preferences.Set("CupSecondWindChanceKey", 100);
        game.Stage.Services.Preferences.Set("LastAdsWatchedCount", videosBefore);
        game.Stage.Services.Preferences.Set("LastAdsWatchedTime", $"{DataManager.Instance.ServerTime.ToLocalTime():yyyyMMdd}");

        UIManager.inst!.Show(new CupWinLosePopup(new MatchData(), new MatchReportData(), isWin: true, closed: static () => { }));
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
