using Quendrix.Game.Core;
using Quendrix.Game.Fixtures.Lists;
using Quendrix.Game.Fixtures.Preview;
using Quendrix.Game.Reports;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures;

/// <summary>Leads to what there is to see of a match: its preview, the live page, or its report.</summary>
public static class MatchOpening
{
    private static UserManager Model => UserManager.Instance;

    /// <summary>Nobody watches or writes about matches in which neither the manager nor a friend plays.</summary>
    public static bool CanOpen(MatchData match) => MatchStates.Of(match) switch
    {
        MatchState.Coming => true,
        MatchState.Playing => match.IsOf(Model.ClubData!.ID),
        _ => match.IsPlayed && Model.ClubData!.FriendList.Append(Model.ClubData.ID).Any(match.IsOf),
    };

    public static void Open(MatchData match)
    {
        switch (MatchStates.Of(match))
        {
            case MatchState.Coming:
                MatchPreviewPopup.ShowMatchPreview(match);
                break;
            case MatchState.Playing when !CanOpen(match):
                TellWhenItEnds(match);
                break;
            case MatchState.Playing:
                IPageMenu.Current!.OpenPage(Page.Live);
                break;
            default:
                MatchReports.Open(match);
                break;
        }
    }

    private static void TellWhenItEnds(MatchData match)
    {
        var minutes = (int)Math.Ceiling(DataManager.Instance.ClockOf(match).RemainingLiveTime.TotalMinutes);
        UIManager.inst!.ShowNotification(minutes > 0 ? Localize("result_in", minutes) : Localize("result_soon"));
    }
}
