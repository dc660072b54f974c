using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Net;
using Quendrix.Model.Accounts;
using Quendrix.Model.Matches;
using Quendrix.Model.Wire;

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
        if (matches.NextMatch.ID == Guid.Empty) SetMatchPreviewModeFalse();
        else UserManager.Instance.CheckLeagueStatusChanged(status =>
        {
            if (status == LeagueStatus.LeagueReady) AskForPreview(matches.NextMatch);
            else SetMatchPreviewModeFalse();
        });
    }

    private void ShowLastMatch(MatchData match)
    {
        if (match.ID == Guid.Empty) matchReportContent.SetMatchNotExistContent();
        else matchReportContent.SetMatchResultData(match);
    }

    private void SetMatchPreviewModeFalse()
    {
        matchPreviewContent.SetMatchNotExistContent();
        seasonContent.SetNonePosition();
    }

    /// <summary>Where the server has no preview, there is still what the fixtures say.</summary>
    private void AskForPreview(MatchData match) =>
        NetworkController.Instance.GetHomeData(match.ID, UserManager.Instance.ClubData!.Competitives.GetValueOrDefault(match.LeagueType))
            .Otherwise(_ => PopulateMatchPreviewUI(HomePageData.Of(match), match.SeasonDay))
            .Then([NetworkKeys.success], reply =>
            {
                if (reply.Get<bool>(NetworkKeys.success)) Compare(reply.Get<HomePageData>(NetworkKeys.homePageMatchPreviewData)!, match.SeasonDay);
                else PopulateMatchPreviewUI(HomePageData.Of(match), match.SeasonDay);
            });

    /// <summary>The fixtures are fetched anew when the preview says something else, but not again and again.</summary>
    private void Compare(HomePageData preview, int seasonDay)
    {
        var matches = MatchDataManager.Instance;
        if (!IsShown) return;
        if (matches.TryVerifyNextMatch(preview))
        {
            RefreshHomePage();
            return;
        }
        PopulateMatchPreviewUI(preview, seasonDay);
        matches.RefreshClubInfoDataInCachedFixture(preview.HomeClub.GetClubInfoData());
        matches.RefreshClubInfoDataInCachedFixture(preview.AwayClub.GetClubInfoData());
    }

    private void PopulateMatchPreviewUI(HomePageData match, int seasonDay)
    {
        matchPreviewContent.SetMatchData(match, seasonDay);
        seasonContent.SetPosition(seasonDay, match.CurrentPosition);
    }
}
