namespace Quendrix.Model.Players;

/// <summary>Players' names, in full where one speaks of them and short where many stand together.</summary>
public static class PlayerUtils
{
    /// <summary>Most places have no room for so many letters in capitals.</summary>
    public const int LongName = 12;

    public static string GetFullName(PlayerData player) => $"{player.FirstName} {player.LastName}";

    public static string GetShortName(PlayerData player) => FormatName(player.FirstName, player.LastName);

    /// <summary>
    /// The initial and the last name in capitals: "T MOORE". Long ones keep their small letters, and so stay whole: "T
    /// Featherstone".
    /// </summary>
    public static string FormatName(string firstName, string lastName, int longName = LongName) =>
        $"{firstName[..int.Min(1, firstName.Length)]} {(lastName.Length < longName ? lastName.ToUpperInvariant() : lastName)}";
}
