using Quendrix.Model.Squad;

namespace Quendrix.Server.Balance;

/// <summary>The decisions a manager leaves to his squad. Ids and names are known to the game.</summary>
public static class Tactics
{
    private static readonly string[] Mentalities = ["Very Offensive", "Offensive", "Normal", "Defensive", "Very Defensive"];

    private static readonly NewTacticData
        TossDecision = Make(1, "Toss Decision", "Random", "Bat", "Bowl"),
        BattingMentality = Make(2, "Batting Mentalilty", Mentalities),
        BowlingMentality = Make(3, "Bowling Mentalilty", Mentalities),
        FieldingMentality = Make(4, "Fielding Mentalilty", "Running", "Normal", "Defensive");

    public static readonly List<NewTacticData> All = [TossDecision, BattingMentality, BowlingMentality, FieldingMentality];

    /// <summary>Whether to bat or bowl first.</summary>
    public static Guid Toss => TossDecision.id;

    public static Guid Batting => BattingMentality.id;

    public static Guid Bowling => BowlingMentality.id;

    public static Guid Fielding => FieldingMentality.id;

    /// <summary>What a squad does that was told nothing.</summary>
    public static Dictionary<Guid, string> Usual =>
        All.ToDictionary(tactic => tactic.id, tactic => tactic.Choice.ContainsKey("Normal") ? "Normal" : "Random");

    private static NewTacticData Make(int number, string name, params string[] options) => new()
    {
        id = new Guid(0, 0, 0, [0, 0, 0, 0, 0, 0, 0, (byte)number]),
        Name = name,
        Choice = options.ToDictionary(option => option, _ => new NewSquadTacticChoice()),
    };
}
