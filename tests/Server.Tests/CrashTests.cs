using System.Diagnostics;

namespace Quendrix.Server.Tests;

public sealed class CrashTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;

    /// <summary>How often the server dies. bench/crash.sh asks for more than the suite.</summary>
    private static int Kills => int.Parse(Environment.GetEnvironmentVariable("QUENDRIX_KILLS") ?? "1");

    [Fact]
    public async Task A_server_killed_while_it_writes_remembers_all_that_it_answered()
    {
        var answered = 0;
        for (var kill = 0; kill <= Kills; kill++)
        {
            using var process = new ServerProcess(folder);
            using var client = await TestClient.Connect(process.Address);
            await client.Register("device", "Ada");

            // The one request under way may or may not have been stored.
            var remembered = int.Parse("0" + client.Login.UserData.TutorialCheckPoint);
            Assert.InRange(remembered, answered, answered + 1);
            answered = remembered;
            await client.Ask("TutorialCheckPoint", new { Milestone = $"{++answered}" });

            var death = Task.Delay(Random.Shared.Next(50, 300)).ContinueWith(_ => process.Kill());
            try
            {
                for (; ; answered++) await client.Ask("TutorialCheckPoint", new { Milestone = $"{answered + 1}" });
            }
            catch (System.Net.WebSockets.WebSocketException)
            {
                await death;
                await process.WaitForExitAsync();
            }
        }
        Assert.True(answered > 0);
    }

    [Fact]
    public async Task A_server_that_is_asked_to_stop_waits_for_no_player()
    {
        if (OperatingSystem.IsWindows()) return;
        using var server = new ServerProcess(folder);
        using var client = await TestClient.Connect(server.Address);
        await client.Register("device", "Ada");
        using var request = Process.Start("kill", [$"{server.Id}"]);
        await server.WaitForExitAsync().WaitAsync(TimeSpan.FromSeconds(25));
        Assert.Equal(0, server.ExitCode);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
