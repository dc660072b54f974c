using Quendrix.Game.Ui;
using Quendrix.Model.Players;

namespace Quendrix.Game.Core;

/// <summary>Tags that show an icon within a text, and plain signs for places that show no icons.</summary>
public static class TextIcon
{
    public const string token = "<sprite=0>";
    public const string health = "<sprite=1>";
    public const string money = "<sprite=2>";
    public const string morale = "<sprite=3>";
    public const string rest = "<sprite=4>";
    public const string favour = "<sprite=22>";

    /// <summary>The alliance's fund.</summary>
    public const string alMoney = "<sprite=23>";
    public const string clock = "<sprite=24>";
    public const string construction_plan = "<sprite=25>";

    public const string AllRounder = "<sprite=19>";

    /// <summary>The sprites that the tags show.</summary>
    public static readonly IReadOnlyDictionary<int, string> Sprites = new Dictionary<int, string>
    {
        [0] = "icon_token",
        [1] = "icon_health",
        [2] = "icon_money",
        [3] = "icon_morale",
        [4] = "icon_rests",
        [5] = "roles_bt",
        [6] = "roles_bw",
        [7] = "roles_fd",
        [13] = "speciality_catcher",
        [14] = "speciality_fast_bowler",
        [15] = "speciality_power_batsman",
        [16] = "speciality_precision_batsman",
        [17] = "speciality_spin_bowler",
        [18] = "speciality_wicketkeeper",
        [19] = "roles_ar",
        [22] = "icon_favour",
        [23] = "icon_alliance_money",
        [24] = "icon_clock",
        [25] = "icon_construction_plan",
    };

    public const string UnicodeToken = "\u235F";
    public const string UnicodeHealth = "\u2661";
    public const string UnicodeMoney = "\U0001F4B0";
    public const string UnicodeMorale = "\U0001F5F2";
    public const string UnicodeRest = "\U0001F552";
    public const string UnicodeClock = "\U0001F558";

    public static string Token(int size) => Sized(token, size);
    public static string Health(int size) => Sized(health, size);
    public static string Money(int size) => Sized(money, size);
    public static string Morale(int size) => Sized(morale, size);
    public static string Rest(int size) => Sized(rest, size);
    public static string AlMoney(int size) => Sized(alMoney, size);
    public static string Favour(int size) => Sized(favour, size);
    public static string Construction_plan(int size) => Sized(construction_plan, size);

    public static string TokenFormat(int value) => $"{token}{value}";
    public static string HealthFormat(int value) => $"{health}{value}";
    public static string MoraleFormat(int value) => $"{morale}{value}";
    public static string FavourFormat(int value) => $"{favour}{value}";
    public static string RestFormat(int value) => $"{rest} {value}";
    public static string MoneyFormat(string value) => money + value;
    public static string AlMoneyFormat(string value) => alMoney + value;

    /// <summary>The icon of an item by the word that chat messages have for it.</summary>
    public static string Item(string word) => word switch
    {
        "health" => health,
        "rest" => rest,
        "morale" => morale,
        _ => "None",
    };

    public static UIManager.IconType ConvertStringToIconType(string word) => word switch
    {
        "health" => UIManager.IconType.Health,
        "rest" => UIManager.IconType.Rest,
        "morale" => UIManager.IconType.Morale,
        _ => UIManager.IconType.Favour,
    };

    /// <summary>Empty for none.</summary>
    public static string Speciality(SPEC speciality) => speciality == SPEC.NONE ? "" : $"<sprite={12 + (int)speciality}>";

    private static string Sized(string icon, int size) => $"<size={size}>{icon}</size>";
}
