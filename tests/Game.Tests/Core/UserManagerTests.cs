using Quendrix.Game.Core;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tests.Core;

public class UserManagerTests
{
    private static UserManager User => UserManager.Instance;

    [Fact]
    public void What_time_brings_arrives_by_itself()
    {
        using var game = TestGame.LoggedIn();
        var club = User.ClubData!.ID;
        game.OnServer(work =>
        {
            var pool = work.Get<SpecialTransferPlayer>(club);
            pool.LastResetDate = pool.LastResetDate.AddDays(-3).AddHours(1);
            work.Get<Quendrix.Model.Squad.SquadData>(club).Players[^1].Condition = 50;
        });
        var offered = User.SpecialTransferPlayers!.Players[0].ID;
        User.SpecialTransferPlayers.LastResetDate = User.SpecialTransferPlayers.LastResetDate.AddDays(-3).AddHours(1);
        game.Pass(1);
        Assert.Equal(offered, User.SpecialTransferPlayers.Players[0].ID);

        game.Clock.Advance(TimeSpan.FromHours(1));
        game.WaitUntil(() => User.SpecialTransferPlayers.Players[0].ID != offered);

        game.Clock.Advance(TimeSpan.FromHours(2));
        game.WaitUntil(() => User.SquadData.Players[^1].Condition is > 50 and < 60);

        var packs = User.UserData!.recoveryPacks;
        game.Clock.Advance(TimeSpan.FromHours(21));
        game.WaitUntil(() => User.UserData.recoveryPacks > packs);
    }

    [Fact]
    public void The_club_hears_of_its_alliance()
    {
        using var game = TestGame.LoggedIn();
        var (club, alliance, time) = (User.ClubData!, Guid.NewGuid(), new DateTime(2026, 3, 13, 18, 5, 9, DateTimeKind.Utc));
        game.OnServer(work =>
        {
            var known = work.Get<ClubData>(club.ID);
            (known.AllianceID, known.JoinedAlliance, known.LastJoinedAlliance) = (alliance, true, time);
        });

        User.RefreshUpdateClubAllianceData();
        game.WaitUntil(() => club.JoinedAlliance);
        Assert.Equal((alliance, time), (club.AllianceID, club.LastJoinedAlliance));
    }

    [Fact]
    public void Who_asks_for_packs_hears_of_a_refusal_too()
    {
        using var game = new FixtureGame();
        game.LogIn();
        var isAnswered = false;

        User.UpdateFacilityReward(() => isAnswered = true);
        game.WaitUntil(() => isAnswered);
    }

    /// <param name="isIn">The club plays in the season that the server tells of.</param>
    [Theory]
    [InlineData(LeagueStatus.LeagueReady, true, 30, false, 30 * 60 + 5)]
    [InlineData(LeagueStatus.LeagueReady, false, 30, true, 0)]
    [InlineData(LeagueStatus.LeagueReady, false, 20, false, 20 * 60 + 5)]
    [InlineData(LeagueStatus.LeagueEnding, true, 1, false, 5)]
    [InlineData(LeagueStatus.PreSeason, true, 0, true, 0)]
    public void A_season_without_the_club_asks_for_a_new_start(LeagueStatus status, bool isIn, int hoursLeft, bool restarts, double nextCheck)
    {
        using var game = new FixtureGame();
        var season = new LeagueStatusModel
        {
            CurrentStatus = status, LeagueStartTimeStamp = game.Begin.AddDays(-20), LeagueEndTimeStamp = game.Begin.AddHours(hoursLeft),
        };
        game.User.LeagueStartTimeStamp = isIn ? season.LeagueStartTimeStamp : game.Begin.AddDays(-50);
        game.User.TutorialCheckPoint = TutorialManager.tutorialDoneCheckpointKey;
        game.Answer("GetLeagueStatus", _ => new { LeagueStatus = season });
        game.LogIn();

        User.CheckLeagueStatusChanged();
        game.Pass(1);
        Assert.Equal(restarts, game.Shows("End of the season"));
        if (restarts) return;

        game.Questions.Clear();
        GoTo(nextCheck - 1);
        Assert.DoesNotContain(game.Questions, static question => question.Action == "GetLeagueStatus");
        GoTo(nextCheck + 1);
        Assert.Contains(game.Questions, static question => question.Action == "GetLeagueStatus");

        // As after a login on that day: a game that has to start anew asks nothing more.
        void GoTo(double minute)
        {
            DataManager.Instance.SetServerTime(game.Begin.AddMinutes(minute));
            game.Settle();
        }
    }
}
