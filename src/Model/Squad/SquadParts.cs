namespace Quendrix.Model.Squad;

/// <summary>What of an open squad page has to be drawn anew.</summary>
[Flags]
public enum SquadParts
{
    Field = 1,
    BattingOrder = 2,

    /// <summary>The line-up players beside the overs.</summary>
    Bowlers = 4,
    Overs = 8,
    Substitutes = 16,
    Players = 32,
    Tactics = 64,
    All = Field | BattingOrder | Bowlers | Overs | Substitutes | Players | Tactics,
}
