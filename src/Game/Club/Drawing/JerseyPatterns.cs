using static Quendrix.Game.Club.Drawing.Outlines;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Where a custom jersey shows its second colour, by the pattern's name. Bands bend with the cloth.</summary>
internal static class JerseyPatterns
{
    public const string Plain = "plain";

    /// <summary>Its right sleeve is of the second colour.</summary>
    public const string Halves = "halves";

    /// <param name="Body">The area on the trunk.</param>
    /// <param name="Sleeve">The area on the left sleeve.</param>
    /// <param name="CrossesNumber">Both colours lie below the number.</param>
    public sealed record Areas(string Body, string Sleeve = "", bool CrossesNumber = false);

    public static readonly IReadOnlyDictionary<string, Areas> All = new Dictionary<string, Areas>
    {
        [Plain] = new(""),
        ["stripes"] = new(
            "M80 0 h14 L92 256 H77Z M121 0 h14 V256 h-14Z M162 0 h14 L179 256 H164Z",
            "M46 40 L58 34 L34 136 L18 128Z", CrossesNumber: true),
        ["hoops"] = new(Repeat(3, i => Hoop(66 + 52 * i, 26)), "M24 66 L76 96 L66 116 L12 88Z", CrossesNumber: true),
        ["sash"] = new("M60 20 L96 8 Q150 130 220 196 L212 240 Q110 150 60 20Z", CrossesNumber: true),
        [Halves] = new("M128 0 H256 V256 H128Z", CrossesNumber: true),
        ["sleeves"] = new("", "M0 0 H256 V256 H0Z"),
        ["chest band"] = new(Hoop(74, 34)),
        ["pinstripes"] = new(
            Repeat(11, i => FormattableString.Invariant($"M{66 + i * 12} 0 h2.4 L{66 + i * 12.2} 256 h-2.4Z")),
            Repeat(6, i => $"M{30 + i * 10} 20 h2.4 L{i * 10} 140 h-2.4Z")),
        ["yoke"] = new("M40 0 H216 V70 Q172 74 128 104 Q84 74 40 70Z", "M0 0 H90 V64 L30 58Z"),
        ["side panels"] = new(
            "M40 60 L74 78 Q92 150 78 256 H40Z M216 60 L182 78 Q164 150 178 256 H216Z",
            "M70 90 L40 140 L60 140Z"),
        ["chevron"] = new("M40 60 L128 108 L216 60 V94 L128 142 L40 94Z"),
        ["centre stripe"] = new("M104 0 H152 V256 H104Z", CrossesNumber: true),
        ["diamonds"] = new(Repeat(20, i => $"M{80 + i % 4 * 32} {20 + i / 4 * 48}l16 24l-16 24l-16 -24Z"), CrossesNumber: true),
    };
}
