using Quendrix.Game.Core;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui.Style;

public static class IconTypeExtensions
{
    /// <param name="isOutlined">With a white edge, for coloured ground.</param>
    public static string SpriteName(this IconType type, bool isOutlined = false) => NameOf(type) + (isOutlined ? "_outline" : "");

    /// <summary>So much of it, as screens show it. Money is shortened.</summary>
    public static string Format(this IconType type, decimal amount) =>
        type == IconType.Money ? amount.FormatNumberToMillions(isPositiveOnly: false) : $"{amount:0}";

    private static string NameOf(IconType type) => type switch
    {
        IconType.Money => "icon_money",
        IconType.Morale => "icon_morale",
        IconType.Rest => "icon_rests",
        IconType.Health => "icon_health",
        IconType.Token => "icon_token",
        IconType.Xp => "icon_xp",
        IconType.Favour => "icon_favour",
        IconType.Fund => "icon_alliance_money",
        _ => "icon_construction_plan",
    };
}
