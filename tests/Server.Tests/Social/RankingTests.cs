using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Model.Social;
using Quendrix.Model.Squad;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Social;
using Quendrix.Server.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Social;

public sealed class RankingTests : IDisposable
{
    private readonly TestServer server = new();
    private Guid ada;

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task Of_many_clubs_the_best_come_and_those_whom_the_manager_knows()
    {
        using var client = await Enter(work =>
        {
            var maker = new ClubMaker(work, new Random(1));
            for (var i = 0; i < 300; i++) maker.MakeBot(1);
            work.Get<ClubData>(ada).FriendList = [maker.MakeBot(1).ID];
        });
        var rows = (await client.Ask("GetCupGlobalLeaderboard", new
        {
            CupLeaderboardType = LeaderBoradType.CupPlayed,
        })).ToObject<GlobalCupLeaderboardReply>()!.CupLeaderboard;
        Assert.InRange(rows.Count, 202, 203);
        Assert.Equal(rows.OrderByDescending(static row => row.CurrentScore)
            .Select(static row => row.CurrentScore), rows.Select(static row => row.CurrentScore));
        Assert.Equal(rows.Select(static row => row.CurrentPlace).Order(), rows.Select(static row => row.CurrentPlace));
        var own = rows.Single(row => row.ClubID == ada);
        Assert.True(own.CurrentPlace > 200);
        var all = server.Read(static work => new ClubOrder(work).By(Ranking.OfCups[LeaderBoradType.CupPlayed](work)));
        Assert.Equal(all.Last(club => club.Score > own.CurrentScore).Score, rows.Last(row => row.CurrentScore > own.CurrentScore).CurrentScore);
        Assert.Single(rows, static row => row.IsPlayerFriend);
    }

    [Fact]
    public async Task Who_wins_most_leads_and_tomorrow_is_another_day()
    {
        using var client = await Enter(work =>
        {
            work.Add(ada, new CupTally { Played = 9000, Won = 8000, Cups = 900, Day = work.Now.Date, CupsThen = 90, TitlesThen = 80 });
            work.Add(ada, new Honours { Titles = 40 });
        });
        Assert.Equal((ada, 80), Best(await Cups(LeaderBoradType.CupWonToday)));
        Assert.Equal((ada, 900), Best(await Cups(LeaderBoradType.CupPlayed)));
        var titles = (await client.Ask("GetLeagueGlobalLeaderboard", new
        {
            LeagueLeaderboardType = LeaderBoradType.LeagueWon,
        })).ToObject<LeagueLeaderboardReply>()!.LeagueLeaderboard;
        Assert.Equal((ada, 40), Best([.. titles]));

        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(0, (await Cups(LeaderBoradType.CupWonToday)).Find(row => row.ClubID == ada)!.CurrentScore);
        var club = (await client.Ask("GetLeaderboard")).ToObject<FameLeaderboardReply>()!.Statistics;
        Assert.Equal((1, club.LeagueRun, 9000, 8000), (club.LeaguePlayed, club.LeagueWon, club.CupPlayed, club.CupWon));

        async Task<List<CupLeaderboardData>> Cups(LeaderBoradType type) =>
            (await client.Ask("GetCupGlobalLeaderboard", new { CupLeaderboardType = type })).ToObject<GlobalCupLeaderboardReply>()!.CupLeaderboard;
    }

    private static (Guid, long) Best(List<CupLeaderboardData> rows) => (rows[0].ClubID, rows[0].CurrentScore);

    [Fact]
    public async Task A_new_tier_of_fame_is_told_once_with_the_next_reply()
    {
        using var client = await Enter(static _ => { });
        server.Change(work => Fame.Add(work, ada, 1000));
        Assert.Equal("2", Balance.Squads.Fame.GetClubTier((await client.Ask("GetFriendList")).ToObject<FriendListReply>()!.CricketSquadData!.ClubFame));
        Assert.Null((await client.Ask("GetFriendList")).ToObject<FriendListReply>()!.CricketSquadData);
    }

    [Fact]
    public async Task The_best_hundred_of_the_world_wear_what_nobody_else_may()
    {
        using var client = await Enter(work => Fame.Add(work, ada, 1_000_000));
        var gifts = (await Rank()).GiftItem;
        await client.Ask("ClaimGiftItem", new { GiftID = gifts.EmblemGift.Single(static gift => gift.Value.ID == "F100").Key });
        await client.Ask("SetActiveEmblem", new { EmblemID = "F100" });
        Assert.Contains(gifts.JerseyGift.Values, static jersey => jersey.ID == "F100");

        server.Change(work => work.Get<SquadData>(ada).ManagerFame = 0);
        server.Clock.Advance(TimeSpan.FromDays(8));
        var club = await Rank();
        Assert.DoesNotContain("F100", club.Emblems.Keys);
        Assert.Contains(club.ActiveEmblemID, club.Emblems.Keys);
        Assert.DoesNotContain(club.GiftItem.JerseyGift.Values, static jersey => jersey.ID == "F100");

        async Task<ClubData> Rank() => (await client.Ask("CheckWorkRankWeeklyCalibration")).ToObject<CalibrationReply>()!.ClubData!;
    }

    private async Task<TestClient> Enter(Action<Work> prepare)
    {
        using (var client = await server.Register()) ada = client.Login.ClubData.ID;
        server.Read(work =>
        {
            prepare(work);
            return true;
        });
        var back = await server.Connect();
        await back.LogIn("device");
        return back;
    }
}
