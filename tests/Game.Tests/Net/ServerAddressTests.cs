using Quendrix.Game.Net;

namespace Quendrix.Game.Tests.Net;

public sealed class ServerAddressTests
{
    [Theory]
    [InlineData("http://127.0.0.1:5123", "ws://127.0.0.1:5123/PublicGatewayWS/")]
    [InlineData("https://cricket.example", "wss://cricket.example/PublicGatewayWS/")]
    [InlineData("127.0.0.1:5123", null)]
    [InlineData("file:///tmp/server", null)]
    [InlineData("", null)]
    public void An_address_that_can_not_be_a_servers_is_none(string text, string? socket) =>
        Assert.Equal(socket, ServerAddress.TryParse(text)?.Socket.ToString());
}
