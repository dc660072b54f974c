using Quendrix.Model.Alliance.League;
using Quendrix.Model.Live;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The way through the playoffs, as far as it is known. An alliance that isn't known yet is empty.</summary>
internal sealed class Bracket
{
    private readonly AllianceLeagueTableData table;
    private readonly IReadOnlyDictionary<Guid, AllianceInfoModel> alliances;
    private readonly bool hasFinals;

    public Bracket(AllianceLeagueTableData table, IReadOnlyDictionary<Guid, AllianceInfoModel> alliances)
    {
        (this.table, this.alliances) = (table, alliances);
        Semifinals = table.AllainceMatches.GetValueOrDefault(AllianceLeagueRounds.Semifinal) is [var one, var other] ? [one, other] : [default, default];
        hasFinals = table.AllainceMatches.GetValueOrDefault(AllianceLeagueRounds.Final) is { Count: > 1 };
        (Final, Third) = hasFinals && table.AllainceMatches[AllianceLeagueRounds.Final] is [var final, var third]
            ? (final, third)
            : (new(FindWinner(Semifinals[0]), FindWinner(Semifinals[1])), new(FindLoser(Semifinals[0]), FindLoser(Semifinals[1])));
    }

    public AllianceTeamMatchModel[] Semifinals { get; }

    public AllianceTeamMatchModel Final { get; }

    /// <summary>The match for the third place.</summary>
    public AllianceTeamMatchModel Third { get; }

    /// <summary>From the first to the last.</summary>
    public Guid[] Places => [FindWinner(Final), FindLoser(Final), FindWinner(Third), FindLoser(Third)];

    /// <summary>The key of what a pairing is called.</summary>
    public string NameOf(AllianceTeamMatchModel pairing) =>
        pairing == Final ? "match_final" : pairing == Third ? "match_thirdplace" : pairing == Semifinals[0] ? "match_semifinal_a" : "match_semifinal_b";

    /// <summary>Empty until all matches of the two are over.</summary>
    public Guid FindWinner(AllianceTeamMatchModel pairing)
    {
        // Of the semi-finals the finals tell.
        if (hasFinals && Semifinals.Contains(pairing)) return Final.Includes(pairing.AllianceA) ? pairing.AllianceA : pairing.AllianceB;
        if (table.TeamMatch.Find(teams => teams.Pairing == pairing) is not { } teams
            || !teams.Matches.TrueForAll(match => table.CompletedMatch.ContainsKey(match.ID))) return Guid.Empty;
        return AllianceScore.Of(teams, table, alliances).IsHomeWinner ? teams.HomeAlliance : teams.AwayAlliance;
    }

    /// <summary>Null before the first match of the two is over.</summary>
    public (int Home, int Away)? GetPoints(AllianceTeamMatchModel pairing)
    {
        var results = FindResults(pairing).Select(AllianceScore.GetPoints).ToList();
        return results.Count == 0 ? null : (results.Sum(static match => match.Home), results.Sum(static match => match.Away));
    }

    /// <summary>The net run rates that decide where points are level: what is played later changes nothing. Null before the first match is over.</summary>
    public (float Home, float Away)? GetRates(AllianceTeamMatchModel pairing)
    {
        if (FindResults(pairing).Select(static match => match.TimeStamp.Date).DefaultIfEmpty().Max() is not { Year: > 1 } day) return null;
        return (table.GetRate(alliances.GetValueOrDefault(pairing.AllianceA), day), table.GetRate(alliances.GetValueOrDefault(pairing.AllianceB), day));
    }

    private IEnumerable<MatchRecordDetail> FindResults(AllianceTeamMatchModel pairing) =>
        table.CompletedMatch.Values.Where(match => IsOf(pairing.AllianceA, match.HomeClubID) && IsOf(pairing.AllianceB, match.AwayClubID));

    private bool IsOf(Guid alliance, Guid club) => alliances.GetValueOrDefault(alliance)?.TeamInfo.ContainsKey(club) == true;

    private Guid FindLoser(AllianceTeamMatchModel pairing) => FindWinner(pairing) is var winner && winner == Guid.Empty ? Guid.Empty : pairing.GetOther(winner);
}
