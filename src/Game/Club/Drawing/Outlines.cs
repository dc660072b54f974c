namespace Quendrix.Game.Club.Drawing;

/// <summary>Outlines that patterns and prints have in common.</summary>
internal static class Outlines
{
    /// <summary>One outline many times, each at its place.</summary>
    public static string Repeat(int count, Func<int, string> outline) =>
        string.Concat(Enumerable.Range(0, count).Select(outline));

    /// <summary>Wedges from the middle outwards, with as many gaps between them.</summary>
    public static string Rays(int count) => Repeat(count, i =>
        $"M128 126L{PointAt((i + 0.25f) / count)}L{PointAt((i + 0.75f) / count)}Z");

    /// <summary>A band around a jersey's trunk, with its upper left corner this far down.</summary>
    public static string Hoop(int y, int height) =>
        $"M40 {y} Q128 {y + 18} 216 {y} v{height} Q128 {y + 18 + height} 40 {y + height}Z";

    private static string PointAt(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return FormattableString.Invariant($"{128 + 220 * sin:0} {126 - 220 * cos:0}");
    }
}
