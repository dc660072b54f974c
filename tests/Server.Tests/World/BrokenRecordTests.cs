using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Server.Alliance;
using Quendrix.Server.Alliance.Playoffs;
using Quendrix.Server.Cup;
using Quendrix.Server.Live;
using Quendrix.Server.Social;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.World;

public sealed class BrokenRecordTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// A manager's opponent has no players, he himself no list of friends, his alliance a request of somebody unknown, another one no squad; cups
    /// have no clubs, and at the end of its season a league has one that isn't there.
    /// </summary>
    [Fact]
    public async Task What_breaks_is_left_out_and_everybody_plays_on()
    {
        using var ada = await server.Register();
        // For a moment hers isn't for newcomers, so that the next one plays elsewhere.
        var league = ada.Login.ClubData.LeagueID;
        server.Change(work => work.Get<League>(league).Level = 2);
        using var grace = await server.Register("grace", "Grace");
        server.Change(work => work.Get<League>(league).Level = 1);
        var (club, stranger, alliance) = (ada.Login.ClubData.ID, grace.Login.ClubData.ID, await Join(ada));
        server.Change(work =>
        {
            var first = work.Look<Schedule>(league).Matches.Find(match => match.IsOf(club))!;
            work.Get<SquadData>(first.Home == club ? first.Away : first.Home).Players.Clear();
            work.Get<AllianceBook>(alliance).Requests[stranger] = new AllianceItemRequestedModel();
            work.Get<FriendBook>(club).Asked = null!;
        });
        await GoOn(days: 4);
        var cup = Guid.Empty;
        server.Change(work =>
        {
            cup = work.Look<AllianceCampaign>(alliance).League;
            work.Get<AllianceCampaign>(work.Look<AllianceLeague>(cup).Alliances.Keys.First(other => other != alliance)).Squad = null!;
            foreach (var timed in new CupCalendar(work).Settle()) work.Get<TimedCup>(timed.ID).Clubs.Clear();
        });
        await GoOn(days: 4);

        Assert.Equal([Walkover.Nobody, .. Enumerable.Repeat(Walkover.None, 7)], await GetResults(ada));
        Assert.Equal(Enumerable.Repeat(Walkover.None, 8), await GetResults(grace));
        server.Change(work =>
        {
            Assert.All(work.All<PlayedMatch>().SelectMany(static match => match.Incomes.Values), static income => Assert.True(income.IsBooked));
            Assert.Equal(4, work.Look<AllianceLeague>(cup).Places.Count);
            Assert.Contains(work.Look<AllianceLeague>(cup).Results.Values, static match => match.HomeResult == MatchResult.WinNormal);
            Assert.True(work.Look<AllianceData>(alliance).Member[club].HasLeagueReward);
        });

        await GoOn(days: 20);
        server.Change(work =>
        {
            var season = work.Get<League>(league);
            season.Bots.Add(Guid.NewGuid());
            season.Clubs.Add(season.Bots[^1]);
        });
        foreach (var client in new[] { ada, grace }) await client.Ask("UpdateSquadForNextSeason", new { SquadID = client.Login.CricketSquadData.ID });
        await GoOn(days: 1);
        foreach (var client in new[] { ada, grace })
        {
            Assert.Equal([Walkover.None], await GetResults(client));
            Assert.True(client.Login.ClubData.HasTournamentRewardToClaim);
            Assert.Equal(GetNextLevel(client.Login.ClubData.TournamentReward!), client.Login.ClubData.ClubLevel);
        }
        Assert.Distinct(server.Log);
        Assert.DoesNotContain(server.Log, static line => line.StartsWith("A league of the alliances"));

        async Task GoOn(int days)
        {
            server.Clock.Advance(TimeSpan.FromDays(days));
            await ada.LogIn("device");
            await grace.LogIn("grace");
        }
    }

    /// <summary>The leagues of all alliances wait for what their server can't do then.</summary>
    [Fact]
    public async Task An_alliance_without_a_list_of_members_keeps_nobody_from_playing()
    {
        using var ada = await server.Register();
        var alliance = await Join(ada);
        server.Change(work => work.Get<AllianceData>(work.All<AllianceData>().First(other => other.ID != alliance).ID).Member = null!);
        for (var day = 0; day < 7; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            await ada.Ask("GetNews");
        }
        Assert.Equal(7, (await GetResults(ada)).Count);
    }

    /// <summary>They are more than can be counted, and there is no list for those of cups.</summary>
    [Fact]
    public async Task Who_can_have_no_prizes_plays_on_and_others_have_theirs()
    {
        using var ada = await server.Register();
        using var grace = await server.Register("grace", "Grace");
        var (club, stranger) = (ada.Login.ClubData.ID, grace.Login.ClubData.ID);
        server.Change(work =>
        {
            var broken = work.Get<ClubData>(stranger);
            (broken.HasTournamentRewardToClaim, broken.TournamentReward) = (true, new TournamentRewardData { CashPrice = decimal.MaxValue });
            broken.UnclaimedRewards = null!;
            foreach (var cup in new CupCalendar(work).Settle())
                work.Get<TimedCup>(cup.ID).Clubs.AddRange([new CupClub { ID = club }, new CupClub { ID = stranger }]);
        });
        server.Clock.Advance(TimeSpan.FromDays(League.Days + 1));
        await ada.LogIn("device");
        Assert.Equal(Balance.Cups.Lengths.Length, ada.Login.ClubData.UnclaimedRewards.Count);
        foreach (var client in new[] { ada, grace }) await client.Ask("UpdateSquadForNextSeason", new { SquadID = client.Login.CricketSquadData.ID });
        server.Change(work => Assert.All([club, stranger], id => Assert.True(work.Look<League>(work.Look<ClubData>(id).LeagueID).IsRunning(work.Now))));
    }

    /// <summary>Each new league looks for free ones among them.</summary>
    [Fact]
    public async Task When_clubs_of_the_computers_are_gone_seasons_and_newcomers_begin_all_the_same()
    {
        using var ada = await server.Register();
        var league = ada.Login.ClubData.LeagueID;
        server.Change(work =>
        {
            work.Add(Guid.Empty, new Neighbour { Club = Guid.NewGuid() });
            work.Get<League>(league).Clubs[0] = Guid.NewGuid();
        });
        using var grace = await server.Register("grace", "Grace");
        server.Clock.Advance(TimeSpan.FromDays(League.Days + 1));
        await ada.Ask("UpdateSquadForNextSeason", new { SquadID = ada.Login.CricketSquadData.ID });
    }

    private static int GetNextLevel(TournamentRewardData season) =>
        LeagueLadder.GetNextLevel(season.Level, season.Place, League.Size, Balance.Leagues.HighestLevel);

    /// <summary>Of the matches in the manager's league that are over.</summary>
    private static async Task<List<Walkover>> GetResults(TestClient client) =>
    [
        .. (await client.Ask("GetFixture")).ToObject<FixtureReply>()!.MyFixture
            .Where(static match => match is { LeagueType: CompetitiveType.League, MatchDone: true }).Select(static match => match.Walkover),
    ];

    private static async Task<Guid> Join(TestClient client)
    {
        var list = (await client.Ask("GetAllianceMember", new { ChannelName = "Asia 1" })).ToObject<AllianceListReply>()!.AllianceList;
        var open = list.First(static alliance => alliance is { AutoAccept: true, MinManagerLevelToJoin: <= 1, Member.Count: < 20 });
        await client.Ask("JoinAlliance", new { AllianceID = open.ID });
        return open.ID;
    }
}
