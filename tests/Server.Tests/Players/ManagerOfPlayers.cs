using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;

namespace Quendrix.Server.Tests.Players;

/// <summary>A manager who buys, sells and renews, and knows what he has from the server's answers alone.</summary>
public sealed class ManagerOfPlayers(TestServer server, string device) : IDisposable
{
    private TestClient client = new();

    public SquadData Squad { get; private set; } = new();

    public ClubData Club { get; private set; } = new();

    public decimal Cash { get; private set; }

    public int Tokens { get; private set; }

    public List<PlayerData> Premium { get; private set; } = [];

    public static async Task<ManagerOfPlayers> Begin(TestServer server, string device = "device")
    {
        var manager = new ManagerOfPlayers(server, device);
        using (await server.Register(device)) { }
        await manager.Enter();
        return manager;
    }

    /// <summary>Gives him what he could have earned, or takes what he had to pay.</summary>
    public Task Earn(decimal cash, int tokens) =>
        Change((user, _) => (user.money, user.goldCoin) = (user.money + cash, user.goldCoin + tokens));

    /// <summary>Changes what the server has of him.</summary>
    public async Task Change(Action<UserData, SquadData> change)
    {
        server.Read(work =>
        {
            change(work.Get<ManagerAccount>(client.Login.UserData.ID).User, work.Get<SquadData>(Club.ID));
            return true;
        });
        await Enter();
    }

    public async Task EnterSeason()
    {
        await Ask<ServerReply>("UpdateSquadForNextSeason", new { SquadID = Squad.ID });
        await Enter();
    }

    public async Task Enter()
    {
        client.Dispose();
        client = await server.Connect();
        await client.LogIn(device);
        Take(new ServerReply
        {
            CricketSquadData = client.Login.CricketSquadData, ClubData = client.Login.ClubData, CurrentInAppItem = client.Login.UserData.ItemCounts,
        });
        Premium = client.Login.SpecialTransferPlayers!.Players;
    }

    public async Task<List<PlayerData>> LookAtMarket()
    {
        var reply = await Ask<TransferListReply>("GetTransferPlayer", new { LeagueID = Club.LeagueID });
        return reply.TransferPlayers.FindAll(player => !reply.SoldPlayers.Exists(sold => sold.PlayerID == player.ID));
    }

    public Task Buy(PlayerData player) => Ask<PurchaseReply>("BuyTransferPlayer", BuyRequest(player));

    public async Task BuyPremium(PlayerData player)
    {
        var reply = await Ask<PremiumPurchaseReply>("BuySpecialTransferPlayer", new { ClubID = Club.ID, PlayerID = player.ID });
        Premium = reply.NewSpecialTransferPlayersData.Players;
    }

    public async Task RefreshPremium(bool byToken) => Premium = (await Ask<SpecialTransferReply>(
        "RegenerateSpecialTransferPlayer", new { ClubID = Club.ID, RefreshByToken = byToken })).SpecialTransferPlayer.Players;

    public Task Sell(PlayerData player) => Ask<ServerReply>("SellPlayer", Request(player));

    public Task Renew(PlayerData player) => Ask<ServerReply>("ExtendPlayerContract", Request(player));

    public Task Promote(params PlayerData[] players) =>
        Ask<PromotionReply>("RegisterPromoter", new { ClubID = Club.ID, PlayerID = players.Select(player => player.ID) });

    public Task<PromoterCostReply> AskPromoters(PlayerData player) => Ask<PromoterCostReply>("GetRegisterCost", new { Players = new[] { player.ID } });

    public Task StopPromotion() => Ask<PromotionReply>("UnRegisterPromoter", new { ClubID = Club.ID });

    /// <summary>Asks for something that must be refused and change nothing, and gives the reason.</summary>
    public async Task<string> Fail(string action, object values)
    {
        var before = await Remember();
        var error = await client.Fail(action, values);
        Assert.Equal(before, await Remember());
        return error;
    }

    public object BuyRequest(PlayerData player) => new { LeagueID = Club.LeagueID, PlayerID = player.ID, ClubID = Club.ID };

    public object Request(PlayerData player) => new { SquadID = Squad.ID, PlayerID = player.ID, LeagueLevel = Club.ClubLevel };

    public async Task<T> Ask<T>(string action, object values) where T : ServerReply
    {
        var reply = (await client.Ask(action, values)).ToObject<T>()!;
        Take(reply);
        return reply;
    }

    public void Dispose() => client.Dispose();

    private void Take(ServerReply reply)
    {
        Squad = reply.CricketSquadData ?? Squad;
        Club = reply.ClubData ?? Club;
        foreach (var player in reply.CricketPlayerList ?? []) Squad.UpdatePlayerData(player);
        if (reply.CurrentInAppItem is { } items) (Cash, Tokens) = (items.Cash!.Value, (int)items.Token!);
    }

    private async Task<string> Remember()
    {
        var login = await client.LogIn(device);
        return string.Join('\n', new[] { "UserData", "ClubData", "CricketSquadData", "SpecialTransferPlayers" }
            .Select(key => login[key]!.ToString(Formatting.None)));
    }
}
