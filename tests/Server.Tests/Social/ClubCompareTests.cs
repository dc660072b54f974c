using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Ground;
using Quendrix.Model.Social;

namespace Quendrix.Server.Tests.Social;

public sealed class ClubCompareTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    /// <summary>Also when the next season has begun late.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public async Task Where_a_rival_came_in_last_season_is_what_the_table_said(int daysBetween)
    {
        using var ada = await server.Register();
        server.Clock.Advance(TimeSpan.FromDays(27));
        var table = (await ada.Ask("GetLeagueStanding"))["LeagueStandingData"]!.ToObject<LeagueStandingData>()!.ClubDetail;
        server.Clock.Advance(TimeSpan.FromDays(daysBetween));
        await ada.Ask("UpdateSquadForNextSeason", new { SquadID = ada.Login.CricketSquadData.ID });
        server.Clock.Advance(TimeSpan.FromDays(20));
        foreach (var rival in table.Where(club => club.ClubID != ada.Login.ClubData.ID))
        {
            var reply = await ada.Ask("GetClubCompare", new { ClubID = ada.Login.ClubData.ID, OpponantClubID = rival.ClubID });
            var club = reply.ToObject<ClubCompareReply>()!.OpponentClub!;
            Assert.Equal(rival.CurrentPosition, club.LastPosition);
            Assert.DoesNotContain(club.Trophies, static trophy => trophy is { Kind: TrophyKind.League, Level: > 1 });
        }
    }

    [Fact]
    public async Task Nobody_would_have_left_the_league_with_his_place_of_before()
    {
        using var ada = await server.Register();
        var table = (await ada.Ask("GetLeagueStanding"))["LeagueStandingData"]!.ToObject<LeagueStandingData>()!.ClubDetail;
        foreach (var rival in table.Where(club => club.ClubID != ada.Login.ClubData.ID))
        {
            var reply = await ada.Ask("GetClubCompare", new { ClubID = ada.Login.ClubData.ID, OpponantClubID = rival.ClubID });
            var place = reply.ToObject<ClubCompareReply>()!.OpponentClub!.LastPosition;
            Assert.Equal(1, LeagueLadder.GetNextLevel(level: 1, place, table.Count, Balance.Leagues.HighestLevel));
        }
    }

    [Fact]
    public async Task Nothing_in_a_comparison_speaks_against_rankings_and_visits()
    {
        using var ada = await server.Register();
        var best = (await ada.Ask("GetLeagueGlobalLeaderboard", new
        {
            LeagueLeaderboardType = LeaderBoradType.LeagueWon,
        })).ToObject<LeagueLeaderboardReply>()!.LeagueLeaderboard[0];
        var ground = (await ada.Ask("GetFriendHomeGround", new { FriendClubId = best.ClubID })).ToObject<FriendGroundData>()!.Ground;
        var club = (await ada.Ask("GetClubCompare", new
        {
            ClubID = ada.Login.ClubData.ID, OpponantClubID = best.ClubID,
        })).ToObject<ClubCompareReply>()!.OpponentClub!;

        Assert.Equal(best.CurrentScore, club.Trophies.Single(static trophy => trophy.Kind == TrophyKind.League).Count);
        Assert.Equal((int)Balance.Ground.Config.StadiumFacility[ground[FacilityType.Stadium]].Seat, club.StadiumCapacity);
        Assert.Equal([1, 2, 3], club.ActiveAchievementSticker.Keys);
        Assert.Equal((11, 0, 0), (club.Squad.LineUpPlayers.Count(), club.Squad.NewTactics.Count, club.Squad.Bolwers.Count));
    }
}
