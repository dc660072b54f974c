/*
 * Holds a player's figures by value, so the memberwise clone in PlayerData.Copy already duplicates
 * them; PlayerOrder sorts by MatchesPlayed, not TotalMatchesPlayed.
 */
namespace Quendrix.Model.Players;

public struct PlayerStatistics
{
    /// <summary>Man-of-the-match awards.</summary>
    public int MVPs;
    public int MatchesPlayed;
    public int Runs;
    public int Centuries;
    public int WicketsDowned;
    public float StrikeRate;
    public float EconomyRate;
    public string? Form;
    public int TotalRuns;
    public int TotalMatchesPlayed;
}
