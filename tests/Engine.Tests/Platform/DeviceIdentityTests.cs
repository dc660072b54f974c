using Quendrix.Engine.Platform;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Platform;

public sealed class DeviceIdentityTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void It_stays_the_same_and_out_of_the_log()
    {
        var id = DeviceIdentity.Open(folder);
        Assert.Equal(id, DeviceIdentity.Open(folder));
        Assert.NotEqual(Guid.Empty, Guid.Parse(id));

        Log.Info($"Refused: {{\"DeviceID\":\"{id.ToUpperInvariant()}\"}}");
        Assert.Equal("Refused: {\"DeviceID\":\"***\"}", ErrorLog.Lines().Last());
    }

    [Fact]
    public void A_damaged_one_is_kept_beside_the_new_one()
    {
        var file = Path.Combine(folder, "device");
        File.WriteAllText(file, "65f795fe-ae7d-40b1");
        var id = DeviceIdentity.Open(folder);
        Assert.Equal(id, File.ReadAllText(file));
        Assert.Equal("65f795fe-ae7d-40b1", File.ReadAllText(file + ".damaged"));
    }
}
