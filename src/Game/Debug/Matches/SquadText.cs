using System.Text;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Debug.Matches;

/// <summary>The squads of a match in words: who stands where, and who bats, bowls and keeps.</summary>
internal static class SquadText
{
    public static string Write(LiveMatchData match)
    {
        var isHome = match.HomeTeam.Club.ID == match.UserClubID;
        var (own, other) = isHome ? (match.HomeTeam, match.AwayTeam) : (match.AwayTeam, match.HomeTeam);
        var batsFirst = isHome == match.HomeBatFirst;
        return Write("PlayerTeam", own, isHome, batsFirst) + Write("Opponent", other, !isHome, !batsFirst);
    }

    private static string Write(string name, TeamData team, bool isHome, bool batsFirst) =>
        $"{name}: {team.Club.ID}{(isHome ? "(Home)" : "(Away)")}{(batsFirst ? "(BatFirst)" : "")}\n{Write(team.Squad)}\n";

    private static string Write(SquadData squad)
    {
        var text = new StringBuilder();
        foreach (var (i, slot) in squad.LineUp.Index())
        {
            var player = squad.GetPlayerData(slot.PlayerID);
            text.Append($"[{i,2}]: {player?.ShirtNumber,2}, {$"{player?.FirstName} {player?.LastName}",-24}, " +
                $"{slot.Role,-12}, {slot.RegularLineUp,-20}, {slot.PowerPlayLineUp,-20}, {slot.PlayerID}\n");
        }
        return text.Append($"Batters: {Numbers(squad.Batters)}\nBowlers: {Numbers(squad.Bolwers)}\nWicketKeepers: {Numbers(squad.WicketKeepers)}\n").ToString();

        string Numbers(IEnumerable<Guid> players) => string.Join(", ", players.Select(player => squad.GetPlayerData(player)?.ShirtNumber.ToString() ?? "-"));
    }
}
