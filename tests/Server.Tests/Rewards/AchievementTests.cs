using Quendrix.Model.Account;
using Quendrix.Model.Reports;
using Quendrix.Model.Rewards;
using Quendrix.Server.Finance;
using Quendrix.Server.Players;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Rewards;

public sealed class AchievementTests : IDisposable
{
    /// <summary>A first player, and 10 million in cash.</summary>
    private const int FirstSigning = 31, TenMillion = 161;

    private readonly TestServer server = new();

    [Fact]
    public async Task An_achievement_pays_when_its_manager_hears_of_it_and_never_again()
    {
        using var client = await server.Register();
        var club = client.Login.ClubData.ID;
        server.Read(work =>
        {
            work.Tell(new PlayerSigned(club, new()));
            new Purse(work, work.ManagerOf(club)!).Receive(Income.Gift, new Goods { Cash = 8000 });
            return 0;
        });
        using var again = await server.Connect();
        await again.LogIn("device");
        Assert.Equal([FirstSigning, TenMillion], again.Login.UserData.Achievements.Keys.Order());

        var reply = await again.Ask("SetAchievementNotified", new { Achievement = FirstSigning });
        Assert.Equal(client.Login.UserData.goldCoin + 2, (int)reply["CurrentInAppItem"]!["Token"]!);
        await again.Ask("SetAchievementNotified", new { Achievement = FirstSigning });
        Assert.Equal("error_achievement_locked", await again.Fail("SetAchievementNotified", new { Achievement = 11 }));
        Assert.Equal("error_achievement_locked", await again.Fail("SetActiveAchievementStickers", new
        {
            ActiveAchievementSticker = new Dictionary<int, int> { [1] = 11 },
        }));
        await again.Fail("SetActiveAchievementStickers", new { ActiveAchievementSticker = new Dictionary<int, int> { [4] = FirstSigning } });
        await again.Fail("SetActiveAchievementStickers", new
        {
            ActiveAchievementSticker = new Dictionary<int, int> { [1] = FirstSigning, [2] = FirstSigning },
        });
        await again.Ask("SetActiveAchievementStickers", new { ActiveAchievementSticker = new Dictionary<int, int> { [1] = TenMillion, [3] = FirstSigning } });

        await again.LogIn("device");
        var user = again.Login.UserData;
        Assert.Equal((client.Login.UserData.goldCoin + 2, AchievementStatus.Notified, TenMillion),
            (user.goldCoin, user.Achievements[FirstSigning], user.ActiveAchievementSticker[1]));

        // Place by place a sticker moves, and what was there is gone.
        await again.Ask("SetActiveAchievementSticker", new { Position = 1, StickerID = FirstSigning });
        await again.LogIn("device");
        Assert.Equal([KeyValuePair.Create(1, FirstSigning)], again.Login.UserData.ActiveAchievementSticker);
        await again.Ask("SetActiveAchievementSticker", new { Position = 1, StickerID = 0 });
        await again.LogIn("device");
        Assert.Empty(again.Login.UserData.ActiveAchievementSticker);
    }

    [Fact]
    public async Task What_matches_bring_is_counted_and_told_in_their_reports()
    {
        using var client = await server.Register();
        var club = client.Login.ClubData.ID;
        server.Clock.Advance(TimeSpan.FromDays(12));
        await client.LogIn("device");

        var progress = client.Login.UserData.AchievementProgressData;
        var matches = server.Read(work => work.Look<Schedule>(work.Look<ClubData>(club).LeagueID).Matches
            .FindAll(match => match.IsOf(club) && match.Score != null));
        Assert.Equal(matches.Count(match => match.IsWonBy(club)), progress.GetValueOrDefault((int)AchievementType.Winner));
        Assert.Equal(matches.OrderByDescending(static match => match.Day).TakeWhile(match => match.IsWonBy(club))
            .Count(), progress[(int)AchievementType.Unstoppable]);
        Assert.InRange(progress[(int)AchievementType.Entertainer], 5 * matches.Count, 25 * matches.Count);

        using var again = await server.Connect();
        await again.LogIn("device");
        var sixes = 0;
        foreach (var match in matches.OrderBy(static match => match.Day))
        {
            var report = (await again.Ask("GetMatchReport", new { MatchID = match.ID }))["MatchReportData"]!.ToObject<MatchReportData>()!;
            var own = match.Home == club ? report.HomeAchievementProgress : report.AwayAchievementProgress;
            if (own.Find(static entry => entry.Type == AchievementType.Showstopper) is not { } entry) continue;
            Assert.Equal(sixes, entry.BeforeMatch);
            Assert.True(entry.Target > sixes && entry.Status == (entry.Progress >= entry.Target ? AchievementStatus.Unlocked : AchievementStatus.Locked));
            sixes = entry.Progress;
        }
        Assert.Equal(progress[(int)AchievementType.Showstopper], sixes);
    }

    public void Dispose() => server.Dispose();
}
