using Quendrix.Model.Squad;

namespace Quendrix.Game.Squad.Tactics;

/// <summary>The keys of the texts for what the server calls tactics and their options.</summary>
internal static class SquadContentKey
{
    private static readonly Dictionary<string, (string Title, string Info)> tactics = new()
    {
        ["Toss Decision"] = ("toss_decision", "toss_{0}_info"),
        ["Batting Mentalilty"] = ("batting_mentality", "bat_{0}_info"),
        ["Bowling Mentalilty"] = ("bowling_mentality", "bowl_{0}_info"),
        ["Fielding Mentalilty"] = ("fielding_mentality", "field_{0}_info"),
    };

    private static readonly Dictionary<string, (string Label, string Info)> options = new()
    {
        ["Random"] = ("random_toss", "random"),
        ["Bat"] = ("bat_toss", "bat"),
        ["Bowl"] = ("bowl_toss", "bowl"),
        ["Very Offensive"] = ("voffensive", "voff"),
        ["Offensive"] = ("offensive", "off"),
        ["Normal"] = ("normal", "norm"),
        ["Defensive"] = ("defensive", "def"),
        ["Very Defensive"] = ("vdefensive", "vdef"),
        ["Running"] = ("running_tactics", "run"),
    };

    /// <summary>The game knows how to explain it.</summary>
    public static bool Has(NewTacticData tactic) => tactics.ContainsKey(tactic.Name) && tactic.Choice.Keys.All(options.ContainsKey);

    public static string Title(NewTacticData tactic) => Localize(tactics[tactic.Name].Title);

    public static string Label(string option) => Localize(options[option].Label);

    public static string Info(NewTacticData tactic, string option) =>
        Localize(string.Format(null, tactics[tactic.Name].Info, options[option].Info));
}
