using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Reports.Highlights;
using Quendrix.Game.Reports.Scorecard;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>Why a match ended as it did: the report of one that is over, in six tabs.</summary>
public sealed class MatchReportNewPopup : BasePopup, ITellsOfSuccess
{
    private readonly Action? closed;

    /// <param name="reward">What the match brought the club; null when it brought nothing.</param>
    /// <param name="closed">Runs when the popup closes.</param>
    public MatchReportNewPopup(MatchData match, MatchReportData report, MatchReward? reward, Action? closed = null)
    {
        this.closed = closed;
        var club = UserManager.Instance.ClubData!;
        var (isPlayed, side) = (match.IsOf(club.ID), report.GetSideOf(club));
        report.UserClubID = side ?? report.WinningTeam?.Club.ID ?? report.homeTeam.Club.ID;
        if (isPlayed && report.TryGetIsUserWon(out var isWon) && isWon)
            Success = match.LeagueType == CompetitiveType.Cup ? Ui.Popups.Success.CupWin : Ui.Popups.Success.LeagueWin;
        (string, Func<Element>)[] tabs =
        [
            ("overview", () => new MatchReportOverview(match, report, reward, isPlayed, isOwn: side is not null)),
            ("scorecard", () => Scorecard(report)),
            ("performance", () => new MatchReportPerformance(report)),
            ("highlights", () => Highlights(report)),
            ("top_performer", () => new MatchReportTopPerformer(report)),
        ];
        // Of other matches nobody knows who came.
        if (reward is not null && match.LeagueType == CompetitiveType.League && report.homeTeam.Club.ID == club.ID)
            tabs = [.. tabs, ("stadium", () => new MatchStadium(report.homeTeam.Club, reward))];
        Frame = new PopupFrame(width: 1380)
        {
            Highest = 1600, Padding = default, Banner = new ReportBanner(match, report),
            Body = [new TabPages([.. tabs.Select(static tab => (Localize(tab.Item1), tab.Item2))])],
        };
    }

    public Success? Success { get; }

    protected internal override bool HoldsWork => true;

    protected internal override bool GivesWay => true;

    public override void Activate()
    {
        base.Activate();
        AnalyticManager.Instance.Report(AnalyticEventID.Popup_MatchReport, ("page", (object?)IPageMenu.Current?.CurrentPage));
    }

    public override void Deactivate()
    {
        base.Deactivate();
        closed?.Invoke();
    }

    private static ScorecardContentUI Scorecard(MatchReportData report)
    {
        var card = new ScorecardContentUI { HasStars = true };
        card.Show(report, inning: 2, bowler: Guid.Empty);
        return card;
    }

    private static MatchHighlightsContent Highlights(MatchReportData report)
    {
        var highlights = new MatchHighlightsContent(report);
        highlights.Show(report.hilightData, followsNewest: false);
        return highlights;
    }
}
