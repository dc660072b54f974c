namespace Quendrix.Model.Configuration;

/// <summary>Both ends included; open above when <see cref="Upper"/> is negative.</summary>
public struct Range
{
    public int Lower;
    public int Upper;

    public readonly bool Holds(long value) => value >= Lower && value <= (Upper < 0 ? int.MaxValue : Upper);
}
