using System.Globalization;
using Quendrix.Model.Players;

namespace Quendrix.Server.Live;

/// <summary>What a player has done in a season.</summary>
public sealed class PlayerSeason
{
    public PlayerFigures Figures { get; set; } = new();

    /// <summary>Marks of the last matches, the newest last.</summary>
    public List<float> Ratings { get; set; } = [];

    /// <summary>Counts a match, and brings the player's record in line.</summary>
    internal void Add(PlayerFigures match, bool isManOfMatch, PlayerData player)
    {
        Figures.Add(match);
        Ratings = [.. Ratings.Append(Live.Ratings.Rate(match)).TakeLast(Balance.Performance.FormLength)];

        player.PlayerForm = Ratings.Average().ToString("0.0", CultureInfo.InvariantCulture);
        player.MatchPlays++;
        player.RunCounts += match.Runs;
        player.WicketCounts += match.Wickets;
        player.Stats.Form = player.PlayerForm;
        player.Stats.MVPs += isManOfMatch ? 1 : 0;
        player.Stats.MatchesPlayed++;
        player.Stats.TotalMatchesPlayed++;
        player.Stats.Runs += match.Runs;
        player.Stats.TotalRuns += match.Runs;
        player.Stats.Centuries += match.Runs >= 100 ? 1 : 0;
        player.Stats.WicketsDowned += match.Wickets;
        player.Stats.StrikeRate = Figures.StrikeRate;
        player.Stats.EconomyRate = Figures.Economy;
    }
}
