namespace Quendrix.Game.Ground.Scene.Buildings;

/// <summary>One of the 40 segments of the ring around the field: how many rows of seats it has below and above.</summary>
/// <param name="Lower">None: a bank of grass.</param>
/// <param name="Upper">Rows under a roof.</param>
internal readonly record struct Stand(int Lower, int Upper)
{
    public const int Segments = 40;

    // How far the stands reach round from the north, in degrees, and how many rows they have there.
    private static readonly int[] LowerReach = [0, 32, 50, 77, 122, 180, 180, 180, 180, 180, 180];
    private static readonly int[] LowerRows = [0, 4, 5, 6, 7, 8, 8, 9, 9, 9, 9];
    private static readonly int[] UpperReach = [0, 0, 0, 0, 23, 50, 68, 95, 122, 150, 180];
    private static readonly int[] UpperRows = [0, 0, 0, 0, 4, 6, 7, 7, 8, 8, 9];

    /// <summary>The main stand in the north grows first, the one before the viewer last, so that the field is always seen.</summary>
    public static Stand At(int level, int segment)
    {
        var fromNorth = Math.Abs((segment + 0.5f) * 360 / Segments - 90);
        if (fromNorth > 180) fromNorth = 360 - fromNorth;
        if (fromNorth > LowerReach[level]) return default;
        var lower = fromNorth > 140 && level < 9 ? LowerRows[level] - 3 : LowerRows[level];
        return new Stand(lower, fromNorth <= UpperReach[level] ? UpperRows[level] : 0);
    }
}
