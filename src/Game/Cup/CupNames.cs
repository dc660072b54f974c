using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup;

/// <summary>Cups have names of the server's.</summary>
internal static class CupNames
{
    public static string GetLocalizedCupName(string cupName) => cupName switch
    {
        "1 Hour(s) Cup" => Localize("cup_1h"),
        "2 Hour(s) Cup" => Localize("cup_2h"),
        "4 Hour(s) Cup" => Localize("cup_4h"),
        "8 Hour(s) Cup" => Localize("cup_8h"),
        "Tutorial Cup" => Localize("cup_tutorial"),
        _ => cupName.Replace("(s)", "s", StringComparison.Ordinal),
    };

    extension(CupLobbyData cup)
    {
        public string Title => GetLocalizedCupName(cup.Name);

        /// <summary>No match can start any more: the results are worked out.</summary>
        public DateTime LockTime => cup.EndTime.AddMinutes(-5);

        public bool IsOpenAt(DateTime time) => time >= cup.StartTime && time < cup.LockTime;

        public int Hours => (cup.EndTime - cup.StartTime).Hours;
    }
}
