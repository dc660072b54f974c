using Quendrix.Model.Squad;
using Quendrix.Server.Cup;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Cup;

public sealed class CupMatchTests : IDisposable
{
    private const int Matches = 200;

    private readonly TestServer server = new();

    [Theory]
    [InlineData(100)]
    [InlineData(75)]
    public async Task A_fair_club_wins_about_every_other_match(float condition)
    {
        using var client = await server.Register();
        var club = client.Login.ClubData.ID;
        var wins = server.Read(work =>
        {
            var (squad, wins) = (work.Get<SquadData>(club), 0);
            for (var i = 0; i < Matches; i++)
            {
                foreach (var player in squad.Players) player.Condition = condition;
                var random = new Random(i);
                var guest = new ClubMaker(work, random).MakeGuest(leagueLevel: 1);
                var (least, most) = Balance.Cups.OpponentStrength;
                var team = GuestTeam.Make(work, guest, squad.AverageCAForLineup * (float)random.Between(least, most), leagueLevel: 1);
                if (CupMatch.Play(work, club, new CupDraw(Guid.Empty, random.NextId(), 0, 1, guest, team)).Log.IsHomeWon) wins++;
            }
            return wins;
        });
        Assert.InRange(wins, 0.4 * Matches, 0.6 * Matches);
    }

    [Fact]
    public void No_two_opponents_have_the_same_players()
    {
        var shirts = server.Read(static work =>
        {
            var maker = new ClubMaker(work, new Random(1));
            return Enumerable.Range(0, 5).Select(_ => GuestTeam.Make(work, maker.MakeGuest(leagueLevel: 1), strength: 600, leagueLevel: 1))
                .Select(static team => string.Join(' ', team.Players.Select(static player => player.ShirtNumber))).ToArray();
        });
        Assert.Distinct(shirts);
    }

    public void Dispose() => server.Dispose();
}
