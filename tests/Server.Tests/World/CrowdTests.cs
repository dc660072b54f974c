using Newtonsoft.Json;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Tests.World;

public sealed class CrowdTests : IDisposable
{
    private const int Managers = 6, Days = 14, Thursday = 4, Visits = 4, Requests = 8;

    private readonly TestServer server = new();

    /// <summary>Any other number tells another story.</summary>
    private readonly Random random = new(1);

    private readonly List<TestClient> managers = [];

    private List<Guid> Clubs => managers.ConvertAll(static manager => manager.Login.ClubData.ID);

    public void Dispose()
    {
        managers.ForEach(static manager => manager.Dispose());
        server.Dispose();
    }

    /// <summary>They play in two leagues with the smallest squads, share an alliance until all leave its captain, and miss a whole season.</summary>
    [Fact]
    public async Task Managers_do_what_they_like_for_weeks_and_nothing_breaks()
    {
        for (var i = 0; i < Managers; i++) await Come(i);
        await FoundAlliance();
        for (var day = 1; day <= Days; day++)
        {
            var requests = new List<string>();
            for (var visit = 0; visit < Visits; visit++)
            {
                server.Clock.Advance(TimeSpan.FromHours(24.0 / Visits));
                requests.AddRange(await Visit(random.Next(Managers)));
            }
            List<string> faults = [.. server.FindLostChanges(), .. server.Log.Where(static line => line.Contains("failed"))];
            server.Change(work => faults.AddRange(Soundness.FindFaults(work)));
            Assert.True(faults.Count == 0, string.Join('\n', [.. faults, $"On day {day}, after:", .. requests]));
            if (day == Thursday) await LeaveCaptainAlone();
            if (day == Days / 2) server.Clock.Advance(TimeSpan.FromDays(40));
        }
    }

    private async Task Come(int number)
    {
        // Then the first ones' league isn't for newcomers any more.
        if (number == Managers / 2) server.Clock.Advance(TimeSpan.FromHours(5));
        managers.Add(await server.Register($"{number}", $"Manager {number}"));
        server.Change(work =>
        {
            new Purse(work, work.ManagerOf(Clubs[number])!).Receive(
                Income.Gift, new Goods { Cash = 20_000, Tokens = 500, Xp = 3000, HealthPacks = 50, ConstructionPlans = 20 });
            var squad = work.Get<SquadData>(Clubs[number]);
            foreach (var player in squad.Players.Skip(ValidationUtil.MIN_PLAYER_IN_SQUAD).ToList()) squad.RemovePlayer(player.ID);
            foreach (var player in squad.Players.Take(ValidationUtil.MAX_INJURE_PLAYER))
                (player.InjuryID, player.RecoveryRemain, player.injuryRecoveryDate) = (1, 20, work.Now.AddDays(20));
        });
    }

    private async Task FoundAlliance()
    {
        var founded = (await managers[0].Ask("CreateAlliance", new
        {
            ChannelName = "Asia 1", AllianceName = "Day Larks", Description = "", IsPublic = false, AutoAccept = false, AutoAcceptLevel = 1,
        })).ToObject<AlliancePageReply>()!.Alliance;
        foreach (var manager in managers.Skip(1)) await manager.Ask("JoinAllianceWithKey", new { founded.AllianceKey });
    }

    /// <summary>His alliance has been drawn for the weekend.</summary>
    private async Task LeaveCaptainAlone()
    {
        foreach (var manager in managers) await manager.Try("QuitAlliance", new { manager.Login.ClubData.AllianceID });
    }

    private async Task<List<string>> Visit(int number)
    {
        var (manager, requests) = (managers[number], new List<string>());
        await manager.LogIn($"{number}");
        await manager.Try("UpdateSquadForNextSeason", new { SquadID = manager.Login.CricketSquadData.ID });
        await manager.Try("ParticipateAllianceLeague", new { manager.Login.ClubData.AllianceID, Particepate = true });
        await manager.Ask("GetCupLobbyInfo");
        for (var i = 0; i < Requests; i++)
        {
            var (action, values) = ("", new object());
            server.Change(work => (action, values) = new Whim(work, Clubs[number], Clubs, random).Draw());
            var reply = await manager.Try(action, values);
            requests.Add($"{action} {JsonConvert.SerializeObject(values)}: {reply["Error"] ?? "done"}");
        }
        return requests;
    }
}
