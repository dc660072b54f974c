using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>The matches of a <see cref="League"/>, in the order of their days.</summary>
[Kind("Schedule")]
public sealed class Schedule
{
    public List<Match> Matches { get; set; } = [];

    /// <summary>A round a day, at the same time but for the first. The second half is the first with home and away exchanged.</summary>
    internal static Schedule Make(IReadOnlyList<Guid> clubs, DateTime first, TimeSpan kickOff, Random random)
    {
        var rounds = clubs.Count - 1;
        var schedule = new Schedule();
        for (var day = 0; day < 2 * rounds; day++)
        {
            foreach (var (home, away) in Pair(clubs, day % rounds))
            {
                var isReturn = day >= rounds;
                schedule.Matches.Add(new Match
                {
                    ID = random.NextId(),
                    Day = day + 1,
                    Time = day == 0 ? first : first.Date.AddDays(day) + kickOff,
                    Home = isReturn ? away : home,
                    Away = isReturn ? home : away,
                });
            }
        }
        return schedule;
    }

    /// <summary>The last club stays put while the others move one place on each round: so all meet once.</summary>
    private static IEnumerable<(Guid Home, Guid Away)> Pair(IReadOnlyList<Guid> clubs, int round)
    {
        var moving = clubs.Count - 1;
        yield return Turn(clubs[round], clubs[moving], round % 2 == 1);
        for (var i = 1; i < clubs.Count / 2; i++)
            yield return Turn(clubs[(round + i) % moving], clubs[(round - i + moving) % moving], i % 2 == 1);
    }

    private static (Guid, Guid) Turn(Guid one, Guid other, bool turned) => turned ? (other, one) : (one, other);
}
