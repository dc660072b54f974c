using Quendrix.Model.Squad;

namespace Quendrix.Server.Balance;

/// <summary>The decisions a manager leaves to his squad. Ids and names are known to the game.</summary>
public static class Tactics
{
    private static readonly string[] Mentalities = ["Very Offensive", "Offensive", "Normal", "Defensive", "Very Defensive"];

    public static readonly List<NewTacticData> All =
    [
        Make(1, "Toss Decision", "Random", "Bat", "Bowl"),
        Make(2, "Batting Mentalilty", Mentalities),
        Make(3, "Bowling Mentalilty", Mentalities),
        Make(4, "Fielding Mentalilty", "Running", "Normal", "Defensive"),
    ];

    /// <summary>Whether to bat or bowl first.</summary>
    public static Guid Toss => All[0].id;

    public static Guid Batting => All[1].id;

    public static Guid Bowling => All[2].id;

    public static Guid Fielding => All[3].id;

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
