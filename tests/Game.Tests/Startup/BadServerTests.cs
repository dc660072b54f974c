using Quendrix.Game.Core;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Startup;

/// <summary>Nobody waits for ever before a server that can be reached but doesn't make sense.</summary>
public class BadServerTests
{
    private static readonly Dictionary<string, (Action<AnsweringServer> Spoil, string LoggedError, string Message, string Button)> servers = new()
    {
        ["talks nonsense"] = (server => server.Nonsense = [1, 2, 3], "unreadable reply", "The server's answer can't be read.", "Restart"),
        ["says nothing"] = (server => server.Nonsense = [], "", "(Error Code: 1002)", "Restart"),
        ["forgets the squad"] = (
            server => server.Answers["Authenticate"] = static _ => new { UserData = new { }, ClubData = new { } },
            "CricketSquadData can't be read", "Something went wrong", "Restart"),
        ["sends a squad without players"] = (
            server => server.Answers["Authenticate"] = static _ =>
                new { UserData = new { }, ClubData = new { }, CricketSquadData = new { Players = (string?)null } },
            "the login can't be read", "Something went wrong", "Restart"),
    };

    public static TheoryData<string> Servers => [.. servers.Keys];

    [Theory, MemberData(nameof(Servers))]
    public void A_server_that_makes_no_sense_is_told_and_a_restart_recovers(string fault)
    {
        var (spoil, error, message, button) = servers[fault];
        if (error.Length > 0) ErrorLog.Expect(error);
        using var server = new AnsweringServer();
        spoil(server);
        using var game = new TestGame();
        game.PublishSheet("ServerInfo", $"Versions,Production\r\n1.0.0,{server.Address.Socket}");
        game.SkipLogo();
        game.WaitUntil(() => game.Scene == LoadSceneManager.LOADING);
        game.Pass(0.5f);
        if (server.Nonsense is []) game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.WaitFor(message);

        game.PublishSheet("ServerInfo", null);
        game.Press(button);
        game.PlayUntil(LoadSceneManager.HOME);
    }
}
