using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Players;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>Both clubs side by side before their match, so that a manager knows what to change before he goes to his squad.</summary>
public sealed class MatchPreviewPopup : BasePopup
{
    private MatchPreviewPopup(MatchPreviewData match)
    {
        var own = UserManager.Instance.ClubData!.ID;
        var isOwn = match.HomeClub.ClubID == own || match.AwayClub.ClubID == own;
        var opponent = match.HomeClub.ClubID == own ? match.AwayClub : match.HomeClub;
        var start = TimeFormat.ToLocal(match.Time);
        Frame = new PopupFrame(Localize("match_preview"), width: 1380, height: 1000)
        {
            Padding = default, Subtitle = $"{Localize(match.MatchType.ToString())} · {TimeFormat.GetDay(start)} · {start.FormatToTimeLocale()}",
            Body = [isOwn ? Tabs(match, opponent) : new OverviewPreviewContent(match)],
            Foot = [new Gap(), new TextButton(Localize("to_squad"), () => GoToSquad(match)) { Icon = "forward", Active = isOwn }],
        };
    }

    /// <summary>A refusal is told, and no popup opens.</summary>
    public static void ShowMatchPreview(MatchData match)
    {
        var competition = UserManager.Instance.ClubData!.Competitives.GetValueOrDefault(match.LeagueType);
        NetworkController.Instance.GetMatchPreview(match.ID, competition).WithLoader().Then(static reply =>
        {
            UIManager.inst!.Show(new MatchPreviewPopup(reply.MatchPreviewData));
            AnalyticManager.Instance.Report(AnalyticEventID.Popup_MatchPreview, ("page", (object?)IPageMenu.Current!.CurrentPage));
        });
    }

    private static TabPages Tabs(MatchPreviewData match, MatchPreviewClubData opponent) => new(
        (Localize("overview"), () => new OverviewPreviewContent(match)),
        (Localize("opponent"), () => new OpponentPreviewContent(opponent, IsForAlliance(match) ? PlayerViewPopup.OpenBorrowed : PlayerViewPopup.Open)));

    private static bool IsForAlliance(MatchPreviewData match) => match.MatchType == CompetitiveType.AllianceLeague;

    private void GoToSquad(MatchPreviewData match)
    {
        Dismiss();
        if (IsForAlliance(match)) IPageMenu.Current!.OpenPage(Page.Alliance, "al_league");
        else IPageMenu.Current!.OpenPage(Page.Squad);
    }
}
