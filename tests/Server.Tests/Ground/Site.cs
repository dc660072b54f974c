using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;

namespace Quendrix.Server.Tests.Ground;

/// <summary>A manager who builds.</summary>
internal sealed class Site : IDisposable
{
    private readonly TestServer server;
    private TestClient client;

    private Site(TestServer server, TestClient client) => (this.server, this.client) = (server, client);

    public LoginReply Login => client.Login;

    public ClubData Club => client.Login.ClubData;

    public UserData User => client.Login.UserData;

    public TestClient Client => client;

    public static async Task<Site> Open(TestServer server, Action<UserData, ClubData>? change = null)
    {
        var site = new Site(server, await server.Register());
        if (change != null) await site.Change(change);
        return site;
    }

    /// <summary>Changes what the server knows of him.</summary>
    public async Task Change(Action<UserData, ClubData> change)
    {
        server.Read(work =>
        {
            change(work.Get<ManagerAccount>(User.ID).User, work.Get<ClubData>(Club.ID));
            return true;
        });
        await Enter();
    }

    public async Task Enter()
    {
        client.Dispose();
        client = await server.Connect();
        await client.LogIn("device");
    }

    public async Task<T> Ask<T>(string action, object? values = null) where T : ServerReply =>
        (await client.Ask(action, values)).ToObject<T>()!;

    public Task<UpgradeReply> Build(FacilityType facility) =>
        Ask<UpgradeReply>("UpgradeFacility", new { FacilityType = facility, ClubID = Club.ID });

    public void Dispose() => client.Dispose();
}
