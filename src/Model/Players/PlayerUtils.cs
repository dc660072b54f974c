using Quendrix.Model.Strings;

namespace Quendrix.Model.Players;

/// <summary>Players' names, in full where one speaks of them and short where many stand together.</summary>
public static class PlayerUtils
{
    public const int trimStringIfExceed = 12;

    public static string GetFullName(PlayerData player) => $"{player.FirstName} {player.LastName}";

    public static string GetShortName(PlayerData player) => FormatName(player.FirstName, player.LastName);

    /// <summary>The initial and the last name in capitals: "T MOORE".</summary>
    public static string FormatName(string firstName, string lastName, int limit = trimStringIfExceed) =>
        $"{firstName[..int.Min(1, firstName.Length)]} {TrimNameIfTooLong(lastName, limit).ToUpper()}";

    public static string TrimNameIfTooLong(string name, int limit) => StringUtilHelper.TrimStringIfTooLong(name, limit);
}
