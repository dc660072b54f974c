using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Ground;

/// <summary>The packs that some buildings produce.</summary>
[Kind("FacilityRewards")]
public sealed class FacilityRewards
{
    /// <summary>Packs of so many days wait for somebody who is away. What is made after that finds no room.</summary>
    private const int Shelf = 14;

    /// <summary>The number of the building to when its next packs are due.</summary>
    public Dictionary<string, DateTime> Due { get; set; } = [];

    /// <summary>Pays what is due until then, and answers when the next packs are.</summary>
    internal static Dictionary<string, DateTime> Settle(Work work, ClubData club, DateTime time)
    {
        var rewards = work.GetOrAdd<FacilityRewards>(club.ID);
        var health = Balance.Ground.Config.HealthCareFacility[club.Ground[FacilityType.HealthCare]];
        var healthCycles = rewards.CountCycles(FacilityType.HealthCare, health.CycleDate, time);

        var therapy = Balance.Ground.Config.TherapyFacility[club.Ground[FacilityType.Therapy]];
        var therapyCycles = rewards.CountCycles(FacilityType.Therapy, therapy.CycleDate, time);
        if (healthCycles + therapyCycles > 0)
        {
            new Purse(work, work.ManagerOf(club.ID)!).Receive(Income.Ground, new Goods
            {
                HealthPacks = healthCycles * health.HealthPackGenerationRate, RestPacks = therapyCycles * therapy.RestPackGenerationRate,
            });
        }
        return rewards.Due;
    }

    private int CountCycles(FacilityType facility, int days, DateTime now)
    {
        var key = $"{(int)facility}";
        var due = Due.GetValueOrDefault(key, now.AddDays(days));
        var cycles = 0;
        for (; due <= now; cycles++) due = due.AddDays(days);
        Due[key] = due;
        return Math.Min(cycles, Shelf / days);
    }
}
