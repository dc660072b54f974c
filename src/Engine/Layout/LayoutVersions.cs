namespace Quendrix.Engine.Layout;

/// <summary>
/// Count the changes on a stage. An element may be measured before it joins one, so no two stages ever have the same numbers.
/// </summary>
internal sealed class LayoutVersions
{
    private static long stages;

    /// <summary>For elements that are made before there is a stage.</summary>
    public static LayoutVersions BeforeAll { get; } = new();

    public LayoutVersions() => Layout = Place = Interlocked.Increment(ref stages) << 32;

    public long Layout { get; set; }

    public long Place { get; set; }
}
