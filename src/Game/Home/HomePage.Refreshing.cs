using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures.League;
using Quendrix.Game.Net;
using Quendrix.Game.Reports;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Home;

/// <summary>The page shows what the fixtures say, and what the server adds about the next match.</summary>
partial class HomePage
{
    private Routine? refresh;

    /// <summary>Fetches all that the page shows anew. What stands there stays until then.</summary>
    public void RefreshHomePage()
    {
        refresh?.Stop();
        refresh = Run(Refresh());
    }

    /// <summary>A running refresh will see the change itself.</summary>
    private void FollowMatches()
    {
        if (refresh is not { IsRunning: true }) RefreshHomePage();
    }

    private IEnumerator<Wait> Refresh()
    {
        var (matches, isAnswered) = (MatchDataManager.Instance, false);
        matches.GetFixture(_ => isAnswered = true);
        yield return Wait.Until(() => isAnswered);
        // In this frame the manager looks at what has come.
        yield return Wait.Frame;
        ShowLastMatch(matches.LastMatchPlayed);
        UserManager.Instance.CheckLeagueStatusChanged(status =>
        {
            if (status is LeagueStatus.LeagueReady or LeagueStatus.None && matches.NextMatch.ID != Guid.Empty) AskForPreview(matches.NextMatch);
            else if (IsKnownToRest(status)) SetMatchPreviewModeFalse();
        });
    }

    /// <summary>A server that doesn't answer, as on a full disk, has said nothing of the season. Then the page stays as it is.</summary>
    private static bool IsKnownToRest(LeagueStatus status) => status switch
    {
        LeagueStatus.None => false,
        LeagueStatus.LeagueReady => MatchDataManager.Instance.HasSchedule,
        _ => true,
    };

    private void ShowLastMatch(MatchData match)
    {
        if (match.ID == Guid.Empty) matchReportContent.SetMatchNotExistContent();
        else MatchReportHandler.Instance.GetMatchReport(match.ID, report =>
        {
            if (IsShown) matchReportContent.SetMatchResultData(match, report);
        });
    }

    /// <summary>The table tells whether the season is over, and how it ended.</summary>
    private void SetMatchPreviewModeFalse()
    {
        SeasonResult? season = null;
        NetworkController.Instance.GetLeagueStanding(UserManager.Instance.ClubData!.Competitives.GetValueOrDefault(CompetitiveType.League))
            .Quietly()
            .Then(reply => season = SeasonResult.Of(reply.LeagueStandingData.ClubDetail))
            .Always(() =>
            {
                matchPreviewContent.SetMatchNotExistContent(season is null ? Localize("preseason_text") : SeasonResult.TellNextSeason());
                seasonContent.SetNonePosition(season);
            });
    }

    private void AskForPreview(MatchData match)
    {
        HomePageData? preview = null;
        NetworkController.Instance.GetHomeData(match.ID, UserManager.Instance.ClubData!.Competitives.GetValueOrDefault(match.LeagueType))
            .Quietly()
            .Then(reply => preview = reply.HomePageMatchPreviewData)
            .Always(() => PopulateMatchPreviewUI(match, preview));
    }

    /// <summary>
    /// Without a preview there is still what the fixtures say. When it says something else, they are fetched anew, but only once.
    /// </summary>
    private void PopulateMatchPreviewUI(MatchData match, HomePageData? preview)
    {
        if (!IsShown) return;
        if (preview is not null && MatchDataManager.Instance.TryVerifyNextMatch(preview))
        {
            RefreshHomePage();
            return;
        }
        preview ??= HomePageData.Of(match);
        matchPreviewContent.SetMatchData(preview, match);
        seasonContent.SetPosition(match.SeasonDay, preview.CurrentPosition);
        MatchDataManager.Instance.RefreshClubInfoDataInCachedFixture(preview.HomeClub.GetClubInfoData());
        MatchDataManager.Instance.RefreshClubInfoDataInCachedFixture(preview.AwayClub.GetClubInfoData());
    }
}
