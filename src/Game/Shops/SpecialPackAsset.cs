using Quendrix.Engine.Drawing;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Shops;

/// <summary>What a kind of special pack is called, and how it looks wherever it is offered.</summary>
/// <param name="NamePrefix">What the names of such packs begin with.</param>
/// <param name="Picture">Its icon.</param>
internal sealed record SpecialPackAsset(string NamePrefix, string TitleKey, string DetailKey, string Picture, Fill Ground)
{
    /// <summary>Boxing Day's packs are called after Christmas too, so they are tried first.</summary>
    private static readonly SpecialPackAsset[] All =
    [
        new("Welcome Pack", "start_pack", "starter_pack_detail", "pack_starter", Shade(0xFF0B5C8A, 0xFF1E93C9)),
        new("Weekends Pack 1", "weekend_pack_1", "weekend_pack_1_detail", "pack_weekend_1", Shade(0xFF0D6B4E, 0xFF1FA37A)),
        new("Weekends Pack 2", "weekend_pack_2", "weekend_pack_2_detail", "pack_weekend_2", Shade(0xFF8C2F45, 0xFFC9566F)),
        new("Weekends Pack 3", "weekend_pack_3", "weekend_pack_3_detail", "pack_weekend_3", Shade(0xFF0E5E86, 0xFF2C95BD)),
        new("Weekends Pack 4", "weekend_pack_4", "weekend_pack_4_detail", "pack_weekend_4", Shade(0xFF7A5A0C, 0xFFB8902A)),
        new("Halloween", "halloween_pack", "halloween_pack_detail", "pack_halloween", Shade(0xFF43206B, 0xFF7A3FA8)),
        new("Thanksgiving", "thanksgiving_pack", "thanksgiving_pack_detail", "pack_thanksgiving", Shade(0xFF7A3B14, 0xFFB5652B)),
        new("Black Friday", "blackfriday_pack", "blackfriday_pack_detail", "pack_blackfriday", Shade(0xFF15181C, 0xFF3B444F)),
        new("Cyber Monday", "blackfridayencore_pack", "blackfridayencore_pack_detail", "pack_cybermonday", Shade(0xFF16306B, 0xFF3560C4)),
        new("Christmas Boxing", "boxingday_pack", "boxingday_pack_detail", "pack_boxingday", Shade(0xFF0F4F5C, 0xFF1F8593)),
        new("Christmas", "christmas_pack", "christmas_pack_detail", "pack_christmas", Shade(0xFF7D1A22, 0xFFBB3540)),
        new("New Year", "newyear_pack", "newyear_pack_detail", "pack_newyear", Shade(0xFF1B2450, 0xFF47549E)),
    ];

    public string Title => Localize(TitleKey);

    public string Detail => Localize(DetailKey);

    /// <summary>Null for a kind that this game doesn't know yet.</summary>
    public static SpecialPackAsset? Find(SpecialPack pack) =>
        Array.Find(All, asset => pack.Name.StartsWith(asset.NamePrefix, StringComparison.Ordinal));

    private static Fill Shade(uint dark, uint light) => new(dark, light, 30);
}
