using Quendrix.Model.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Squad;

public sealed class SquadActionsTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task A_legal_line_up_is_kept_and_an_illegal_one_changes_nothing()
    {
        using var client = await server.Register();
        var squad = client.Login.CricketSquadData;

        squad.Batters.Reverse();
        await client.Ask("UpdateSquadData", Save(squad));
        Assert.Equal(squad.Batters, await ReadBatters(client));

        var legal = squad.Batters.ToList();
        var reserve = squad.LineUp.Last();
        (var role, reserve.Role) = (reserve.Role, (SquadRole)5);
        Assert.Equal("error_squad_rules", await client.Fail("UpdateSquadData", Save(squad)));
        reserve.Role = role;
        (var bowler, squad.Bolwers[5]) = (squad.Bolwers[5], squad.WicketKeepers[0]);
        Assert.Equal("error_squad_rules", await client.Fail("UpdateSquadData", Save(squad)));
        squad.Bolwers[5] = bowler;
        squad.Batters[0] = squad.Batters[1];
        Assert.Equal("error_squad_rules", await client.Fail("UpdateSquadData", Save(squad)));
        squad.LineUp[0].PlayerID = Guid.NewGuid();
        Assert.Equal("error_squad_players", await client.Fail("UpdateSquadData", Save(squad)));
        Assert.Equal(legal, await ReadBatters(client));
    }

    [Fact]
    public async Task Nobody_changes_a_squad_that_plays()
    {
        using var client = await server.Register();
        var club = client.Login.ClubData;
        var match = server.Read(work => work.Look<Schedule>(club.LeagueID).Matches.Find(match => match.IsOf(club.ID)))!;
        using var later = await server.Connect();
        await later.LogIn("device");

        server.Clock.SetUtcNow(match.Time.AddMinutes(-1));
        Assert.Equal("error_match_locked", await later.Fail("UpdateSquadData", Save(later.Login.CricketSquadData)));

        server.Clock.SetUtcNow(match.Time.AddMinutes(10));
        await later.Ask("UpdateSquadData", Save(later.Login.CricketSquadData));
    }

    [Fact]
    public async Task Tired_players_recover_every_three_hours()
    {
        using var client = await server.Register();
        var squad = client.Login.CricketSquadData;

        server.Clock.Advance(TimeSpan.FromHours(7));
        var reply = await client.Ask("GetSquadData", new { SquadID = squad.ID });

        // Two periods have passed; the third is under way.
        Assert.Equal(squad.LastUpdatedCondition.AddHours(6), (DateTime)reply["CricketSquadData"]!["LastUpdatedCondition"]!);
    }

    public void Dispose() => server.Dispose();

    private static object Save(SquadData squad) => new
    {
        Formation = squad.LineUp,
        SubSquad = new { BattingList = squad.Batters, BowlerList = squad.Bolwers, WicketKeeperList = squad.WicketKeepers },
        Tactics = squad.NewTactics,
    };

    private static async Task<List<Guid>> ReadBatters(TestClient client)
    {
        var reply = await client.Ask("GetSquadData", new { SquadID = client.Login.CricketSquadData.ID });
        return reply["CricketSquadData"]!["Batters"]!.ToObject<List<Guid>>()!;
    }
}
