using Microsoft.Extensions.Time.Testing;
using Quendrix.Engine.Platform;

namespace Quendrix.Engine.Tests.Platform;

public sealed class PreferencesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
    private readonly FakeTimeProvider clock = new();

    private string FilePath => Path.Combine(folder, "preferences.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_change_is_on_the_disk_soon_and_at_the_end()
    {
        var preferences = new Preferences(FilePath, clock);
        preferences.Set("lang", "ไทย");
        preferences.Set("level", 3);
        clock.Advance(TimeSpan.FromSeconds(2));
        var afterCrash = new Preferences(FilePath, clock);
        Assert.Equal(("ไทย", 3), (afterCrash.GetText("lang"), afterCrash.GetNumber("level")));

        preferences.Delete("level");
        preferences.Dispose();
        Assert.False(new Preferences(FilePath, clock).Has("level"));
    }

    [Fact]
    public void A_kill_while_saving_leaves_the_last_settings()
    {
        using (var before = new Preferences(FilePath, clock)) before.Set("lang", "TH");
        // What a killed program leaves: the new file half written, not yet in the old one's place.
        File.WriteAllText(FilePath + ".new", "{\"lang\":\"E");

        using (var after = new Preferences(FilePath, clock))
        {
            Assert.Equal("TH", after.GetText("lang"));
            after.Set("lang", "EN");
        }
        Assert.Equal("EN", new Preferences(FilePath, clock).GetText("lang"));
    }

    [Fact]
    public void What_found_no_room_on_the_disk_is_saved_later()
    {
        using var preferences = new Preferences(FilePath, clock);
        preferences.Set("lang", "TH");
        var obstacle = Directory.CreateDirectory(FilePath + ".new");
        clock.Advance(TimeSpan.FromSeconds(2));
        Assert.False(File.Exists(FilePath));

        obstacle.Delete();
        clock.Advance(TimeSpan.FromMinutes(2));
        Assert.Equal("TH", new Preferences(FilePath, clock).GetText("lang"));
    }

    /// <summary>What it has changed itself is kept for when the folder is free; of the rest, what the first has written counts.</summary>
    [Fact]
    public void A_second_game_in_the_folder_takes_nothing_from_the_first()
    {
        using var claim = new FolderClaim(folder);
        using (var before = new Preferences(FilePath, clock)) before.Set("sounds", "on");
        using var first = new Preferences(FilePath, claim, clock);
        using var secondClaim = new FolderClaim(folder);
        using var second = new Preferences(FilePath, secondClaim, clock);
        first.Set("lang", "TH");
        first.Delete("sounds");
        first.Set("music", "on");
        second.Set("window", "small");
        second.Set("music", "off");
        clock.Advance(TimeSpan.FromMinutes(2));
        var written = new Preferences(FilePath);
        Assert.Equal(("TH", "", "", "on"), (written.GetText("lang"), written.GetText("sounds"), written.GetText("window"), written.GetText("music")));

        first.Dispose();
        claim.Dispose();
        second.Refresh();
        Assert.Equal(("TH", "", "small", "off"), (second.GetText("lang"), second.GetText("sounds"), second.GetText("window"), second.GetText("music")));
        clock.Advance(TimeSpan.FromMinutes(2));
        written = new Preferences(FilePath);
        Assert.Equal(("TH", "small", "off"), (written.GetText("lang"), written.GetText("window"), written.GetText("music")));
    }

    [Fact]
    public void What_a_game_before_has_left_damaged_is_set_aside_also_when_the_folder_is_free_only_later()
    {
        using var claim = new FolderClaim(folder);
        Assert.True(claim.TryTake());
        using var ownClaim = new FolderClaim(folder);
        using var preferences = new Preferences(FilePath, ownClaim, clock);
        preferences.Set("lang", "TH");
        File.WriteAllText(FilePath, "{");
        claim.Dispose();
        clock.Advance(TimeSpan.FromMinutes(2));
        Assert.Equal("TH", new Preferences(FilePath).GetText("lang"));
        Assert.Equal("{", File.ReadAllText(FilePath + ".damaged"));
    }

    [Fact]
    public void A_file_that_somebody_holds_for_a_while_costs_no_settings()
    {
        using (var before = new Preferences(FilePath, clock)) before.Set("sounds", "off");
        using var claim = new FolderClaim(folder);
        Assert.True(claim.TryTake());
        using var ownClaim = new FolderClaim(folder);
        using var preferences = new Preferences(FilePath, ownClaim, clock);
        preferences.Set("lang", "TH");
        claim.Dispose();
        using (new FileStream(FilePath, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            preferences.Refresh();
            clock.Advance(TimeSpan.FromMinutes(2));
        }
        clock.Advance(TimeSpan.FromMinutes(2));
        var written = new Preferences(FilePath);
        Assert.Equal(("off", "TH"), (written.GetText("sounds"), written.GetText("lang")));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{\"lang\":\"TH\",")]
    [InlineData("{\"lang\":{\"deep\":1}}")]
    public void A_damaged_file_is_set_aside_and_the_game_goes_on(string damaged)
    {
        File.WriteAllText(FilePath, damaged);
        using (var preferences = new Preferences(FilePath, clock))
        {
            Assert.Equal("EN", preferences.GetText("lang", "EN"));
            preferences.Set("lang", "TH");
        }
        Assert.Equal("TH", new Preferences(FilePath, clock).GetText("lang"));
        Assert.Equal(damaged, File.ReadAllText(FilePath + ".damaged"));
    }

    [Fact]
    public void A_damaged_file_that_cannot_be_moved_stops_nobody()
    {
        File.WriteAllText(FilePath, "{");
        Directory.CreateDirectory(FilePath + ".damaged");
        using var preferences = new Preferences(FilePath, clock);
        Assert.Equal("EN", preferences.GetText("lang", "EN"));
    }
}
