using Quendrix.Game.Debug.Load;
using Quendrix.Server;

namespace Quendrix.Game.Tests.Debug;

public sealed class ClientStressTestTests
{
    [Fact]
    public async Task Managers_who_dont_exist_play_talk_and_give_their_accounts_back()
    {
        using var game = TestGame.LoggedIn();
        var target = StressTarget.Current;
        var test = new ClientStressTest(target, TimeSpan.FromSeconds(1));
        Assert.Contains("to 3 managers, 0 refused", await test.Play(3));
        Assert.Matches(@"3 managers have said [1-9]\d* things and heard [1-9]\d*; 0 were refused(.|\n)*[1-9]\d* of \d+ copies", await test.Talk(3));
        Assert.Equal("1 of 3 logins were answered; 1 could speak, 2 were refused", await test.ShareConnection());
        Assert.Matches(@"[1-9]\d* arrived, [1-9]\d* refused", await test.Shout());
        game.Clock.Advance(TimeSpan.FromMinutes(5));
        Assert.Contains("visits in", await test.ComeAndGo());
        game.OnServer(static work => Assert.All(work.Get<Server.Account.TestAccounts>(Guid.Empty).Loans.Values, until => Assert.True(until <= work.Now)));
    }

    [Fact]
    public async Task A_server_for_players_lends_nobody_to_a_test()
    {
        var folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
        using (var server = GameServer.Start(new GameServerOptions { Folder = folder }))
        {
            var test = new ClientStressTest(new StressTarget(server.SocketAddress, server.SocketAddress, default), TimeSpan.FromSeconds(1));
            Assert.Contains("isn't for developers", (await Assert.ThrowsAsync<InvalidOperationException>(() => test.Play(1))).Message);
        }
        Directory.Delete(folder, recursive: true);
    }
}
