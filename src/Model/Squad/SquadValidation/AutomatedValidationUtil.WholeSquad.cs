using Quendrix.Model.Players;
using static Quendrix.Model.Squad.SquadValidation.ValidationUtil;

namespace Quendrix.Model.Squad.SquadValidation;

// Repairs that choose who plays, or change the players themselves.
partial class AutomatedValidationUtil
{
    private const int NUM_LINEUP_AND_SUB = NUM_REQUIRED_LINEUP + NUM_REQUIRED_SUBSTITUTE;

    /// <summary>The fittest and ablest play, the next four are substitutes. No positions or orders yet.</summary>
    public static void RebuildSquad(SquadData squad, DateTime serverTime)
    {
        var injured = squad.Players.Where(player => player.IsPlayerInjured(serverTime)).ToList();
        var fit = squad.Players.Except(injured).ToList();
        if (fit.Count < NUM_LINEUP_AND_SUB)
        {
            injured = [.. injured.OrderByDescending(player => player.CA)];
            fit.AddRange(injured.Take(NUM_LINEUP_AND_SUB - fit.Count));
            injured = [.. injured.Except(fit)];
        }
        fit = [.. fit.OrderByDescending(player => player.CA)];
        PlayerData[] ranked = [.. fit.Take(NUM_LINEUP_AND_SUB), .. injured, .. fit.Skip(NUM_LINEUP_AND_SUB)];
        squad.LineUp = [.. ranked.Select((player, index) => new UnitLineUp { PlayerID = player.ID, Role = RoleOf(index) })];

        static SquadRole RoleOf(int index) =>
            index < NUM_REQUIRED_LINEUP ? SquadRole.Lineup : SquadRole.Substitute1 + (index - NUM_REQUIRED_LINEUP);
    }

    /// <summary>Closes gaps among the substitutes.</summary>
    public static void UnitlistRebuildSubSquadRole(SquadData squad) =>
        Renumber(squad.LineUp.Where(slot => SquadData.IsSubstitute(slot.Role)), SquadRole.Substitute1);

    /// <summary>Closes gaps among the reserves.</summary>
    public static void UnitlistRebuildRevSquadRole(SquadData squad) =>
        Renumber(squad.LineUp.Where(slot => slot.Role >= SquadRole.Reserve1), SquadRole.Reserve1);

    /// <summary>Heals those who'd be fit again soonest, down to four injured. Returns the healed.</summary>
    public static List<PlayerData> RemoveExceedInjuredNumber(SquadData squad)
    {
        var recovered = squad.Players.Where(player => player.InjuryID != 0)
            .OrderBy(player => player.injuryRecoveryDate).SkipLast(MAX_INJURE_PLAYER).ToList();
        foreach (var player in recovered) player.Heal();
        return recovered;
    }

    /// <summary>Gives the lowest free numbers to all who wear one that another had first. Returns the renumbered.</summary>
    public static List<PlayerData> FixDuplicatedShirtNumber(SquadData squad)
    {
        var taken = new HashSet<int>();
        var duplicated = squad.Players.Where(player => !taken.Add(player.ShirtNumber)).ToList();
        int number = 1;
        foreach (var player in duplicated)
        {
            while (!taken.Add(number)) number++;
            player.ShirtNumber = number;
        }
        return duplicated;
    }

    private static void Renumber(IEnumerable<UnitLineUp> slots, SquadRole first)
    {
        foreach (var (index, slot) in slots.ToList().Index()) slot.Role = first + index;
    }
}
