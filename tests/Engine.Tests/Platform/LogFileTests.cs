using Quendrix.Engine.Platform;

namespace Quendrix.Engine.Tests.Platform;

public sealed class LogFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void An_error_in_each_frame_leaves_room_for_what_led_to_it()
    {
        new LogFile(folder).Write(LogLevel.Info, "the run before");
        var log = new LogFile(folder);
        log.Write(LogLevel.Info, "the cause");
        for (var frame = 0; frame < 100_000; frame++)
            log.Write(LogLevel.Error, "Page failed: it has no club and a long trace of how that came about.");
        log.Write(LogLevel.Error, "the end");

        var lines = Read("log.txt");
        Assert.EndsWith("the cause", lines[0]);
        Assert.EndsWith("the end", lines[^1]);
        Assert.InRange(lines.Length, 10, 30);
        Assert.EndsWith("the run before", Assert.Single(Read("log.old.txt")));
    }

    private string[] Read(string name)
    {
        using var file = new FileStream(Path.Combine(folder, name), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        return new StreamReader(file).ReadToEnd().TrimEnd().Split('\n', StringSplitOptions.TrimEntries);
    }
}
