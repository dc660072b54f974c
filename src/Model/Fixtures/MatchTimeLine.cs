using Newtonsoft.Json;

namespace Quendrix.Model.Fixtures;

/// <summary>A moment of a match. Overs count from 0, balls from 1; ball 0 is the moment before them.</summary>
public record struct MatchTimeLine(int Inning, int Over, int Ball) : IComparable<MatchTimeLine>
{
    /// <summary>Overs bowled, with the balls as sixths.</summary>
    [JsonIgnore]
    public readonly float OverAsFloat => Over + Ball / 6f;

    /// <summary>In this innings.</summary>
    [JsonIgnore]
    public readonly int BallsBowled => 6 * Over + Ball;

    public static bool operator <(MatchTimeLine one, MatchTimeLine other) => one.CompareTo(other) < 0;

    public static bool operator >(MatchTimeLine one, MatchTimeLine other) => one.CompareTo(other) > 0;

    public static bool operator <=(MatchTimeLine one, MatchTimeLine other) => one.CompareTo(other) <= 0;

    public static bool operator >=(MatchTimeLine one, MatchTimeLine other) => one.CompareTo(other) >= 0;

    public readonly int CompareTo(MatchTimeLine other) => (Inning, Over, Ball).CompareTo((other.Inning, other.Over, other.Ball));

    public override readonly string ToString() => $"I{Inning}.O{Over}.B{Ball}";
}
