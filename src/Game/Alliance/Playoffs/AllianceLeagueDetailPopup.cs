/*
 * Shows the matches between the clubs of two alliances with their summed points and renews itself
 * while it is open. Open asks the server and builds the popup from the reply; Populate draws a
 * detail model and sets nextChange, and EachFrame asks again once the server's time gets there.
 * The clubs' membership comes by a request of its own and the rates come from the league's bracket
 * in ShowModel, so the popup has to do without either at first.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.League;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>Two alliances of the league with the matches of their clubs. While it is open, matches begin and end.</summary>
public sealed class AllianceLeagueDetailPopup : BasePopup, IEachFrame, IShowsModel
{
    private readonly AllianceTeamMatchModel pairing;
    private readonly Column content = new(10);
    private readonly Label score = new() { Style = Lettering.Score with { Color = Ink.White, LineHeight = 0.9f } };
    private readonly Label homeRate = Rate(Align.Start);
    private readonly Label awayRate = Rate(Align.End);
    /// <summary>
    /// Null until FindClubs has answered, and for good when all matches had their result at the
    /// opening, as nobody is asked then.
    /// </summary>
    private IReadOnlySet<Guid>? members;
    private AllianceLeagueDetailModel detail;
    /// <summary>
    /// In server time. DateTime.MaxValue while a reply is awaited; Populate sets the next one.
    /// </summary>
    private DateTime nextChange;

    private AllianceLeagueDetailPopup(AllianceLeagueDetailModel detail)
    {
        this.detail = detail;
        pairing = new AllianceTeamMatchModel(detail.HomeAllianceID, detail.AwayAllianceID);
        Frame = new PopupFrame(width: 1300)
        {
            Banner = new Row(20)
            {
                Width = 0, Grow = 1, Height = 130,
                Children =
                [
                    Badge(pairing.AllianceA), Text(pairing.AllianceA, Align.Start, homeRate),
                    new Column(horizontal: Align.Center) { Width = 200, Children = [score, Day(detail)] },
                    Text(pairing.AllianceB, Align.End, awayRate),
                    Badge(pairing.AllianceB),
                ],
            },
            Body = [content],
        };
        Populate(detail);
        // Compares counts: once each match has its result, the present membership isn't asked for.
        if (detail.MatchResult.Count == detail.MatchList.Count) return;
        AllianceLeagueManager.FindClubs(pairing, clubs =>
        {
            members = clubs;
            // Takes the field and not the constructor's parameter of the same name, because
            // EachFrame may have brought a newer model in the meantime.
            if (IsOpen) Populate(this.detail);
        });
    }

    public static void Open(AllianceTeamMatchModel teams) => Ask(teams).WithLoader()
        .Then(static reply => UIManager.inst!.Show(new AllianceLeagueDetailPopup(reply.AllianceLeagueDetail)));

    /// <summary>They come with the league's table, beside the matches.</summary>
    public void ShowModel()
    {
        // Null without a bracket. The labels are then hidden instead of showing a rate that isn't
        // known.
        var rates = AllianceLeagueManager.Instance.Bracket?.GetRates(pairing);
        (homeRate.Active, awayRate.Active) = (rates is not null, rates is not null);
        if (rates is var (home, away)) (homeRate.Text, awayRate.Text) = (AllianceLeagueTexts.TellRate(home), AllianceLeagueTexts.TellRate(away));
    }

    public void EachFrame(float seconds)
    {
        if (DataManager.Instance.ServerTime < nextChange) return;
        // Put off before asking, or each frame until the reply would send another request.
        nextChange = DateTime.MaxValue;
        Ask(pairing).Quietly().Then(reply => Populate(reply.AllianceLeagueDetail));
    }

    private static ServerCall<AllianceLeagueDetailReply> Ask(AllianceTeamMatchModel teams) => NetworkController.Instance.GetAllianceLeagueDetail(
        AllianceLeagueManager.Instance.LeagueId, teams.AllianceA, teams.AllianceB, isMorningMatch: false);

    /// <summary>
    /// The day of the earliest match. Min would throw on an empty list, hence the check. Made once
    /// in the constructor, so later replies don't alter it.
    /// </summary>
    private static Label Day(AllianceLeagueDetailModel detail) => new()
    {
        Text = detail.MatchList.Count == 0 ? "" : AllianceLeagueTexts.Day(detail.MatchList.Min(static match => match.Time)),
        Style = Lettering.Note with { Color = Ink.Mint }, SmallestSize = Lettering.Smallest,
    };

    private static AllianceBadge Badge(Guid alliance)
    {
        var badge = new AllianceBadge(92);
        badge.Set(AllianceLeagueManager.Instance.NameOf(alliance), alliance);
        return badge;
    }

    private static Label Rate(Align align) =>
        new() { Style = Lettering.Note with { Color = Ink.Mint }, TextAlign = align, SmallestSize = Lettering.Smallest };

    private static Column Text(Guid alliance, Align align, Label rate) => new(0)
    {
        Width = 0, Grow = 1,
        Children =
        [
            new Label
            {
                Text = AllianceLeagueManager.Instance.NameOf(alliance), Style = Lettering.Title with { Color = Ink.White }, TextAlign = align,
                SmallestSize = Lettering.Smallest,
            },
            rate,
        ],
    };

    private void Populate(AllianceLeagueDetailModel detail)
    {
        this.detail = detail;
        // Matches without a result add nothing to the sum. Two results of 2 to 0 and 0 to 2 read
        // "2 : 2".
        var points = detail.MatchResult.Values.Select(AllianceScore.GetPoints).ToList();
        score.Text = $"{points.Sum(static match => match.Home)} : {points.Sum(static match => match.Away)}";
        content.DestroyChildren();
        foreach (var match in detail.MatchList.OrderBy(static match => match.Time))
            content.Add(new TeamMatchNode(match, detail.MatchResult.GetValueOrDefault(match.ID), members, hasDetails: true));
        // The end of a match counts as well as its start, each with two seconds added. With a
        // match from 15:00 to 15:20 and the time 15:05, this gives 15:20:02. When no match has a
        // change ahead, it is two seconds past the next midnight, so there is always a value.
        nextChange = AllianceLeagueManager.FindNextChange(detail.MatchList);
    }
}
