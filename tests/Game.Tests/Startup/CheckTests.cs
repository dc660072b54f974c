using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;

namespace Quendrix.Game.Tests.Startup;

/// <summary>Whether the game is open, and to whom, stands in sheets that are read before the first connection.</summary>
public class CheckTests
{
    [Theory]
    [InlineData("1.0.0,Offline,Online,Online", "The groundsmen are at work", "Try again")]
    [InlineData("1.0.0,online,Online,Online", "The groundsmen are at work", "Try again")]
    [InlineData("0.9.0,Offline,Online,Online", "The groundsmen are at work", "Try again")]
    [InlineData("1.0.0,Offline,Online,Online,\"Back at noon, or so.\",,Tea break,Wait", "Back at noon, or so.", "Wait")]
    [InlineData("0.9.0|1.0.1,Online,Online,Online", "Get the new version", "Get new version")]
    [InlineData("0.9.0|0.9.1,Online,Online,Online", "This server is older than your game", "Try again")]
    [InlineData("1.0.0,Online,Online", "(Error Code: 4014)", "Restart")]
    [InlineData("<html>Sign in to the network of this hotel</html>", "(Error Code: 4014)", "Restart")]
    [InlineData("", "(Error Code: 4000)", "Restart")]
    public void A_closed_door_is_explained_and_opens_again(string sheet, string message, string button)
    {
        using var game = new TestGame();
        game.PublishSheet("SupportedVersion", sheet);
        game.SkipLogo();
        game.WaitFor(message);
        Assert.Equal(LoadSceneManager.SPLASH, game.Scene);

        game.PublishSheet("SupportedVersion", null);
        game.Press(button);
        Assert.Equal(button == "Get new version" ? [new Uri(Links.Find("rate"))] : [], game.Desktop.OpenedLinks);
        game.PlayUntil(LoadSceneManager.TUTORIAL);
    }

    [Fact]
    public void Each_version_finds_its_own_server()
    {
        using var game = new TestGame();
        game.PublishSheet("ServerInfo", "Versions,Production\r\n0.9.0,ws://127.0.0.1:2/\r\n1.0.0,\r\n1.0.0|1.0.1,ws://127.0.0.1:1/\r\n1.0.0,ws://127.0.0.1:2/");
        game.SkipLogo();
        game.WaitFor("(Error Code: 1002)");
        Assert.Equal(1, NetworkController.Instance.Servers[ServerSelect.Production].Socket.Port);
    }
}
