using Quendrix.Model.Players;
using Quendrix.Model.Wire;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Players;

/// <summary>What a manager settles with his own players.</summary>
public sealed class ContractTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task Who_isnt_renewed_leaves_after_his_last_season()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        for (var season = 0; season < 2; season++)
        {
            foreach (var ending in ada.Squad.Players.Where(player => player.ContractDurationWithAge == 1))
                if (ending.Age == ending.RetireAge)
                    Assert.Equal("player_retire_this", await ada.Fail("ExtendPlayerContract", ada.Request(ending)));

            var renewed = ada.Squad.Players.Find(player => player.ContractDuration <= 2 && player.Age < player.RetireAge)!;
            var (cash, seasons) = (ada.Cash, renewed.ContractDuration);
            await ada.Renew(renewed);
            Assert.Equal(cash - renewed.ContractRenewCost, ada.Cash);
            Assert.Equal(seasons + 2, ada.Squad.GetPlayerData(renewed.ID)!.ContractDuration);

            var leaving = ada.Squad.Players.Where(player => player.ContractDurationWithAge == 1).Select(player => player.ID).ToList();
            var all = ada.Squad.Players.Select(player => player.ID).ToList();
            server.Clock.Advance(TimeSpan.FromDays(28));
            await ada.EnterSeason();
            Assert.Equal(all.Except(leaving).Order(), ada.Squad.Players.Select(player => player.ID).Intersect(all).Order());
        }
    }

    [Fact]
    public async Task Who_renews_a_contract_only_to_sell_loses_by_it()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        await ada.Change(static (_, squad) =>
        {
            (squad.Players[0].Age, squad.Players[0].ContractDuration) = (20, 1);
            Balance.Transfers.SetPrices(squad.Players[0]);
        });
        var player = ada.Squad.Players[0];
        Assert.Equal(0, player.SellingPrice);
        await ada.Renew(player);
        var renewed = ada.Squad.GetPlayerData(player.ID)!;
        Assert.InRange(renewed.SellingPrice, 0.01m, player.ContractRenewCost - 0.1m);

        server.Clock.Advance(TimeSpan.FromDays(27));
        await ada.Enter();
        Assert.Equal(renewed.SellingPrice, ada.Squad.GetPlayerData(player.ID)!.SellingPrice);
        server.Clock.Advance(TimeSpan.FromDays(1));
        await ada.EnterSeason();
        var settled = ada.Squad.GetPlayerData(player.ID)!;
        Assert.InRange(settled.SellingPrice, 0.4m * settled.MarketValue, 0.6m * settled.MarketValue);

        var cash = ada.Cash;
        await ada.Sell(settled);
        Assert.Equal(cash + settled.SellingPrice, ada.Cash);
    }

    [Fact]
    public async Task Nobody_is_sold_while_he_plays()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var (league, club) = (ada.Club.LeagueID, ada.Club.ID);
        var match = server.Read(work => work.Look<Schedule>(league).Matches.Find(match => match.IsOf(club)))!;
        await ada.Enter();
        server.Clock.SetUtcNow(match.Time);
        Assert.Equal("error_match_locked", await ada.Fail("SellPlayer", ada.Request(ada.Squad.Players[0])));
    }

    [Theory]
    [InlineData("Grace", "Hopper", "GBR", 42, null)]
    [InlineData(" Grace ", "O'Neill-Łuć", "NZL", 42, null)]
    [InlineData("   ", "Hopper", "GBR", 42, "error_player_name")]
    [InlineData("Grace", "Hop\nper", "GBR", 42, "error_name_signs")]
    [InlineData("Grace", "Hopper", "<b>", 42, "error_nation")]
    [InlineData("Grace", "Hopper", "GBR", 0, "error_shirt_number")]
    [InlineData("Grace", "Hopper", "GBR", 100, "error_shirt_number")]
    [InlineData("Grace", "Hopper", "GBR", -1, "shirt_number_used")]
    public async Task A_player_can_be_renamed(string first, string last, string nation, int number, string? error)
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var (player, other) = (ada.Squad.Players[0], ada.Squad.Players[1]);
        if (number < 0) number = other.ShirtNumber;
        else if (ada.Squad.TryToFindPlayerUsingShirtNumber(number, out _)) number++;
        var request = new { SquadID = ada.Squad.ID, PlayerID = player.ID, FirstName = first, LastName = last, Nationality = nation, ShirtNumber = number };
        if (error != null)
        {
            Assert.Equal(error, await ada.Fail("ChangePlayerDetail", request));
            return;
        }
        var tokens = ada.Tokens;
        await ada.Ask<ServerReply>("ChangePlayerDetail", request);
        await ada.Ask<ServerReply>("ChangePlayerDetail", request with { ShirtNumber = player.ShirtNumber });
        player = ada.Squad.Players[0];
        Assert.Equal((first.Trim(), last, nation, tokens - 5), (player.FirstName, player.LastName, player.Nationality, ada.Tokens));
    }

    [Fact]
    public async Task A_player_learns_one_thing_at_a_time()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var bowler = ada.Squad.Players.Find(player => player is { Role: "BL", HasSpeciality: false })!;
        await Learn("TrainRole", new { Role = "AR", Pause = false });
        Assert.Equal("error_learns_already", await Refuse("TrainSpeciality", new { Speciality = CricketSpeciality.CATCHER, Pause = false }));
        await Learn("TrainRole", new { Role = "AR", Pause = true });
        await Learn("TrainSpeciality", new { Speciality = CricketSpeciality.CATCHER, Pause = false });
        Assert.Equal((false, "AR", true, CricketSpeciality.CATCHER),
            (bowler.IsTrainingRole, bowler.CurrentRoleTraining, bowler.IsTrainingSpeciality, bowler.CurrentSpecialityTraining));

        await Refuse("TrainSpeciality", new { Speciality = CricketSpeciality.POWERBATSMEN, Pause = false });
        await Refuse("TrainSpeciality", new { Speciality = Guid.NewGuid(), Pause = false });
        await Refuse("TrainRole", new { Role = "BT", Pause = false });

        async Task Learn(string action, object values)
        {
            await ada.Ask<ServerReply>(action, Merge(values));
            bowler = ada.Squad.GetPlayerData(bowler.ID)!;
        }

        Task<string> Refuse(string action, object values) => ada.Fail(action, Merge(values));

        object Merge(object values)
        {
            var request = Newtonsoft.Json.Linq.JObject.FromObject(values);
            (request["SquadID"], request["PlayerID"]) = (ada.Squad.ID, bowler.ID);
            return request;
        }
    }

    [Fact]
    public async Task Promoters_make_a_player_famous_and_keep_him_in_the_club_meanwhile()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var player = ada.Squad.Players[0];
        var (cash, tokens, fame) = (ada.Cash, ada.Tokens, player.PlayerFame);
        var cost = await ada.AskPromoters(player);
        await ada.Promote(player);
        Assert.Equal((cash - fame, tokens - 2), (ada.Cash, ada.Tokens));
        Assert.Equal((fame, 2), (cost.Cash, cost.Token));
        Assert.Equal(fame + 40, ada.Squad.Players[0].PlayerFame);
        Assert.True(ada.Club.Promoter is { Working: true } && ada.Club.Promoter.GetFameDiff(player.ID) == 40);
        Assert.Equal("error_promoted", await ada.Fail("SellPlayer", ada.Request(player)));
        Assert.Equal("error_promotion_runs", await ada.Fail("RegisterPromoter", new { ClubID = ada.Club.ID, PlayerID = new[] { ada.Squad.Players[1].ID } }));

        await ada.StopPromotion();
        Assert.Equal(fame, ada.Squad.Players[0].PlayerFame);

        await ada.Promote(player);
        server.Clock.Advance(TimeSpan.FromDays(2));
        var over = await ada.Ask<PromotionReply>("GetPromoterData", new { });
        Assert.True(over.PromoterData is { Working: false, Players.Count: 0 });
        Assert.Equal(fame + 40, ada.Squad.Players[0].PlayerFame);
        Assert.Equal("collect_club_fame", await ada.Fail("RegisterPromoter",
            new { ClubID = ada.Club.ID, PlayerID = ada.Squad.Players.Take(3).Select(player => player.ID) }));
    }

    [Fact]
    public async Task Every_player_of_every_club_has_a_card()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var rival = server.Read(work => work.Look<League>(ada.Club.LeagueID).Bots[0]);
        var players = server.Read(work => work.Look<Quendrix.Model.Squad.SquadData>(rival).Players);
        server.Clock.Advance(TimeSpan.FromDays(5));
        await ada.Enter();
        var view = (await ada.Ask<PlayerViewReply>("GetPlayerView", new { PlayerID = players[0].ID, ClubID = rival, LeagueLevel = 1 })).PlayerView;
        Assert.Equal((players[0].ID, players[0].LastName), (view.ID, view.LastName));
        Assert.True(view.Stats.MatchesPlayed > 0);
        Assert.Equal(view.CAScore, (view.BattingCAScore + view.BowlingCAScore + view.FieldingCAScore) / 3, 0.1);
        Assert.Equal("error_player_gone", await ada.Fail("GetPlayerView", new { PlayerID = players[0].ID, ClubID = ada.Club.ID, LeagueLevel = 1 }));
        Assert.Equal("error_player_gone", await ada.Fail("GetPlayerView", new { PlayerID = players[0].ID, ClubID = Guid.NewGuid(), LeagueLevel = 1 }));
    }

    public void Dispose() => server.Dispose();
}
