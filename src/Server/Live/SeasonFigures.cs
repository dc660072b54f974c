using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Live;

/// <summary>What a club's players have done in a competition. A new season begins with its first match.</summary>
public sealed class SeasonFigures
{
    public Guid Competition { get; set; }
    public Dictionary<Guid, PlayerSeason> Players { get; set; } = [];

    internal PlayerSeason GetPlayer(Guid player)
    {
        if (!Players.TryGetValue(player, out var season)) Players[player] = season = new PlayerSeason();
        return season;
    }

    internal void Open(Guid competition, SquadData squad)
    {
        if (competition == Competition) return;
        (Competition, Players) = (competition, []);
        foreach (var player in squad.Players)
        {
            player.Stats = new PlayerStatistics
            {
                TotalRuns = player.Stats.TotalRuns, TotalMatchesPlayed = player.Stats.TotalMatchesPlayed,
            };
        }
    }
}
