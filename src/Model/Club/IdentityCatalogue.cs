namespace Quendrix.Model.Club;

/// <summary>
/// All emblems and jerseys there are: the parts of custom ones and the ready-made ones, with their prices in tokens. The game
/// draws what stands here, the server sells it. A part's id is its place in its list, from "001"; append, never reorder: clubs
/// keep the ids.
/// </summary>
public static class IdentityCatalogue
{
    public const string NoSymbol = "000";

    public static readonly string[] EmblemShapes =
        ["shield", "roundel", "pointed shield", "hexagon", "pennant", "diamond", "crest", "arch", "rosette", "cartouche"];

    public static readonly string[] EmblemPatterns =
    [
        "plain", "halves", "quarters", "stripes", "hoops", "sash", "chevron", "cross",
        "pale", "chief", "saltire", "rays", "checks", "waves", "lozenges", "border",
    ];

    /// <summary>Their ids begin at "001"; "000" stands for no symbol.</summary>
    public static readonly string[] EmblemSymbols =
    [
        "crossed bats", "ball", "wicket", "star", "crown", "lion", "eagle", "anchor", "tree", "flame", "mountain", "sun",
        "lantern", "kingfisher", "heron", "drum", "windmill", "pelican", "tower", "compass", "boot", "badger", "hornbill",
        "gecko", "lark", "wave", "hammers", "bell", "comet", "clockwork", "storm", "ship", "cotton", "snake", "tiger",
        "elephant", "wolf", "bear", "horse", "ram", "stag", "dragon", "shark", "owl", "fox", "lotus", "shamrock", "rooster",
        "trident", "lightning", "lily",
    ];

    public static readonly string[] SymbolColours =
        ["#ffffff", "#f2b632", "#353535", "#c8342f", "#1d3263", "#2967b6", "#2e7d4f", "#e8743b"];

    public static readonly string[] JerseyShapes = ["round neck", "collar", "v-neck", "stand-up collar"];

    public static readonly string[] JerseyPatterns =
    [
        "plain", "stripes", "hoops", "sash", "halves", "sleeves", "chest band", "pinstripes",
        "yoke", "side panels", "chevron", "centre stripe", "diamonds",
    ];

    /// <summary>For emblems and jerseys, primary and secondary.</summary>
    public static readonly string[] Colours =
    [
        "#ffffff", "#353535", "#929497", "#c8342f", "#e8743b", "#f2b632", "#f7e08c", "#7fb441",
        "#2e7d4f", "#2aa6a1", "#4fb3e8", "#2967b6", "#1d3263", "#6c4aa0", "#c2549d", "#7a4a2b",
    ];

    /// <summary>For clubs that nobody designed. No two share the first colour.</summary>
    public static readonly Strip[] Strips =
    [
        new("#c8342f", "#ffffff", "#ffffff"), new("#2967b6", "#ffffff", "#f2b632"), new("#2e7d4f", "#f2b632", "#ffffff"),
        new("#1d3263", "#4fb3e8", "#ffffff"), new("#f2b632", "#353535", "#353535"), new("#6c4aa0", "#f7e08c", "#ffffff"),
        new("#2aa6a1", "#1d3263", "#ffffff"), new("#e8743b", "#1d3263", "#ffffff"), new("#4fb3e8", "#ffffff", "#1d3263"),
        new("#353535", "#c8342f", "#ffffff"), new("#7fb441", "#1d3263", "#ffffff"), new("#c2549d", "#1d3263", "#ffffff"),
        new("#7a4a2b", "#f7e08c", "#f2b632"), new("#ffffff", "#2967b6", "#c8342f"), new("#f7e08c", "#c8342f", "#c8342f"),
        new("#929497", "#353535", "#f2b632"),
    ];

    public static readonly CustomEmblem EmblemParts = new()
    {
        Shape = EmblemPart(EmblemPartType.Shape, 5, Ids(EmblemShapes)),
        Pattern = EmblemPart(EmblemPartType.Pattern, 4, Ids(EmblemPatterns)),
        Symbol = EmblemPart(EmblemPartType.Symbol, 6, [NoSymbol, .. Ids(EmblemSymbols)]),
        SymbolColor = EmblemPart(EmblemPartType.SymbolColour, 1, Ids(SymbolColours)),
        PrimaryColor = EmblemPart(EmblemPartType.PrimaryColor, 1, Colours),
        SecondaryColor = EmblemPart(EmblemPartType.SecondaryColor, 1, Colours),
    };

    public static readonly CustomJersey JerseyParts = new()
    {
        Shape = JerseyPart(JerseyPartType.Shape, 5, Ids(JerseyShapes)),
        Pattern = JerseyPart(JerseyPartType.Pattern, 6, Ids(JerseyPatterns)),
        PrimaryColor = JerseyPart(JerseyPartType.PrimaryColor, 2, Colours),
        SecondaryColor = JerseyPart(JerseyPartType.SecondaryColor, 2, Colours),
    };

    /// <summary>Ready-made. Their ids begin with R (regular), P (premium) or F (earned by fame).</summary>
    public static readonly ClubEmblemData[] Emblems =
    [
        Emblem("R1", "Village Green", 8), Emblem("R2", "Old Pavilion", 8),
        Emblem("R3", "Three Stumps", 8), Emblem("R4", "Tea Interval", 8),
        Emblem("P1", "Golden Bat", 25), Emblem("P2", "Night Watch", 25), Emblem("P3", "Monsoon", 30), Emblem("P4", "Comet", 30),
        Emblem("P5", "Sea Serpent", 40, managerLevel: 5), Emblem("P6", "Firebird", 40, managerLevel: 10),
        Emblem("F1", "City Gate", 0, fame: 1500), Emblem("F2", "Laurel", 0, fame: 10_000),
    ];

    public static readonly ClubJerseyData[] Jerseys =
    [
        Jersey("R1", "Sunday Whites", 8, "#ffffff", "#2e7d4f"), Jersey("R2", "Harbour", 8, "#2967b6", "#ffffff"),
        Jersey("R3", "Brick Lane", 8, "#c8342f", "#353535"), Jersey("R4", "Meadow", 8, "#7fb441", "#f7e08c"),
        Jersey("P1", "Midnight Hoops", 25, "#1d3263", "#4fb3e8"), Jersey("P2", "Saffron", 25, "#e8743b", "#1d3263"),
        Jersey("P3", "Lagoon", 30, "#2aa6a1", "#ffffff"), Jersey("P4", "Orchid", 30, "#6c4aa0", "#f2b632"),
        Jersey("P5", "Thunderhead", 40, "#353535", "#f2b632", managerLevel: 5),
        Jersey("P6", "Aurora", 40, "#c2549d", "#2aa6a1", managerLevel: 10),
        Jersey("F1", "City Colours", 0, "#c8342f", "#ffffff", fame: 1500),
        Jersey("F2", "Champions", 0, "#f2b632", "#353535", fame: 10_000),
    ];

    /// <summary>Worn while a club is among the best hundred of the world, and by nobody else.</summary>
    public static readonly ClubEmblemData EmblemOfHundred = Emblem("F100", "World Hundred", 0);

    /// <inheritdoc cref="EmblemOfHundred"/>
    public static readonly ClubJerseyData JerseyOfHundred = Jersey("F100", "World Hundred", 0, "#1d3263", "#f2b632");

    /// <summary>A part's look by its id; null when there is no such part.</summary>
    public static string? Find(string[] looks, string id) => Array.Find(looks, look => IdOf(looks, look) == id);

    public static string IdOf(string[] looks, string look) => $"{Array.IndexOf(looks, look) + 1:000}";

    private static string[] Ids(string[] looks) => [.. looks.Select(look => IdOf(looks, look))];

    private static List<CustomEmblemPart> EmblemPart(EmblemPartType type, int price, string[] ids) =>
        Parts<CustomEmblemPart, EmblemPartType>(type, price, ids);

    private static List<CustomJerseyPart> JerseyPart(JerseyPartType type, int price, string[] ids) =>
        Parts<CustomJerseyPart, JerseyPartType>(type, price, ids);

    /// <summary>The first half of each list is free to begin with. The parts that the editors start from are in it.</summary>
    private static List<TPart> Parts<TPart, TPartType>(TPartType type, int price, string[] ids)
        where TPart : CustomPart<TPartType>, new() where TPartType : struct, Enum =>
        [.. ids.Select((id, i) => new TPart
        {
            ID = id,
            PartType = type,
            TokenPrice = id == NoSymbol ? 0 : price,
            AvailableForRandom = true,
            FreeCustomize = i <= ids.Length / 2,
        })];

    private static ClubEmblemData Emblem(string id, string name, int price, int managerLevel = 0, int fame = 0) => new()
    {
        ID = id,
        Name = name,
        EmblemParts = [],
        TokenPrice = price,
        IsPremium = id[0] == 'P',
        ManagerLevelToUnlock = managerLevel,
        FameToUnlock = fame,
    };

    private static ClubJerseyData Jersey(
        string id, string name, int price, string primary, string secondary, int managerLevel = 0, int fame = 0) => new()
        {
            ID = id,
            Name = name,
            JerseyParts = [],
            TokenPrice = price,
            TeamPrimaryColor = primary,
            TeamSecondaryColer = secondary,
            IsPremium = id[0] == 'P',
            ManagerLevelToUnlock = managerLevel,
            FameToUnlock = fame,
        };
}
