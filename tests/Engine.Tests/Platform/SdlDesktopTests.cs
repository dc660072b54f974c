using Quendrix.Engine.Platform;

namespace Quendrix.Engine.Tests.Platform;

public sealed class SdlDesktopTests
{
    [Fact]
    public void Those_who_help_read_what_the_machine_is_but_not_whose()
    {
        var desktop = new SdlDesktop("the device's secret");
        Assert.Matches(@"\d+ × \w+, [1-9]\d+ MB, graphics by .+", desktop.Hardware);
        Assert.All([Environment.MachineName, desktop.DeviceId], secret => Assert.DoesNotContain(secret, desktop.Hardware));
    }
}
