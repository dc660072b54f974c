using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Model.Account;

namespace Quendrix.Game.Account;

/// <summary>
/// The moments that players share: four letters for the kind, and a number. Each has a page of its own at whoever publishes the
/// game.
/// </summary>
public static class FacebookShareId
{
    public const string BuyJersey = "buyn0000";
    public const string BuyEmblem = "buyn0001";
    public const string GetJerseyGift = "gift0000";
    public const string GetEmblemGift = "gift0001";
    public const string ManagerLevelUp = "mlvl0000";

    /// <summary>A big reward for the cup matches of a day.</summary>
    public const string ClaimPremiumReward = "cpre0000";
    public const string AdvanceToNextTournament = "winl0000";
    public const string AllianceLeague1stPlace = "allr0000";
    public const string AllianceLeague2ndPlace = "allr0001";
    public const string GetOrangeTrophy = "altr0000";
    public const string GetPurpleTrophy = "altr0001";

    /// <summary>No moment at all.</summary>
    public const string Sample = "test0000";

    private const string LeagueMatchWon = "matl0000";
    private const string CupMatchWon = "matc0000";
    private const int MostStars = 9;

    /// <summary>By the hundreds of their numbers, from 1. Those without a name have no page.</summary>
    private static readonly string[] Achievements =
    [
        "Winner I", "Winner II", "Winner III", "Grand Winner", "Trainer I", "Trainer II", "Trainer III", "Master Trainer",
        "Scout I", "Scout II", "Scout III", "Master Scout", "", "", "", "",
        "Champion I", "Champion II", "Champion III", "Grand Champion", "Entertainer I", "Entertainer II", "Entertainer III", "Master Entertainer",
        "Showstopper I", "Showstopper II", "Showstopper III", "Master Showstopper", "Architect I", "Architect II", "Architect III", "Master Architect",
        "Full House", "Prepared", "Top Form", "Domination", "Defender", "Unstoppable", "Streak Buster", "Responsible",
        "Quendrix", "Undefeated", "Aggressive", "Fly Away", "Destroyer", "Army of Two",
    ];

    private static readonly Dictionary<string, string> Names = new Dictionary<string, string>
    {
        [LeagueMatchWon] = "Win a League Match",
        [CupMatchWon] = "Win a Cup Match",
        [AdvanceToNextTournament] = "Advance to the Next Tournament",
        [ClaimPremiumReward] = "Claim Premium Reward",
        [GetJerseyGift] = "Get a Jersey Gift",
        [GetEmblemGift] = "Get an Emblem Gift",
        [BuyJersey] = "Buy a Jersey",
        [BuyEmblem] = "Buy an Emblem",
        [ManagerLevelUp] = "Reach a Manager Level",
        [AllianceLeague1stPlace] = "Get 1st place in the Alliance League",
        [AllianceLeague2ndPlace] = "Get 2nd place in the Alliance League",
        [GetOrangeTrophy] = "Get Orange Trophy in the Alliance League",
        [GetPurpleTrophy] = "Get Purple Trophy in the Alliance League",
    }
    .Concat(new[] { 1, 2, 4 }.Select(static hours => KeyValuePair.Create(WinCup(hours), $"1st place in {hours}H Cup")))
    .Concat(Enumerable.Range(1, MostStars)
        .Select(static stars => KeyValuePair.Create(SignPlayer(stars), $"Sign a {stars} {(stars == 1 ? "star" : "stars")} player")))
    .Concat(Enumerable.Range(2, MostStars - 1).Select(static stars => KeyValuePair.Create(PlayerTurnsStars(stars), $"1 star player turns {stars} stars")))
    .Concat(Achievements.Index().Where(static known => known.Item.Length > 0)
        .Select(static known => KeyValuePair.Create(GetAchievementShareId(100 * (known.Index + 1)), $"Achieve {known.Item}")))
    .ToDictionary();

    public static string SignPlayer(int stars) => $"cont{stars - 1:0000}";

    /// <summary>From two stars on.</summary>
    public static string PlayerTurnsStars(int stars) => $"upgd{stars - 2:0000}";

    /// <param name="hours">1, 2 or 4: the longest cup has no page.</param>
    public static string WinCup(int hours) => $"winc{hours / 2:0000}";

    public static string GetAchievementShareId(int achievementId) => $"achi{achievementId:0000}";

    /// <summary>Empty for competitions whose matches nobody shares.</summary>
    public static string WinMatch(CompetitiveType competition) => competition switch
    {
        CompetitiveType.League => LeagueMatchWon,
        CompetitiveType.Cup => CupMatchWon,
        _ => "",
    };

    /// <summary>What reports call it; empty for an unknown one.</summary>
    public static string GetShareNameById(string id)
    {
        if (Names.TryGetValue(id, out var name)) return name;
        if (DataManager.Instance.Achievements.Find(known => GetAchievementShareId(known.ID) == id) is { } achievement)
            return $"Achieve {achievement.Type} {achievement.ID % 10}";
        Log.Error($"FacebookShareId: undetermined facebook share id: {id}. Cannot get share name.");
        return "";
    }
}
