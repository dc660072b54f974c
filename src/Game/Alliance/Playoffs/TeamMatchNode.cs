using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures.Preview;
using Quendrix.Game.Live;
using Quendrix.Game.Net;
using Quendrix.Game.Reports;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>
/// A match between two clubs of the alliances: when it begins, the way to watch it, or how it went with the way to its report.
/// </summary>
internal sealed class TeamMatchNode : Panel
{
    private readonly MatchModel matchModel;
    private readonly MatchRecordDetail? result;

    private readonly List<Guid> gone;

    /// <param name="result">Null until the match is over.</param>
    /// <param name="members">Of both alliances now; null while nobody knows.</param>
    public TeamMatchNode(MatchModel match, MatchRecordDetail? result, IReadOnlySet<Guid>? members)
    {
        (matchModel, this.result) = (match, result);
        gone = result is null && members is not null ? [.. new[] { match.HomeClub, match.AwayClub }.Where(club => !members.Contains(club))] : [];
        var isOwn = IsOwn(match.HomeClub) || IsOwn(match.AwayClub);
        Name = isOwn ? "own_match" : "match";
        Height = 118;
        Radius = 16;
        Fill = isOwn ? Surface.Selected : Surface.Head;
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(20, 8) };
        Children = [Emblem(match.HomeClub), Text(match.HomeClub, Align.Start), Middle(), Text(match.AwayClub, Align.End), Emblem(match.AwayClub), Way()];
    }

    /// <summary>Null while there is none.</summary>
    private Guid? Winner => result switch
    {
        { HomeResult: MatchResult.WinNormal or MatchResult.WinBye } => matchModel.HomeClub,
        { AwayResult: MatchResult.WinNormal or MatchResult.WinBye } => matchModel.AwayClub,
        _ => null,
    };

    private static bool IsOwn(Guid club) => club == UserManager.Instance.ClubData!.ID;

    private static AllianceTeamInfoModel? Find(Guid club) => AllianceLeagueManager.Instance.GetAllianceTeamInfo(club);

    private static ClubEmblem Emblem(Guid club) => new(64, club, Find(club)?.Emblem);

    private static string NameOf(Guid club) => Find(club)?.Name ?? "";

    private static ClubInfoData Describe(Guid club) => new() { ID = club, Name = NameOf(club), EmblemData = Find(club)?.Emblem };

    private Label Text(Guid club, Align align) => new()
    {
        Text = NameOf(club), Width = 0, Grow = 1, TextAlign = align, Wraps = true, MaxLines = 2, SmallestSize = Lettering.Smallest,
        Style = gone.Contains(club) ? Lettering.Medium with { Color = Ink.Faint } : club == Winner ? Lettering.Strong with { Color = Ink.Green } : Lettering.Medium,
    };

    private Column Middle()
    {
        var column = new Column(2, align: Align.Center, horizontal: Align.Center) { Width = 470 };
        if (result is null && gone.Count == 0)
        {
            var isLive = matchModel.Time <= DataManager.Instance.ServerTime;
            column.Add(new Label { Text = Localize(isLive ? "now_playing" : "al_versus"), Style = Lettering.Strong with { Color = Ink.Green } });
            column.Add(new StartLabel(matchModel.Time) { Style = Lettering.Small });
            return column;
        }
        foreach (var (text, style) in Describe())
            column.Add(new Label { Text = text, Style = style, TextAlign = Align.Center, SmallestSize = Lettering.Smallest });
        return column;
    }

    private IEnumerable<(string, Engine.Text.TextStyle)> Describe()
    {
        if (gone.Count > 0)
        {
            var rule = gone.Count == 1 ? Localize("al_will_lose", NameOf(gone[0])) : Localize("al_both_gone");
            return [(Localize("al_versus"), Lettering.Strong with { Color = Ink.Green }), (rule, Lettering.Small)];
        }
        if (result!.HomeResult == MatchResult.Draw)
            return [(Localize("al_drawn"), Lettering.Strong), (Localize("al_both_gone"), Lettering.Small)];
        if (result.HomeResult == MatchResult.WinBye || result.AwayResult == MatchResult.WinBye)
            return [(Localize("match_got_won_bye"), Lettering.Strong), (Localize("al_club_gone"), Lettering.Small)];
        return
        [
            ($"{result.HomeScore}/{result.HomeWicketLost} – {result.AwayScore}/{result.AwayWicketLost}", Lettering.Heading),
            ($"({result.HomePlayTime.Overs()}) – ({result.AwayPlayTime.Overs()})", Lettering.Small), (AsData().WonByText(), Lettering.Small),
        ];
    }

    private MatchData AsData() => matchModel.Describe(Describe(matchModel.HomeClub), Describe(matchModel.AwayClub), result);

    private Element Way()
    {
        if (result is { HomeResult: MatchResult.WinNormal } or { AwayResult: MatchResult.WinNormal })
            return new TextButton(Localize("al_report"), () => MatchReports.Open(AsData())) { Weight = ButtonWeight.Outlined, Width = 170 };
        if (result is null && matchModel.Time <= DataManager.Instance.ServerTime)
            return new TextButton(Localize("al_watch"), ShowLiveMatch) { Weight = ButtonWeight.Gold, Width = 170 };
        if (result is null && gone.Count == 0)
            return new TextButton(Localize("al_preview"), () => MatchPreviewPopup.ShowMatchPreview(AsData())) { Weight = ButtonWeight.Outlined, Width = 170 };
        return new Element { Width = 170 };
    }

    private void ShowLiveMatch() => NetworkController.Instance.GetMatchRecord(matchModel.ID).WithLoader().Then(reply =>
    {
        this.Nearest<BasePopup>()?.Dismiss();
        IPageMenu.Current!.OpenPage(Page.Live, subject: new MatchToWatch(AsData(), reply)
        {
            IsLive = true, Ended = GoBack,
        });
    });

    /// <summary>To the other matches of the two alliances. The manager may have watched his own club.</summary>
    private void GoBack()
    {
        if (MatchDataManager.Instance.LiveMatch.ID == matchModel.ID) MatchDataManager.Instance.LeaveLiveMatch();
        IPageMenu.Current!.OpenPage(Page.Alliance, AllianceLeagueUI.Key);
        var round = AllianceLeagueManager.Instance.AllianceLeagueTableData?.TeamMatch;
        if (round?.Find(teams => teams.Matches.Exists(match => match.ID == matchModel.ID)) is { } teams)
            AllianceLeagueDetailPopup.Open(teams);
    }
}
