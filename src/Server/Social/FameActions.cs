using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.Cup;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>How famous clubs are, compared with all others.</summary>
public sealed class FameActions : Feature
{
    private const int Shown = 100;

    public FameLeaderboardReply GetLeaderboard()
    {
        var (before, friends) = (new WorldRanking(Work).Settle(), Club.FriendList.Append(ClubId).ToHashSet());
        return new FameLeaderboardReply(
        [
            .. new WorldRanking(Work).Rank().Index().Where(entry => entry.Index < Shown || friends.Contains(entry.Item.Club))
                .Select(entry => Describe(Work.Look<ClubData>(entry.Item.Club), entry.Item.Fame, entry.Index + 1, before.GetValueOrDefault(entry.Item.Club))),
        ], Count());
    }

    /// <summary>The club's place in the world, as the week began with it.</summary>
    public CalibrationReply CheckWorkRankWeeklyCalibration()
    {
        var places = new WorldRanking(Work).Settle();
        Club.WorldRanking = places.GetValueOrDefault(ClubId);
        Server.Club.TopHundred.Settle(Work, Club);
        return new CalibrationReply(Finished: true) { ClubData = Club };
    }

    private ClubStatistics Count()
    {
        var (honours, cups) = (Work.LookOrNew<Honours>(ClubId), Work.LookOrNew<CupTally>(ClubId));
        var run = Club.LeagueID == Guid.Empty ? 0 : WinningRuns.In(Work, Club.LeagueID).GetValueOrDefault(ClubId);
        return new ClubStatistics(honours.Played, honours.Won, run, cups.Played, cups.Won, honours.DailyRewards);
    }

    private LeaderboardData Describe(ClubData club, long fame, int place, int before) => new()
    {
        UserID = club.ID == ClubId ? UserId : Guid.Empty,
        ClubID = club.ID,
        ClubFame = fame,
        TeamName = club.Name,
        ManagerName = club.ManagerName,
        LeagueLevel = club.ClubLevel,
        RankingState = before == 0 || before == place ? 0 : before < place ? 1 : 2,
        CurrentStanding = place,
        LastTimeStanding = before,
        Emblem = club.GetActiveEmblemData(),
        IsBot = Neighbours.Includes(Work, club.ID),
    };
}
