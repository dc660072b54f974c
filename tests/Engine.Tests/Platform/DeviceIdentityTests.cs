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
    public void Two_games_that_start_for_the_first_time_at_once_share_one()
    {
        for (var start = 0; start < 20; start++)
        {
            var ids = new string[8];
            Parallel.For(0, ids.Length, new ParallelOptions { MaxDegreeOfParallelism = ids.Length }, game => ids[game] = DeviceIdentity.Open(folder));
            Assert.Single(ids.Distinct());
            Assert.Equal([Path.Combine(folder, "device")], Directory.GetFiles(folder));
            File.Delete(Path.Combine(folder, "device"));
        }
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
