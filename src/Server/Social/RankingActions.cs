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
    /// <summary>Nobody reads further down, but everybody looks for himself and his friends.</summary>
    private const int Shown = 1000;

    public LeagueLeaderboardReply GetLeagueGlobalLeaderboard(LeaderBoradType leagueLeaderboardType)
    {
        Refusal.If(leagueLeaderboardType is not (LeaderBoradType.LeagueWon or LeaderBoradType.LeagueConsecutiveWon), "There is no such ranking.");
        var clubs = Rank(leagueLeaderboardType);
        var before = FindPlacesBefore(leagueLeaderboardType, clubs);
        var rows = Describe<LeagueLeaderboardData>(clubs);
        foreach (var row in rows)
        {
            row.RankingState = before.GetValueOrDefault(row.ClubID, row.CurrentPlace).CompareTo(row.CurrentPlace) switch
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
        return new GlobalCupLeaderboardReply(Describe<CupLeaderboardData>(Rank(cupLeaderboardType)));
    }

    /// <summary>Of clubs with the same score those of managers come first, then the older ones.</summary>
    private List<(ClubData Club, int Score)> Rank(LeaderBoradType type)
    {
        var neighbours = Neighbours.Of(Work).ToDictionary(static neighbour => neighbour.Club);
        return
        [
            .. Work.All<ClubData>().Select(club => neighbours.TryGetValue(club.ID, out var neighbour)
                    ? (Club: club, Score: GetScore(neighbour, club, type), IsBot: true) : (Club: club, Score: GetScore(club, type), IsBot: false))
                .OrderByDescending(static entry => entry.Score).ThenBy(static entry => entry.IsBot).ThenBy(static entry => entry.Club.FoundedDate)
                .Select(static entry => (entry.Club, entry.Score)),
        ];
    }

    private List<T> Describe<T>(List<(ClubData Club, int Score)> clubs) where T : CupLeaderboardData, new()
    {
        var own = Club;
        var friends = own.FriendList.ToHashSet();
        return
        [
            .. clubs.Index().Where(entry => entry.Index < Shown || entry.Item.Club.ID == own.ID || friends.Contains(entry.Item.Club.ID))
                .Select(entry => Describe(entry.Item.Club, entry.Item.Score, entry.Index + 1)),
        ];

        T Describe(ClubData club, int score, int place) => new()
        {
            ClubID = club.ID,
            ClubName = club.Name,
            ClubEmblem = club.GetActiveEmblemData(),
            IsPlayerFriend = friends.Contains(club.ID),
            IsPlayerAlliance = own.JoinedAlliance && club.JoinedAlliance && club.AllianceID == own.AllianceID,
            CurrentScore = score,
            CurrentPlace = place,
        };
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
    private Dictionary<Guid, int> FindPlacesBefore(LeaderBoradType type, List<(ClubData Club, int Score)> clubs)
    {
        var id = new Guid((int)type, 0, 0, new byte[8]);
        if (Work.TryLook<RankingDay>(id, out var known) && known.Day == Now.Date) return known.Before;
        var day = Work.GetOrAdd<RankingDay>(id);
        (day.Day, day.Before, day.Places) = (Now.Date, day.Places, clubs.Index().ToDictionary(static entry => entry.Item.Club.ID, static entry => entry.Index + 1));
        return day.Before;
    }
}
