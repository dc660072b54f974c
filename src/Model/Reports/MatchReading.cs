using Quendrix.Model.Account;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Reports;

/// <summary>What a match says: who batted when, who won and by how much, and who is who. A match that nobody won has no winner.</summary>
public static class MatchReading
{
    extension(IMatchReportDataProvider match)
    {
        public SquadData HomeTeamSquad => match.HomeTeam.Squad;

        public SquadData AwayTeamSquad => match.AwayTeam.Squad;

        public bool IsUserHomeTeam => match.HomeTeam.Club.ID == match.UserClubID;

        public bool IsUserAwayTeam => match.AwayTeam.Club.ID == match.UserClubID;

        /// <summary>The side from which the match is seen; the away side when that club didn't play.</summary>
        public TeamData PlayerTeam => match.IsUserHomeTeam ? match.HomeTeam : match.AwayTeam;

        public TeamData OpponentTeam => match.IsUserHomeTeam ? match.AwayTeam : match.HomeTeam;

        public LiveStats.TeamStats PlayerStats => match.IsUserHomeTeam ? match.HomeStats : match.AwayStats;

        public LiveStats.TeamStats OpponentStats => match.IsUserHomeTeam ? match.AwayStats : match.HomeStats;

        /// <summary>By how many percent the manager's team is better trained.</summary>
        public float TrainingBonusDifference => GetTrainingBonus(match.PlayerTeam) - GetTrainingBonus(match.OpponentTeam);

        /// <summary>Of the eleven, when the match began.</summary>
        public float PlayerAverageCondition =>
            match.PlayerTeam.Squad.LineUpPlayers.Select(static player => player.Condition).DefaultIfEmpty(100).Average();

        public float PlayerBestMatchRating => GetBestRating(match.PlayerTeam);

        public float OpponentBestMatchRating => GetBestRating(match.OpponentTeam);

        /// <summary>By how many percent the manager's eleven is better. Clubs of all leagues are measured alike.</summary>
        public float TeamQualityDifference
        {
            get
            {
                var (own, other) = (match.PlayerTeam.Squad.AverageCAForLineup, match.OpponentTeam.Squad.AverageCAForLineup);
                return own + other > 0 ? 200 * (own - other) / (own + other) : 0;
            }
        }

        public bool IsHomeWon => IsWin(match.HomeStats);

        public bool IsAwayWon => !match.IsHomeWon && IsWin(match.AwayStats);

        public TeamData? WinningTeam => match.IsHomeWon ? match.HomeTeam : match.IsAwayWon ? match.AwayTeam : null;

        /// <summary>The side that batted first won, and so by runs; the other side wins by wickets.</summary>
        public bool IsWonByRuns => match.IsHomeWon == match.HomeBatFirst;

        public int WonByRuns => Math.Abs(match.HomeStats.Runs - match.AwayStats.Runs);

        public int WonByWickets => 10 - (match.IsHomeWon ? match.HomeStats : match.AwayStats).WicketsLost;

        /// <summary>Whom a manager was for: his own club, or the one that played with his alliance's players. Null: neither was his.</summary>
        public Guid? GetSideOf(ClubData manager)
        {
            TeamData[] sides = [match.HomeTeam, match.AwayTeam];
            return (Array.Find(sides, side => side.Club.ID == manager.ID)
                ?? Array.Find(sides, side => manager.JoinedAlliance && side.Squad.ID == manager.AllianceID))?.Club.ID;
        }

        /// <returns>False when the club from whose side the match is seen didn't play.</returns>
        public bool TryGetIsUserWon(out bool isUserWon)
        {
            isUserWon = match.WinningTeam?.Club.ID == match.UserClubID;
            return match.IsUserHomeTeam || match.IsUserAwayTeam;
        }

        /// <param name="inning">1 or 2.</param>
        public bool IsHomeTeamBatting(int inning) => match.HomeBatFirst == (inning == 1);

        /// <param name="inning">1 or 2.</param>
        public TeamData GetBattingTeam(int inning) => match.IsHomeTeamBatting(inning) ? match.HomeTeam : match.AwayTeam;

        /// <param name="inning">1 or 2.</param>
        public TeamData GetBowlingTeam(int inning) => match.IsHomeTeamBatting(inning) ? match.AwayTeam : match.HomeTeam;

        /// <param name="inning">1 or 2.</param>
        public LiveStats.TeamStats GetBattingStats(int inning) => match.IsHomeTeamBatting(inning) ? match.HomeStats : match.AwayStats;

        /// <summary>0 for who has none.</summary>
        public float GetPlayerMatchRating(Guid player) =>
            match.HomeTeam.MatchRating.TryGetValue(player, out var rating) ? rating : match.AwayTeam.MatchRating.GetValueOrDefault(player);

        public PlayerData? GetPlayerFromID(Guid player) =>
            match.HomeTeamSquad.GetPlayerData(player) ?? match.AwayTeamSquad.GetPlayerData(player);

        /// <summary>"T MOORE"; empty for a player whom neither squad knows.</summary>
        public string GetNameFromID(Guid player) => match.GetPlayerFromID(player) is { } found ? PlayerUtils.GetShortName(found) : "";

        /// <summary>The scheduled match as it is once it is over.</summary>
        public Fixtures.MatchData Complete(Fixtures.MatchData scheduled) => scheduled with
        {
            MatchDone = true, FirstBatsTeam = match.GetBattingTeam(1).Club.ID,
            HomeScore = match.HomeStats.Runs, HomeWicketLost = match.HomeStats.WicketsLost, HomePlayTime = match.HomeStats.playTime,
            AwayScore = match.AwayStats.Runs, AwayWicketLost = match.AwayStats.WicketsLost, AwayPlayTime = match.AwayStats.playTime,
        };
    }

    private static float GetTrainingBonus(TeamData team) => (float)team.TrainBonus.Values.DefaultIfEmpty().Average();

    private static float GetBestRating(TeamData team) => team.MatchRating.Values.Append(0).Max();

    private static bool IsWin(LiveStats.TeamStats side) => side.Result is <= Fixtures.MatchResult.WinBye;
}
