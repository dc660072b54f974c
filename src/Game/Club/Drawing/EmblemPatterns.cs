using static Quendrix.Game.Club.Drawing.Outlines;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Where a custom emblem shows its second colour, by the pattern's name. A border follows the shape instead.</summary>
internal static class EmblemPatterns
{
    public const string Border = "border";

    public static readonly IReadOnlyDictionary<string, string> Areas = new Dictionary<string, string>
    {
        ["plain"] = "",
        ["halves"] = "M128 0 H256 V256 H128Z",
        ["quarters"] = "M128 0 H256 V124 H128Z M0 124 H128 V256 H0Z",
        ["stripes"] = "M0 0 H61 V256 H0Z M88 0 H115 V256 H88Z M141 0 H168 V256 H141Z M195 0 H256 V256 H195Z",
        ["hoops"] = "M0 50 H256 v30 H0Z M0 110 H256 v30 H0Z M0 170 H256 v30 H0Z",
        ["sash"] = "M-10 40 L40 -10 L266 216 L216 266Z",
        ["chevron"] = "M0 190 L128 92 L256 190 V256 L128 158 L0 256Z",
        ["cross"] = "M104 0 H152 V100 H256 V148 H152 V256 H104 V148 H0 V100 H104Z",
        ["pale"] = "M84 0 H172 V256 H84Z",
        ["chief"] = "M0 0 H256 V88 H0Z",
        ["saltire"] = "M0 34 L34 0 L128 94 L222 0 L256 34 L162 128 L256 222 L222 256 L128 162 L34 256 L0 222 L94 128Z",
        ["rays"] = Rays(8),
        ["checks"] = Repeat(36, i => (i / 6 + i) % 2 == 0 ? $"M{2 + i % 6 * 42} {2 + i / 6 * 42}h42v42h-42Z" : ""),
        ["waves"] = "M0 150 Q32 126 64 150 T128 150 T192 150 T256 150 V176 Q224 200 192 176 T128 176 T64 176 T0 176Z " +
            "M0 206 Q32 182 64 206 T128 206 T192 206 T256 206 V256 H0Z",
        ["lozenges"] = Repeat(30, i => FormattableString.Invariant($"M{8 + i % 6 * 48} {i / 6 * 68 - 8}l24 34l-24 34l-24 -34Z")),
    };
}
