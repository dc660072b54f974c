using Quendrix.Model.Strings;

namespace Quendrix.Model.Players;

/// <summary>Short forms of players' names.</summary>
public static class PlayerUtils
{
    public const int trimStringIfExceed = 12;

    /// <summary>The initial and the last name in capitals: "T MOORE".</summary>
    public static string FormatName(string firstName, string lastName, int limit = trimStringIfExceed) =>
        $"{firstName[..int.Min(1, firstName.Length)]} {TrimNameIfTooLong(lastName, limit).ToUpper()}";

    public static string TrimNameIfTooLong(string name, int limit) => StringUtilHelper.TrimStringIfTooLong(name, limit);
}
