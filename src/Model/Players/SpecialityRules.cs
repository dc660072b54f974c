namespace Quendrix.Model.Players;

/// <summary>Who can be what: batters don't learn to bowl fast, but everybody can learn to catch.</summary>
public static class SpecialityRules
{
    public static bool Suits(ROLES role, SPEC speciality) => speciality switch
    {
        SPEC.NONE => false,
        SPEC.POWER_BATSMAN or SPEC.PRECISION_BATSMAN => role is ROLES.BT or ROLES.AR,
        SPEC.FAST_BOWLER or SPEC.SPIN_BOWLER => role is ROLES.BL or ROLES.AR,
        _ => true,
    };
}
