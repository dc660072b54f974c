using System.Globalization;

namespace Quendrix.Game.Account;

/// <summary>The moments that players share: four letters for the kind, and a number. Each has a page of its own at whoever publishes the game.</summary>
public static class FacebookShareId
{
    private const string Signed = "cont";
    private const string Upgraded = "upgd";
    private const string CupWon = "winc";

    public const string BuyJersey = "buyn0000";
    public const string BuyEmblem = "buyn0001";
    public const string GetJerseyGift = "gift0000";
    public const string GetEmblemGift = "gift0001";

    /// <summary>A big reward for the cup matches of a day.</summary>
    public const string ClaimPremiumReward = "cpre0000";

    public static string SignPlayer(int stars) => $"{Signed}{stars - 1:0000}";

    /// <summary>From two stars on.</summary>
    public static string PlayerTurnsStars(int stars) => $"{Upgraded}{stars - 2:0000}";

    /// <param name="hours">1, 2 or 4: the longest cup has no page.</param>
    public static string WinCup(int hours) => $"{CupWon}{hours / 2:0000}";

    /// <summary>What reports call it; empty for an unknown one.</summary>
    public static string GetShareNameById(string id)
    {
        if (id.Length != 8 || !int.TryParse(id[4..], NumberStyles.None, CultureInfo.InvariantCulture, out var number)) return "";
        return id[..4] switch
        {
            Signed => $"Sign a {number + 1} {(number == 0 ? "star" : "stars")} player",
            Upgraded => $"1 star player turns {number + 2} stars",
            CupWon => $"1st place in {1 << number}H Cup",
            "buyn" => number == 0 ? "Buy a Jersey" : "Buy an Emblem",
            "gift" => number == 0 ? "Get a Jersey Gift" : "Get an Emblem Gift",
            "cpre" => "Claim Premium Reward",
            _ => "",
        };
    }
}
