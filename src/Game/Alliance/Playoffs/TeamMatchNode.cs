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
/// A match between two clubs of the alliances: when it begins, the way to watch it, or how it went, what it brought the own alliance, and the
/// way to its report.
/// </summary>
internal sealed class TeamMatchNode : Panel
{
    private const float WayWidth = 150;
    private const float MiddleWidth = 260;
    private const float MiddleWithDetails = 330;

    private readonly MatchModel matchModel;
    private readonly MatchRecordDetail? result;

    private readonly List<Guid> gone;
    private readonly bool hasDetails;

    /// <param name="result">Null until the match is over.</param>
    /// <param name="members">Of both alliances now; null while nobody knows.</param>
    /// <param name="hasDetails">There is room for overs, and for the balls that were left.</param>
    public TeamMatchNode(MatchModel match, MatchRecordDetail? result, IReadOnlySet<Guid>? members, bool hasDetails = false)
    {
        (matchModel, this.result, this.hasDetails) = (match, result, hasDetails);
        gone = result is null && members is not null ? [.. new[] { match.HomeClub, match.AwayClub }.Where(club => !members.Contains(club))] : [];
        var isOwn = IsOwn(match.HomeClub) || IsOwn(match.AwayClub);
        Name = isOwn ? "own_match" : "match";
        Height = hasDetails ? 112 : 86;
        Radius = 16;
        (Fill, BorderColor, BorderWidth) = isOwn ? (Surface.Selected, Surface.Green, 3) : (Surface.Head, default, 0);
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(20, 4, 14, 4) };
        Children =
        [
            When(isOwn), Text(match.HomeClub, Align.End), Emblem(match.HomeClub), Middle(isOwn),
            Emblem(match.AwayClub), Text(match.AwayClub, Align.Start), Way(),
        ];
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

    private static ClubEmblem Emblem(Guid club) => new(58, club, Find(club)?.Emblem);

    private static string NameOf(Guid club) => Find(club)?.Name ?? "";

    private static ClubInfoData Describe(Guid club) => new() { ID = club, Name = NameOf(club), EmblemData = Find(club)?.Emblem };

    private Label Text(Guid club, Align align) => new()
    {
        Text = NameOf(club), Width = 0, Grow = 1, TextAlign = align, Wraps = true, MaxLines = 2, SmallestSize = Lettering.Smallest,
        Style = gone.Contains(club) ? Lettering.Medium with { Color = Ink.Faint }
            : club == Winner ? Lettering.Strong with { Color = Ink.Green } : Lettering.Medium,
    };

    private Column When(bool isOwn) => new(0)
    {
        Width = 124,
        Children =
        [
            new Label { Text = TimeFormat.ToLocal(matchModel.Time).FormatToTimeLocale(), Style = Lettering.Strong with { Size = 24 } },
            result is not null && PointsOf(result) is { } points
                ? new Label
                {
                    Text = points == 0 ? Localize("al_no_points") : Localize("al_points", points), SmallestSize = Lettering.Smallest,
                    Style = points == 0 ? Lettering.Small : Lettering.Small with { Color = Ink.Green, Weight = Engine.Text.FontWeight.Bold },
                }
                : new Label { Text = Localize("al_your_match"), Style = Lettering.Small, Active = isOwn && result is null, SmallestSize = Lettering.Smallest },
        ],
    };

    /// <summary>For the manager's alliance. Null when it doesn't play.</summary>
    private int? PointsOf(MatchRecordDetail match)
    {
        var clubs = AllianceLeagueManager.Instance.AllianceLeagueInfo.GetValueOrDefault(AllianceLeagueManager.OwnAlliance)?.TeamInfo;
        var (home, away) = AllianceScore.GetPoints(match);
        return clubs is null ? null : clubs.ContainsKey(matchModel.HomeClub) ? home : clubs.ContainsKey(matchModel.AwayClub) ? away : null;
    }

    private Column Middle(bool isOwn)
    {
        var column = new Column(0, align: Align.Center, horizontal: Align.Center) { Width = hasDetails ? MiddleWithDetails : MiddleWidth };
        if (result is null && gone.Count == 0)
        {
            var isLive = matchModel.Time <= DataManager.Instance.ServerTime;
            column.Add(new Label { Text = Localize(isLive ? "now_playing" : "al_versus"), Style = Lettering.Strong with { Color = Ink.Green } });
            if (!isLive && isOwn) column.Add(new StartLabel(matchModel.Time) { Style = Lettering.Small });
            return column;
        }
        foreach (var (text, style) in Describe())
            column.Add(new Label { Text = text, Style = style, TextAlign = Align.Center, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2 });
        return column;
    }

    private IEnumerable<(string, Engine.Text.TextStyle)> Describe()
    {
        if (gone.Count == 1) return [(Localize("al_will_lose", NameOf(gone[0])), Lettering.Small)];
        if (gone.Count == 2) return [(Localize("al_both_gone"), Lettering.Small)];
        if (result!.HomeResult == MatchResult.Draw) return [(Localize("match_not_played"), Lettering.Small)];
        if (result.HomeResult == MatchResult.WinBye || result.AwayResult == MatchResult.WinBye)
            return [(Localize("match_got_won_bye"), Lettering.Medium with { Size = 23 })];
        var match = AsData();
        var score = ($"{result.HomeScore}/{result.HomeWicketLost} – {result.AwayScore}/{result.AwayWicketLost}",
            Lettering.Heading with { Size = 28, LineHeight = 0.95f });
        // The winner's name is green.
        if (!hasDetails)
            return [score, (MatchTexts.WonBy("", match.IsWonByRuns, match.IsWonByRuns ? match.WonBy : match.WonByWickets).Trim(), Lettering.Small)];
        var overs = Localize("al_overs", match.HomePlayTime.Overs(), match.AwayPlayTime.Overs());
        return [score, (overs, Lettering.Small), (match.WonByText("").Trim(), Lettering.Small)];
    }

    private MatchData AsData() => matchModel.Describe(Describe(matchModel.HomeClub), Describe(matchModel.AwayClub), result);

    private Element Way()
    {
        if (result is { HomeResult: MatchResult.WinNormal } or { AwayResult: MatchResult.WinNormal })
            return Button("al_report", () => MatchReports.Open(AsData()));
        if (result is not null || gone.Count > 0) return new Element { Width = WayWidth };
        return matchModel.Time <= DataManager.Instance.ServerTime ? Button("al_watch", ShowLiveMatch, ButtonWeight.Gold)
            : Button("al_preview", () => MatchPreviewPopup.ShowMatchPreview(AsData()));
    }

    private static TextButton Button(string text, Action click, ButtonWeight? weight = null) =>
        new(Localize(text), click) { Weight = weight ?? ButtonWeight.Outlined, Width = WayWidth, Height = 56 };

    private void ShowLiveMatch() => NetworkController.Instance.GetMatchRecord(matchModel.ID).WithLoader().Then(reply =>
    {
        Nearest<BasePopup>()?.Dismiss();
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
        // The own alliance's stand on the page itself.
        if (round?.Find(teams => teams.Matches.Exists(match => match.ID == matchModel.ID))?.Pairing is { } pairing
            && !pairing.Includes(AllianceLeagueManager.OwnAlliance)) AllianceLeagueDetailPopup.Open(pairing);
    }
}
