using static Quendrix.Server.Balance.Matches;

namespace Quendrix.Server.Live.Engine;

/// <summary>How a side fields. Each value is 1 as usual.</summary>
/// <param name="Speed">How fast they get to the ball.</param>
/// <param name="Catches">How many they hold: who thinks of the next run stays behind the ball.</param>
/// <param name="Effort">What it takes from their condition.</param>
internal readonly record struct FieldingStyle(double Speed, double Catches, double Effort)
{
    public static FieldingStyle Of(string? tactic) => tactic switch
    {
        "Running" => Running,
        "Defensive" => Defensive,
        _ => new FieldingStyle(1, 1, 1),
    };
}
