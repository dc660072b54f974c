using System.Text.RegularExpressions;

namespace Quendrix.Game.Players;

/// <summary>The names of players' skills in the player's language.</summary>
public static partial class SkillText
{
    /// <param name="skill">As records name it, such as "DecisionMaking".</param>
    public static string Of(string skill) =>
        Localize(skill == "Batting" ? "batting_skill" : Inner().Replace(skill, "_$0").ToLowerInvariant());

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex Inner();
}
