using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.League;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The way through the playoffs: both semi-finals, the final and the match for the third place, and what the places pay.</summary>
public sealed class PlayoffsBracketPopup : BasePopup
{
    private readonly AllianceLeagueTableData table;

    public PlayoffsBracketPopup(AllianceLeagueTableData table)
    {
        this.table = table;
        var (semifinals, finals) = (GetPairings(AllianceLeagueRounds.Semifinal), GetPairings(AllianceLeagueRounds.Final));
        var winners = semifinals.ConvertAll(pairing => finals.Count > 0 ? FindFinalist(pairing, finals[0]) : FindWinner(pairing));
        var (final, third) = finals.Count > 1 ? (finals[0], finals[1]) : (new(winners[0], winners[1]), new(GetLoser(0), GetLoser(1)));
        var (first, thirdPlace) = (FindWinner(final), FindWinner(third));
        Guid[] places =
        [
            first, first == Guid.Empty ? first : final.GetOther(first), thirdPlace,
            thirdPlace == Guid.Empty ? thirdPlace : third.GetOther(thirdPlace),
        ];
        Frame = new PopupFrame(Localize("playoffs_bracket"), width: 1360)
        {
            Subtitle = Localize(finals.Count > 0 ? "final_day" : "semifinal_day"), Spacing = 14,
            Body =
            [
                new Row(24, vertical: Align.Stretch)
                {
                    Children =
                    [
                        Matches("semifinal_day", new("match_semifinal_a", semifinals[0], winners[0]), new("match_semifinal_b", semifinals[1], winners[1])),
                        Matches("final_day", new("match_final", final, first, "winner"), new("match_thirdplace", third, thirdPlace, "loser")),
                    ],
                },
                new Label { Text = Localize("al_prizes"), Style = Lettering.Heading },
                .. DataManager.Instance.AllianceRewardSettings.AllianceRewardPlaces.Select(place => new PlacePrize(place.Key, place.Value, NameOf(places[place.Key - 1]))),
            ],
        };

        Guid GetLoser(int semifinal) => winners[semifinal] == Guid.Empty ? Guid.Empty : semifinals[semifinal].GetOther(winners[semifinal]);
    }

    private static string NameOf(Guid alliance) => AllianceLeagueManager.Instance.NameOf(alliance);

    private static Guid FindFinalist(AllianceTeamMatchModel semifinal, AllianceTeamMatchModel final) =>
        final.Includes(semifinal.AllianceA) ? semifinal.AllianceA : final.Includes(semifinal.AllianceB) ? semifinal.AllianceB : Guid.Empty;

    private static Column Matches(string title, params PlayoffsBracketMatchUI[] matches) =>
        new(12) { Width = 0, Grow = 1, Children = [new Label { Text = Localize(title), Style = Lettering.Heading }, .. matches] };

    private List<AllianceTeamMatchModel> GetPairings(string round) => table.AllainceMatches.GetValueOrDefault(round, []);

    /// <summary>Empty until all matches of the two are over.</summary>
    private Guid FindWinner(AllianceTeamMatchModel pairing)
    {
        if (table.TeamMatch.Find(teams => teams.Pairing == pairing) is not { } teams
            || !teams.Matches.TrueForAll(match => table.CompletedMatch.ContainsKey(match.ID))) return Guid.Empty;
        return AllianceScore.Of(teams, table, AllianceLeagueManager.Instance.AllianceLeagueInfo).IsHomeWinner ? teams.HomeAlliance : teams.AwayAlliance;
    }
}
