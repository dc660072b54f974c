using Quendrix.Engine.Platform;

namespace Quendrix.Engine.Tests.Platform;

public sealed class DesktopNoticeTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task A_message_ends_with_the_game()
    {
        if (!OperatingSystem.IsLinux()) return;
        var (program, log) = (Path.Combine(folder, "notify"), Path.Combine(folder, "log"));
        // Waits for a press, and takes the message back when it is interrupted, as the program of the desktop does. A shell couldn't
        // be interrupted where the tests run in the background.
        await File.WriteAllTextAsync(program, $$"""
            #!/usr/bin/env node
            const tell = text => require('fs').appendFileSync('{{log}}', text + '\n');
            process.on('SIGINT', () => { tell('taken back'); process.exit(1); });
            setTimeout(() => {}, 60_000);
            tell('shown');
            """);
        File.SetUnixFileMode(program, UnixFileMode.UserRead | UnixFileMode.UserExecute);

        var notices = new DesktopNotices(program);
        var shown = notices.Show("Your match", "begins soon", static () => Assert.Fail("Nobody pressed it."));
        while (!File.Exists(log) || new FileInfo(log).Length == 0) await Task.Delay(10);
        notices.Dispose();
        await shown.WaitAsync(TimeSpan.FromMinutes(1));
        Assert.Equal(["shown", "taken back"], await File.ReadAllLinesAsync(log));
    }
}
