using Quendrix.Model.Club;
using Quendrix.Model.Ground;
using Quendrix.Model.Social;

namespace Quendrix.Server.Tests.Social;

public sealed class ClubCompareTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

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
