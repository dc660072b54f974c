using Quendrix.Server.Actions;
using Quendrix.Server.Transport;

namespace Quendrix.Server.Tests.Transport;

public sealed class WireVersionTests
{
    [Fact]
    public void It_rises_with_each_action_and_is_always_the_same_for_the_same()
    {
        var now = WireVersion.Of(ActionTable.Methods);
        Assert.Equal(GameServer.Version, $"{now}");
        Assert.All(ActionTable.Methods.Take(20), action => Assert.True(WireVersion.Of(ActionTable.Methods.Where(other => other != action)) < now));
    }
}
