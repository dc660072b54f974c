using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.Cup;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>All clubs, by what they have won.</summary>
public sealed class RankingActions : Feature
{
    public LeagueLeaderboardReply GetLeagueGlobalLeaderboard(LeaderBoradType leagueLeaderboardType)
    {
        Refusal.If(leagueLeaderboardType is not (LeaderBoradType.LeagueWon or LeaderBoradType.LeagueConsecutiveWon), "There is no such ranking.");
        var rows = Rank<LeagueLeaderboardData>(leagueLeaderboardType);
        var before = FindPlacesBefore(leagueLeaderboardType, rows);
        foreach (var (place, row) in rows.Index())
        {
            row.RankingState = before.GetValueOrDefault(row.ClubID, place).CompareTo(place) switch
            {
                > 0 => RankingState.RankUp,
                < 0 => RankingState.RankDown,
                _ => RankingState.UnChange,
            };
        }
        return new LeagueLeaderboardReply(rows);
    }

    public GlobalCupLeaderboardReply GetCupGlobalLeaderboard(LeaderBoradType cupLeaderboardType)
    {
        Refusal.If(cupLeaderboardType is < LeaderBoradType.CupPlayed or > LeaderBoradType.CupWonToday, "There is no such ranking.");
        return new GlobalCupLeaderboardReply(Rank<CupLeaderboardData>(cupLeaderboardType));
    }

    /// <summary>Of clubs with the same score those of managers come first, then the older ones.</summary>
    private List<T> Rank<T>(LeaderBoradType type) where T : CupLeaderboardData, new()
    {
        Neighbours.Of(Work);
        var own = Club;
        var friends = own.FriendList.ToHashSet();
        return
        [
            .. Work.All<ClubData>().Select(club => (Club: club, Neighbour: Neighbours.Find(Work, club.ID)))
                .Select(entry => (entry.Club, entry.Neighbour, Score: entry.Neighbour is { } neighbour ? GetScore(neighbour, entry.Club, type) : GetScore(entry.Club, type)))
                .OrderByDescending(static entry => entry.Score).ThenBy(static entry => entry.Neighbour is not null).ThenBy(static entry => entry.Club.FoundedDate)
                .Select(entry => new T
                {
                    ClubID = entry.Club.ID,
                    ClubName = entry.Club.Name,
                    ClubEmblem = entry.Club.GetActiveEmblemData(),
                    IsPlayerFriend = friends.Contains(entry.Club.ID),
                    IsPlayerAlliance = own.JoinedAlliance && entry.Club.JoinedAlliance && entry.Club.AllianceID == own.AllianceID,
                    CurrentScore = entry.Score,
                }),
        ];
    }

    private int GetScore(Neighbour neighbour, ClubData club, LeaderBoradType type)
    {
        var career = new Career(neighbour, club, Now);
        return type switch
        {
            LeaderBoradType.LeagueWon => career.Titles,
            LeaderBoradType.LeagueConsecutiveWon => club.LeagueID == Guid.Empty ? career.WinningRun : CountWinningRun(club),
            LeaderBoradType.CupPlayed => career.CupsPlayed,
            LeaderBoradType.CupWon => career.CupsWon,
            LeaderBoradType.CupPlayedToday => career.CupsPlayedToday,
            _ => career.CupsWonToday,
        };
    }

    private int GetScore(ClubData club, LeaderBoradType type)
    {
        if (type == LeaderBoradType.LeagueWon) return Work.TryGet<Honours>(club.ID, out var honours) ? honours.Titles : 0;
        if (type == LeaderBoradType.LeagueConsecutiveWon) return CountWinningRun(club);
        if (!Work.TryGet<CupTally>(club.ID, out var cups)) return 0;
        var hasPlayed = cups.Day == Now.Date;
        return type switch
        {
            LeaderBoradType.CupPlayed => cups.Played,
            LeaderBoradType.CupWon => cups.Won,
            LeaderBoradType.CupPlayedToday => hasPlayed ? cups.PlayedThen : 0,
            _ => hasPlayed ? cups.WonThen : 0,
        };
    }

    /// <summary>This season's, as the league tells it.</summary>
    private int CountWinningRun(ClubData club) => club.LeagueID == Guid.Empty ? 0
        : Work.Look<Schedule>(club.LeagueID).Matches.Where(match => match.Score is not null && match.IsOf(club.ID))
            .OrderByDescending(static match => match.Time).TakeWhile(match => match.IsWonBy(club.ID)).Count();

    /// <summary>Yesterday's, or of the last day on which somebody looked.</summary>
    private Dictionary<Guid, int> FindPlacesBefore<T>(LeaderBoradType type, List<T> rows) where T : CupLeaderboardData
    {
        var id = new Guid((int)type, 0, 0, new byte[8]);
        if (Work.TryGet<RankingDay>(id, out var known) && known.Day == Now.Date) return known.Before;
        var day = Work.GetOrAdd<RankingDay>(id);
        (day.Day, day.Before, day.Places) = (Now.Date, day.Places, rows.Index().ToDictionary(static row => row.Item.ClubID, static row => row.Index));
        return day.Before;
    }
}
