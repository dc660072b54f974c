using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Wire;
using Quendrix.Server;

namespace Quendrix.Game.Tests.Club;

/// <summary>Buying, choosing and selling on the real server. After each step game and server agree about the club.</summary>
public sealed class ClubCollectionTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly GameServer server;

    public ClubCollectionTests()
    {
        server = GameServer.Start(new GameServerOptions { Folder = Path.Combine(window.Folder, "server"), Clock = window.Clock, Seed = 1 });
        NetworkController.Instance.Servers[ServerSelect.Production] = new ServerAddress(server.SocketAddress, server.HttpAddress);
        NetworkController.Instance.StartNewConnection();
        (UserManager.Instance.UserData, UserManager.Instance.ClubData) =
            Enter(NetworkController.Instance.AutoRegister("device", "Ada", skipTutorial: true, Guid.Empty));
        UserManager.Instance.GetJerseyAndEmblemParts();
        window.WaitUntil(() => UserManager.Instance.EmblemAndJerseyPartsLoaded);
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static int Tokens => UserManager.Instance.UserData!.goldCoin;

    public void Dispose()
    {
        window.Dispose();
        server.Dispose();
    }

    [Fact]
    public void The_first_custom_emblem_is_free_and_opens_the_whole_choice()
    {
        var before = Tokens;
        var image = window.Stage.Kept.Add(new EmblemImage { IsOwn = true });
        var fewParts = UserManager.Instance.EmblemParts!.Symbol.Count;

        var first = Design("001", "002");
        Do(ClubEmblemHelper.AddNewEmblem(first));
        Assert.Equal((first.ID, before), (Club.ActiveEmblemID, Tokens));
        Assert.Equal(EmblemManager.GetEmblemImage(first), image.Sprite);
        window.WaitUntil(() => UserManager.Instance.EmblemAndJerseyPartsLoaded);
        Assert.True(UserManager.Instance.EmblemParts.Symbol.Count > fewParts);

        var second = Design("001", "003");
        Do(ClubEmblemHelper.AddNewEmblem(second));
        Assert.Equal("001003000001#ffffff#353535", Club.ActiveEmblemID);
        Assert.Equal(before - second.TokenPrice, Tokens);
        Assert.InRange(second.TokenPrice, 1, 20);
    }

    [Fact]
    public void Ready_made_jerseys_are_bought_worn_and_sold()
    {
        var (old, before) = (Club.ActiveJersey, Tokens);
        var image = window.Stage.Kept.Add(new JerseyImage { IsOwn = true });
        var jersey = JerseyManager.AllUniqueJerseys!.First(static jersey => jersey.ID == "R1");
        Do(ClubJerseyHelper.AddNewJersey(new ClubJerseyData(jersey)));
        Do(ClubJerseyHelper.AddNewJersey(new ClubJerseyData(jersey)));
        Assert.Equal(("R1", 2, before - 2 * jersey.TokenPrice), (Club.ActiveJersey, Club.GetJerseyOwnedById("R1"), Tokens));

        Assert.Equal("R1", image.Jersey?.ID);
        Assert.Contains($"\"currentGBars\":{before},", File.ReadLines(Path.Combine(window.Folder, "analytics.txt")).First());

        Do(ClubJerseyHelper.UpdateCurrentJersey(old));
        Assert.Equal(old, image.Jersey?.ID);
        Do(ClubJerseyHelper.RemoveJersey("R1"));
        Do(ClubJerseyHelper.RemoveJersey("R1"));
        Assert.False(ClubJerseyHelper.IsJerseyAvailable("R1"));
        Assert.Equal(before - 2 * jersey.TokenPrice + 2, Tokens);
    }

    [Fact]
    public void What_the_server_refuses_changes_nothing()
    {
        ClubEmblemData Ready(string id) => new(EmblemManager.AllUniqueEmblems!.First(emblem => emblem.ID == id));

        Refuse(ClubEmblemHelper.UpdateCurrentEmblem("R1"), "error_not_owned");
        Refuse(ClubEmblemHelper.RemoveEmblem(Club.ActiveEmblemID), "error_in_use");
        Refuse(ClubJerseyHelper.UpdateCurrentJersey("R1"), "error_not_owned");
        Refuse(ClubJerseyHelper.RemoveJersey(Club.ActiveJersey), "error_in_use");
        Refuse(ClubEmblemHelper.AddNewEmblem(Ready("F1")), "error_locked");
        Refuse(ClubEmblemHelper.AddNewEmblem(Design("001", "999")), "error_not_on_offer");
        Refuse(ClubEmblemHelper.AddNewEmblem(Design("010", "001")), "error_not_on_offer");
        Do(ClubEmblemHelper.AddNewEmblem(Ready("P1")));
        Do(ClubEmblemHelper.AddNewEmblem(Ready("P2")));
        var cheap = Ready("P3");
        cheap.TokenPrice = 1;
        Refuse(ClubEmblemHelper.AddNewEmblem(cheap), "error_tokens");
    }

    private static ClubEmblemData Design(string shape, string pattern)
    {
        string[] parts = [shape, pattern, "000", "001", "#ffffff", "#353535"];
        var emblem = new ClubEmblemData { Name = "Custom Emblem", EmblemParts = parts };
        UserManager.Instance.CalculateEmblemPrice(emblem);
        emblem.ConsturctId();
        return emblem;
    }

    private void Do<T>(ServerCall<T> call) where T : class
    {
        Assert.Equal("", Ask(call));
        AssertAgreement();
    }

    private void Refuse<T>(ServerCall<T> call, string error) where T : class
    {
        Assert.Equal(error, Ask(call));
        AssertAgreement();
    }

    private void AssertAgreement()
    {
        var (user, club) = Enter(NetworkController.Instance.Login(null, "device"));
        Assert.Equal(Describe(user, club), Describe(UserManager.Instance.UserData!, Club));
    }

    /// <returns>Why it was refused; empty when it wasn't.</returns>
    private string Ask<T>(ServerCall<T> call) where T : class
    {
        string? answer = null;
        call.Then(_ => answer = "").Otherwise(error => answer = error);
        window.WaitUntil(() => answer is not null);
        return answer!;
    }

    private (UserData, ClubData) Enter(ServerCall<JObject> call)
    {
        JObject? reply = null;
        Ask(call.Then(answer => reply = answer));
        var login = LoginReply.Read(reply!, Assert.Fail);
        return (login.UserData, login.ClubData);
    }

    private static string Describe(UserData user, ClubData club) => JsonConvert.SerializeObject(new
    {
        user.goldCoin,
        club.ActiveEmblemID, club.Emblems, club.FreeEmblem, club.ClaimedCustomEmblem,
        club.ActiveJersey, club.Jerseys, club.FreeJersey, club.ClaimedCustomJersey,
    }, Formatting.Indented);
}
