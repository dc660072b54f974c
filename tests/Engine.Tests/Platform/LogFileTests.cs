using Quendrix.Engine.Platform;

namespace Quendrix.Engine.Tests.Platform;

public sealed class LogFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void An_error_in_each_frame_leaves_room_for_what_led_to_it()
    {
        var claim = new FolderClaim(folder);
        new LogFile(folder, claim).Write(LogLevel.Info, "the run before");
        var log = new LogFile(folder, claim);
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

    [Fact]
    public void A_second_game_in_the_folder_leaves_the_log_of_the_first_alone()
    {
        var first = new LogFile(folder, new FolderClaim(folder));
        first.Write(LogLevel.Info, "begin");
        new LogFile(folder, new FolderClaim(folder)).Write(LogLevel.Info, "second");
        first.Write(LogLevel.Info, "end");
        Assert.Equal(2, Read("log.txt").Length);
        Assert.False(File.Exists(Path.Combine(folder, "log.old.txt")));
    }

    private string[] Read(string name)
    {
        using var file = new FileStream(Path.Combine(folder, name), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        return new StreamReader(file).ReadToEnd().TrimEnd().Split('\n', StringSplitOptions.TrimEntries);
    }
}
