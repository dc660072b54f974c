using static Quendrix.Model.Alliance.AllianceConfigKeys;

namespace Quendrix.Server.Balance;

/// <summary>How members live together, and which alliances the computer's clubs have founded.</summary>
static partial class AllianceRules
{
    /// <summary>Clubs ask for so many packs, and get them one by one.</summary>
    public static readonly int PacksAskedFor = Settings[defaultItemRequest], PacksGiven = Settings[defaultItemGivenPerTime];

    public static readonly int FavourForGiving = Settings[defaultFavourEarnByItemGiven], GiftsPerDay = Settings[giveItemPerDay];

    public static readonly TimeSpan RequestStays = TimeSpan.FromDays(Settings[itemExpiredDay]);

    /// <summary>
    /// Members are new for so long, and give no more than this in a day, in thousands and all of them together. The text
    /// "error_alliance_newcomer" names both.
    /// </summary>
    public static readonly TimeSpan NewcomerFor = TimeSpan.FromDays(3);
    public const int DonatedByNewcomers = 500;

    /// <summary>A captain who stays away longer can be replaced.</summary>
    public static readonly TimeSpan CaptainMayBeAway = TimeSpan.FromDays(Settings[activePeriod]);

    /// <summary>Before a club that has left an alliance may be in another one.</summary>
    public static readonly TimeSpan PauseAfterLeaving = TimeSpan.FromDays(Settings[penaltyPeriod]);

    /// <summary>Clubs that wait to be let in. Every member's game is told of all of them.</summary>
    public const int MostApplicants = 50;

    public static readonly string[] Channels = ["Asia 1", "Asia 2", "World 1"];

    /// <summary>
    /// When clubs of the computer's come to a new alliance, in minutes after it was founded. Later one or two come each day.
    /// </summary>
    public static readonly int[] FirstApplicants = [1, 5, 15, 45, 150, 400];

    /// <summary>Of all places. The others are for managers.</summary>
    public const double TakenByNeighbours = 0.6;

    /// <summary>In thousands, at each visit.</summary>
    public static readonly (int Least, int Most) Donation = (10, 120);

    public static readonly Charter[] Charters =
    [
        new("Late Cut", "New managers are welcome. We help first and ask later.", 0, Members: 9, Level: 1, FromManagerLevel: 1),
        new("Rain Delay", "Nobody plays every day, and nobody has to.", 0, Members: 7, Level: 1, FromManagerLevel: 1),
        new("Monsoon XI", "Packs first for those who play tonight. Well done, all!", 1, Members: 14, Level: 4, FromManagerLevel: 5),
        new("Maiden Over", "Patience wins. Tell us a little about your club.", 1, Members: 11, Level: 3, FromManagerLevel: null),
        new("Twelfth Man", "Everybody gets a game here.", 2, Members: 8, Level: 1, FromManagerLevel: 1),
        new("Golden Duck", "We lose a lot and laugh a lot.", 2, Members: 6, Level: 1, FromManagerLevel: 1),
        new("Cover Drive", "Active managers only, please. Give a pack a day.", 0, Members: 13, Level: 3, FromManagerLevel: 6),
        new("Long Stop", "The last ones to give up.", 1, Members: 9, Level: 2, FromManagerLevel: 3),
        new("Fine Leg", "A small group of friends.", 2, Members: 6, Level: 2, FromManagerLevel: null),
        new("Full Toss", "We go for the cup, so bring your best player.", 0, Members: 20, Level: 1, FromManagerLevel: 1),
        new("Bad Light", "Night owls from six time zones.", 1, Members: 8, Level: 2, FromManagerLevel: 4),
        new("Red Leather", "Old school, new ground.", 2, Members: 10, Level: 3, FromManagerLevel: null),
        new("Tea Interval", "Scones at four, matches at six.", 1, Members: 7, Level: 1, FromManagerLevel: 2),
        new("Free Hit", "Ask for packs whenever you need some.", 0, Members: 8, Level: 2, FromManagerLevel: 2),
        new("Old Willow", "By invitation.", 2, Members: 9, Level: 5, FromManagerLevel: null) { IsPublic = false },
    ];
}
