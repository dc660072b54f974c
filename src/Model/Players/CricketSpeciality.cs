namespace Quendrix.Model.Players;

/// <summary>The six specialities: the ids that the squad rules know, with their names in the configuration.</summary>
public static class CricketSpeciality
{
    public static readonly Guid POWERBATSMEN = new("00000000-0000-0001-0000-000000000000");
    public static readonly Guid PRECISIONBATSMAN = new("00000000-0000-0002-0000-000000000000");
    public static readonly Guid FASTBOWLER = new("00000000-0000-0003-0000-000000000000");
    public static readonly Guid SPINBOWLER = new("00000000-0000-0004-0000-000000000000");
    public static readonly Guid CATCHER = new("00000000-0000-0005-0000-000000000000");
    public static readonly Guid WICKETKEEPER = new("00000000-0000-0006-0000-000000000000");

    /// <summary>In the order in which tables of players sort them.</summary>
    public static readonly IReadOnlyList<(Guid ID, string Name, SPEC Spec)> All =
    [
        (POWERBATSMEN, SpecialityString.PowerBatsman, SPEC.POWER_BATSMAN),
        (PRECISIONBATSMAN, SpecialityString.PrecisionBatsman, SPEC.PRECISION_BATSMAN),
        (FASTBOWLER, SpecialityString.FastBowler, SPEC.FAST_BOWLER),
        (SPINBOWLER, SpecialityString.SpinBowler, SPEC.SPIN_BOWLER),
        (CATCHER, SpecialityString.Catcher, SPEC.CATCHER),
        (WICKETKEEPER, SpecialityString.WicketKeeper, SPEC.WICKETKEEPER),
    ];
}
