namespace Quendrix.Server.Live.Engine;

/// <summary>Somebody got hurt on a ball.</summary>
/// <param name="IsBatting">Of the side that bats; else a fielder.</param>
/// <param name="Substitute">Who comes for him; -1 when nobody is left, or needed.</param>
public readonly record struct Injury(int Over, int Ball, bool IsBatting, int Player, int Substitute);
