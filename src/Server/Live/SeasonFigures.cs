using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.Live.Engine;

namespace Quendrix.Server.Live;

/// <summary>What a club's players have done in a competition. A new season begins with its first match.</summary>
[Kind("SeasonFigures", CanBeLost = true)]
public sealed class SeasonFigures
{
    public Guid Competition { get; set; }

    /// <summary>The last match that is counted. The computer's clubs count late.</summary>
    public DateTime Until { get; set; }
    public Dictionary<Guid, PlayerSeason> Players { get; set; } = [];

    internal void Open(Guid competition, SquadData squad)
    {
        if (competition == Competition) return;
        (Competition, Until, Players) = (competition, default, []);
        foreach (var player in squad.Players)
        {
            player.Stats = new PlayerStatistics
            {
                TotalRuns = player.Stats.TotalRuns, TotalMatchesPlayed = player.Stats.TotalMatchesPlayed,
            };
        }
    }

    /// <summary>Adds a match to what the players of one of its sides have done, except for those who were sold meanwhile.</summary>
    internal void Count(SquadData squad, SideLog side, Dictionary<Guid, PlayerFigures> figures, Guid manOfMatch)
    {
        foreach (var id in side.WhoPlayed)
            if (squad.GetPlayerData(id) is { } player) GetPlayer(id).Add(figures[id], isManOfMatch: id == manOfMatch, player);
    }

    private PlayerSeason GetPlayer(Guid player)
    {
        if (!Players.TryGetValue(player, out var season)) Players[player] = season = new PlayerSeason();
        return season;
    }
}
