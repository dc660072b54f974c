using System.Formats.Nrbf;
using System.Text;
using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Core;

public sealed class SaveHelperTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;

    private static string[] Warnings => [.. ErrorLog.Lines(LogLevel.Warning)];

    private string SaveFolder => folder + "/Fixture/";

    private string SaveFile => SaveFolder + "Fixture.fhl";

    [Fact]
    public void A_record_comes_back_with_all_that_it_holds()
    {
        var saved = MakeSave();

        Assert.True(SaveHelper.TrySave(SaveFolder, SaveFile, saved), string.Join('\n', Warnings));
        Assert.True(SaveHelper.TryLoad(SaveFile, out Save? loaded), string.Join('\n', Warnings));

        Assert.Equal(JsonConvert.SerializeObject(saved), JsonConvert.SerializeObject(loaded));
        Assert.Equal(saved.Date.Kind, loaded.Date.Kind);
        Assert.Same(loaded.Club, loaded.SameClub);
    }

    [Fact]
    public void The_file_names_classes_and_members()
    {
        SaveHelper.TrySave(SaveFolder, SaveFile, MakeSave());

        using var file = File.OpenRead(SaveFile);
        var record = NrbfDecoder.DecodeClassRecord(file);

        Assert.True(record.TypeNameMatches(typeof(Save)));
        Assert.Equal(typeof(Save).GetFields().Select(field => field.Name), record.MemberNames);
        Assert.Equal(new DateTime(2030, 2, 3, 4, 5, 6), record.GetDateTime("Date"));
        Assert.Equal(12_345_678.9m, record.GetClassRecord("User")!.GetDecimal("money"));
        Assert.True(record.GetClassRecord("ID")!.TypeNameMatches(typeof(Guid)));
        Assert.Equal((int)CompetitiveType.Cup, record.GetClassRecord("Type")!.GetInt32("value__"));
        Assert.Equal(1, record.GetClassRecord("Matches")!.GetInt32("_size"));
        Assert.True(record.GetClassRecord("Squads")!.GetArrayRecord("KeyValuePairs")!
            .TypeNameMatches(typeof(KeyValuePair<Guid, SquadData>[])));
    }

    [Fact]
    public void A_file_that_was_cut_off_is_a_plain_failure()
    {
        SaveHelper.TrySave(SaveFolder, SaveFile, MakeSave());
        var whole = File.ReadAllBytes(SaveFile);

        for (var length = 0; length < whole.Length; length += 1 + length / 20)
        {
            var before = Warnings.Length;
            File.WriteAllBytes(SaveFile, whole[..length]);
            Assert.False(SaveHelper.TryLoad(SaveFile, out Save? loaded));
            Assert.Null(loaded);
            Assert.StartsWith("SaveHelper: fail to TryLoad. Exception: ", Assert.Single(Warnings[before..]));
        }
    }

    [Fact]
    public void Damaged_bytes_never_throw()
    {
        SaveHelper.TrySave(SaveFolder, SaveFile, MakeSave());
        var whole = File.ReadAllBytes(SaveFile);
        var random = new Random(5);

        for (var i = 0; i < 500; i++)
        {
            var damaged = whole.ToArray();
            damaged[random.Next(damaged.Length)] = (byte)random.Next(256);
            File.WriteAllBytes(SaveFile, damaged);
            SaveHelper.TryLoad(SaveFile, out Save? _);
        }
        Assert.NotEmpty(Warnings);
    }

    [Fact]
    public void Nothing_is_built_from_another_record_or_another_layout()
    {
        SaveHelper.TrySave(SaveFolder, SaveFile, MakeSave());
        Assert.False(SaveHelper.TryLoad(SaveFile, out ClubData? _));

        var older = Encoding.Latin1.GetString(File.ReadAllBytes(SaveFile)).Replace("Nothing", "Another");
        File.WriteAllBytes(SaveFile, Encoding.Latin1.GetBytes(older));
        Assert.False(SaveHelper.TryLoad(SaveFile, out Save? _));
    }

    /// <summary>Its matches didn't tell yet who had won without playing.</summary>
    [Fact]
    public void A_schedule_that_an_older_game_has_saved_is_taken_over()
    {
        var saved = MakeSave();
        SaveHelper.TrySave(SaveFolder, SaveFile, saved);
        var older = Encoding.Latin1.GetString(File.ReadAllBytes(SaveFile)).Replace(nameof(MatchData.Walkover), "Whatever");
        File.WriteAllBytes(SaveFile, Encoding.Latin1.GetBytes(older));
        Assert.True(SaveHelper.TryLoad(SaveFile, out Save? loaded), string.Join('\n', Warnings));
        Assert.Equal(saved.Matches[0].HomePlayTime, loaded.Matches[0].HomePlayTime);
    }

    [Fact]
    public void A_save_that_stops_half_way_leaves_the_old_file()
    {
        SaveHelper.TrySave(SaveFolder, SaveFile, new UserData { Name = "old" });
        File.WriteAllBytes(SaveFile + ".new", new byte[5000]);
        Assert.False(SaveHelper.TrySave(SaveFolder, SaveFile, new Unsavable()));

        Assert.True(SaveHelper.TryLoad(SaveFile, out UserData? user));
        Assert.Equal("old", user.Name);

        Assert.True(SaveHelper.TrySave(SaveFolder, SaveFile, new UserData { Name = "new" }));
        Assert.True(SaveHelper.TryLoad(SaveFile, out user));
        Assert.Equal("new", user.Name);
        Assert.Equal([SaveFile], Directory.GetFiles(SaveFolder));
    }

    [Fact]
    public void Missing_files_are_told_by_a_warning()
    {
        Assert.False(SaveHelper.TryLoad(SaveFile, out Save? _));
        Assert.False(SaveHelper.TryDelete(SaveFile));
        Assert.False(SaveHelper.DeleteAllFileFromPath(SaveFolder));
        Assert.Equal(
            [
                "SaveHelper: save data file does not exist, unable to TryLoad file.",
                "SaveHelper: save data file does not exist, unable to TryDelete file.",
            ], Warnings);
    }

    [Fact]
    public void Emptying_a_folder_leaves_the_folder()
    {
        SaveHelper.TryCheckOrCreateFolder(SaveFolder + "inner");
        File.WriteAllText(SaveFolder + "inner/main.png", "");
        File.WriteAllText(SaveFile, "");

        Assert.True(SaveHelper.DeleteAllFileFromPath(SaveFolder));
        Assert.Empty(Directory.GetFileSystemEntries(SaveFolder));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private static Save MakeSave()
    {
        var club = new ClubData
        {
            ID = Guid.NewGuid(),
            Name = "Kraków ที่ 🏏",
            ActiveEmblemID = "lion",
            Emblems = { ["lion"] = new ClubEmblemData { ID = "lion", EmblemParts = ["a", "b", "", "", "", ""] } },
            Competitives = { [CompetitiveType.League] = Guid.NewGuid() },
            FriendList = [Guid.NewGuid(), Guid.Empty],
            ReferralRewards = { ["first"] = true },
        };
        var player = new PlayerData { ID = Guid.NewGuid(), Attributes = { ["Pace"] = 12.5f }, Roles = ["BT", "BL"], Wage = 0.5m };
        return new Save
        {
            ID = Guid.NewGuid(),
            Date = new DateTime(2030, 2, 3, 4, 5, 6, DateTimeKind.Local),
            Type = CompetitiveType.Cup,
            User = new UserData { money = 12_345_678.9m, Achievements = { [3] = AchievementStatus.Unlocked } },
            Club = club,
            SameClub = club,
            Matches = [new MatchData { ID = Guid.NewGuid(), HomeClub = club.GetClubInfoData(), HomePlayTime = new(1, 2, 3) }],
            Squads = { [Guid.NewGuid()] = new SquadData { Players = [player], NextUpdatedCondition = TimeSpan.FromHours(4) } },
        };
    }

    public sealed class Save
    {
        public Guid ID;
        public DateTime Date;
        public CompetitiveType Type;
        public string? Nothing;
        public UserData User = new();
        public ClubData Club = new();
        public ClubData SameClub = new();
        public List<MatchData> Matches = [];
        public Dictionary<Guid, SquadData> Squads = [];
    }

    public sealed class Unsavable
    {
        public Action Run = () => { };
    }
}
