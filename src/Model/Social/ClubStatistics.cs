namespace Quendrix.Model.Social;

/// <summary>What a manager's club has done so far.</summary>
/// <param name="LeagueRun">League matches of this season won since the last defeat.</param>
/// <param name="DailyRewards">Claimed for the cup wins of a day.</param>
public sealed record ClubStatistics(int LeaguePlayed, int LeagueWon, int LeagueRun, int CupPlayed, int CupWon, int DailyRewards);
