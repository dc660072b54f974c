using Quendrix.Server.Cup;

namespace Quendrix.Server.Tests.Cup;

public sealed class TimedCupTests
{
    private static readonly DateTime start = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void Wins_come_first_and_runs_decide_between_equals()
    {
        var cup = new TimedCup { Hours = 2, Start = start };
        var (few, many, winner, later) = (Enter(100, isWon: true), Enter(180, isWon: true), Enter(90, isWon: true), Enter(250, isWon: false));
        winner.Add(new CupGame(start.AddMinutes(20), IsWon: true, Runs: 5));
        later.Add(new CupGame(start.AddMinutes(90), IsWon: true, Runs: 200));

        Assert.Equal([winner, many, few, later], cup.Rank(start.AddHours(1)).Select(place => place.Club));
        Assert.Equal([winner, later, many, few], cup.Rank(start.AddHours(2)).Select(place => place.Club));

        CupClub Enter(int runs, bool isWon)
        {
            var club = cup.Enter(Guid.NewGuid());
            club.Add(new CupGame(start.AddMinutes(10), isWon, runs));
            return club;
        }
    }
}
