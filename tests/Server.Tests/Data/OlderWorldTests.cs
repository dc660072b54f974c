using System.Collections.Concurrent;
using System.IO.Compression;
using Microsoft.Extensions.Time.Testing;
using Newtonsoft.Json;
using Quendrix.Model.Ground;
using Quendrix.Model.Social;
using Quendrix.Server.Data;

namespace Quendrix.Server.Tests.Data;

/// <summary>
/// Clubs are still there after a class or a property got another name. Beside the world that game 1.0 has left lie records of all
/// kinds that it knew, with a value for whatever they can hold.
/// </summary>
public sealed class OlderWorldTests : IDisposable
{
    /// <summary>Kinds, and "MEMBER of TYPE", that older worlds hold and nobody wants to know any more.</summary>
    private static readonly string[] GivenUp =
    [
        "PlayedThen of CupTally", "WonThen of CupTally",
        // How many videos of each sort were watched on a day. They count together now.
        "Speedups of BuildingDay", "PlanVideos of BuildingDay", "SecondWinds of CupCampaign", "PackVideos", "PreparationVideos",
        "ExtraSponsors of PresentsOfDay",
    ];

    private readonly string folder = Directory.CreateTempSubdirectory("quendrix-").FullName;

    /// <summary>A moment after game 1.0 has ended.</summary>
    private readonly FakeTimeProvider clock = new(new DateTimeOffset(2031, 5, 4, 9, 42, 0, TimeSpan.Zero));

    public OlderWorldTests() => ZipFile.ExtractToDirectory(Path.Combine(AppContext.BaseDirectory, "Data", "World 1.0.zip"), folder);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Each_value_of_each_record_finds_its_place()
    {
        var types = Kinds.All.ToDictionary(static kind => kind.Value.Name, static kind => kind.Key);
        var lost = new HashSet<string>();
        var format = new JsonSerializerSettings
        {
            MissingMemberHandling = MissingMemberHandling.Error,
            Error = (_, found) =>
            {
                lost.Add(found.ErrorContext.Error is JsonSerializationException
                    ? $"{found.ErrorContext.Member} of {found.ErrorContext.OriginalObject?.GetType().Name}"
                    : found.ErrorContext.Error.Message);
                found.ErrorContext.Handled = true;
            },
        };
        foreach (var record in File.ReadLines(Path.Combine(folder, "records.txt")))
        {
            var kind = record[..record.IndexOf(' ')];
            if (types.TryGetValue(kind, out var type)) JsonConvert.DeserializeObject(record[kind.Length..], type, format);
            else lost.Add(kind);
        }
        lost.ExceptWith(GivenUp);
        Assert.True(lost.Count == 0, $"Clubs would lose {string.Join(", ", lost)}. The server's README says how to rename; what may go is given up above.");
    }

    [Fact]
    public async Task A_manager_finds_his_club_as_he_left_it()
    {
        using var server = GameServer.Start(new GameServerOptions { Folder = folder, Clock = clock });
        using var client = await TestClient.Connect(server.SocketAddress);
        await client.LogIn("device");

        var (user, club, squad) = (client.Login.UserData, client.Login.ClubData, client.Login.CricketSquadData);
        Assert.Equal(("Ada Lark", 1_237_067, 149, "Done"), (user.Name, user.money, user.goldCoin, user.TutorialCheckPoint));
        Assert.Equal(("Indore Mongooses", FacilityType.Field, 20), (club.Name, club.CurrentFacilityUpgrade, squad.Players.Count));
        Assert.Equal("suso-noka-relo", client.Login.RecoveryWord);
        var friends = (await client.Ask("GetFriendList", new { ClubId = club.ID })).ToObject<FriendListReply>()!;
        Assert.Equal("Ben", Assert.Single(friends.FriendList).ManagerName);
    }

    /// <summary>Where a newer game misses something in older records it leaves a part out, and only its log says so.</summary>
    [Fact]
    public async Task It_goes_on_into_the_next_season_with_nothing_left_out()
    {
        var log = new ConcurrentQueue<string>();
        using var server = GameServer.Start(new GameServerOptions { Folder = folder, Clock = clock, Log = log.Enqueue });
        using var client = await TestClient.Connect(server.SocketAddress);
        foreach (var days in new[] { 1, 6, 28 })
        {
            clock.Advance(TimeSpan.FromDays(days));
            await client.LogIn("device");
            await client.Ask("UpdateSquadForNextSeason", new { SquadID = client.Login.CricketSquadData.ID });
        }
        await client.LogIn("device");
        Assert.True(client.Login.ClubData.HasTournamentRewardToClaim);
        Assert.Empty(log);
    }
}
