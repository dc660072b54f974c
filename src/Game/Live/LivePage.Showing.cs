using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Reports;
using Quendrix.Game.Reports.Highlights;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Reports.Scorecard;
using Quendrix.Game.Squad.Formations;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Live;

/// <summary>What stands on the page at each moment.</summary>
partial class LivePage
{
    private const int StadiumTab = 3;

    private ConfirmPopup? skipQuestion;

    private void ShowLoading()
    {
        (scene.Active, loading.Active, contents.Active, formationButton.Active, skipButton.Active) = (false, true, false, false, false);
        LiveBoxOFF();
    }

    private void ShowMatch(MatchToWatch given)
    {
        (scene.Active, loading.Active, contents.Active, formationButton.Active) = (true, false, true, true);
        (skipButton.Active, skipButton.Interactable) = (given.CanBeSkipped || given.CanBeLeft, true);
        skipButton.Text = Localize(given.CanBeLeft ? "leave_match" : "skip");
        contents.DestroyChildren();
        statistics = contents.Add(new LiveStatisticsContent(given.Match) { Place = Place.Fill });
        scorecard = contents.Add(new ScorecardContentUI { Place = Place.Fill });
        highlightsContent = contents.Add(new MatchHighlightsContent(given.Match) { Place = Place.Fill });
        stadium = contents.Add(new MatchStadium(given.Match.HomeTeam.Club, given.Match.matchReward) { Place = Place.Fill });
        tabs.SetOpen(StadiumTab, given.IsLive && given.Match is { IsUserHomeTeam: true, matchData.LeagueType: CompetitiveType.League });
        ShowToss(given.Report);
    }

    private void ShowScore()
    {
        var score = walk.GetScore();
        board.Show(score);
        bar.Inning = score.Inning;
        field.HostsBat = score.HostsBat;
        if (score.Target is not null) ShowRunsToWin(score);
        var match = walk.LiveMatchData.matchData;
        var competition = Localize(match.LeagueType.ToString());
        // Only a season has days.
        if (match.SeasonDay > 0) competition = Localize("competition_day", competition, match.SeasonDay);
        line.Text = $"{competition} · {Localize($"inning_{score.Inning}")}";
        ShowTab();
    }

    /// <summary>Only what is seen is brought up to date.</summary>
    private void ShowTab()
    {
        if (!contents.Active) return;
        (statistics.Active, scorecard.Active) = (tabs.Chosen == 0, tabs.Chosen == 1);
        (highlightsContent.Active, stadium.Active) = (tabs.Chosen == 2, tabs.Chosen == StadiumTab);
        line.Title = Localize(tabNames[tabs.Chosen]);
        if (statistics.Active) statistics.Refresh(walk.IsEnd);
        if (scorecard.Active) scorecard.Show(walk.LiveMatchData, walk.GetScore().Inning, walk.CurrentBowler);
        if (highlightsContent.Active) highlightsContent.Show(highlights, followsNewest: true);
    }

    private void ShowToss(MatchReportData report)
    {
        var toss = TossResult.Of(report);
        bar.SetBoardCast(Localize(toss.Bats ? "toss_bat" : "toss_bowl", ShortName.Of(toss.Winner.Name, toss.Loser.Name)));
    }

    private void ShowBreak()
    {
        var score = walk.GetScore();
        bar.SetBoardCast(Localize("innings_break", ShortName.Of(score.Bowling.Club.Name, score.Batting.Club.Name), score.Batting.Runs + 1));
    }

    private void ShowRunsToWin(LiveMatchScore score)
    {
        var (runs, balls) = (score.Target!.Value - score.Batting.Runs, 120 - score.Batting.BallsBowled);
        var key = balls == 1 ? "runs_to_win_last_ball" : runs == 1 ? "run_to_win" : "runs_to_win";
        bar.SetBoardCast(walk.IsEnd ? match!.Report.WonByText() : Localize(key, ShortName.Of(score.Batting.Club.Name, score.Bowling.Club.Name), runs, balls));
    }

    /// <summary>The light comes up with each ball.</summary>
    private void LiveBoxON() => liveLight.Animate(
        1, progress => liveLight.Fill = LightOn.WithAlpha((byte)(255 * progress)), EaseType.linear, property: nameof(liveLight));

    private void LiveBoxOFF() => liveLight.Animate(0, _ => liveLight.Fill = Surface.Glass, property: nameof(liveLight));

    private void ShowFormations()
    {
        var (home, away) = (match!.Match.HomeTeam, match.Match.AwayTeam);
        var (homeColor, awayColor) = TeamColors.Choose(home.Club, away.Club);
        UIManager.inst!.Show(new FormationPopup(home.Squad, away.Squad, (uint)homeColor.ToArgb(), (uint)awayColor.ToArgb()));
    }

    /// <summary>They are about a match that is over, or isn't on the screen any more.</summary>
    private void HidePopups()
    {
        UIManager.inst?.GetPopup<FormationPopup>()?.Dismiss();
        skipQuestion.OrNull()?.Dismiss();
    }

    private void OnSkipButtonClicked()
    {
        if (match!.CanBeLeft)
        {
            StopRoutines();
            End(match);
            return;
        }
        skipQuestion = UIManager.inst!.Show(new ConfirmPopup(Localize("skip_live_match_title"), Localize("skip_live_match_message"), answer =>
        {
            isSkipped = answer == ConfirmPopup.Result.Confirm;
            skipButton.Interactable = !isSkipped;
        }, (Localize("skip_live_match_cancel"), Localize("skip_live_match_ok"))));
    }
}
