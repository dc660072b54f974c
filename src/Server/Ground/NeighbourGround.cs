using Quendrix.Model.Ground;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Ground;

/// <summary>
/// The ground of a computer's club, which nearly always builds something. All of it follows from dates, so that it doesn't matter when
/// somebody looks.
/// </summary>
[Kind("NeighbourGround", CanBeLost = true)]
public sealed class NeighbourGround
{
    /// <summary>Builders rest for a part of the time that the last building took them.</summary>
    private const double ShortestRest = 0.05, LongestRest = 0.5;

    /// <summary>Where nothing is left to raise, something old makes room: so many levels lower its successor begins.</summary>
    private const int Renewed = 3;

    public Dictionary<FacilityType, int> Levels { get; set; } = [];

    /// <summary>The clubs of a high league have higher buildings.</summary>
    public int Highest { get; set; }

    public FacilityType Building { get; set; }

    /// <summary>When the building will be finished, or the last one was.</summary>
    public DateTime Done { get; set; }

    /// <summary>How many were begun. Each has its own chance.</summary>
    public int Begun { get; set; }

    /// <summary>When a friend last helped to build here.</summary>
    public DateTime Helped { get; set; }

    internal void Settle(Neighbour neighbour, DateTime now)
    {
        while (true)
        {
            if (Building != FacilityType.None)
            {
                if (Done > now) return;
                Levels[Building]++;
                Building = FacilityType.None;
            }
            if (!Begin(neighbour.NewRandom($"building {Begun}"), now)) return;
        }
    }

    private bool Begin(Random random, DateTime now)
    {
        var low = Levels.Where(building => building.Value < Highest).Select(static building => building.Key).ToList();
        var facility = random.Pick(low.Count > 0 ? low : [.. Levels.Keys]);
        var level = low.Count > 0 ? Levels[facility] : Math.Max(1, Levels[facility] - Renewed);
        var minutes = Balance.Ground.Config.GetFacilityConfig(facility, level)!.MinuteToUpgrade;
        var start = Done.AddMinutes(minutes * random.Between(ShortestRest, LongestRest));
        if (start > now) return false;

        (Levels[facility], Building, Done) = (level, facility, start.AddMinutes(minutes));
        Begun++;
        return true;
    }
}
