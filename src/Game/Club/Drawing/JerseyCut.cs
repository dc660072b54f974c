using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>How a jersey is cut at the neck: the opening, which shows the inside of its back, and the collar.</summary>
internal sealed class JerseyCut(string opening, string collar)
{
    public static readonly JerseyCut RoundNeck = new(
        "M97 20 Q128 72 159 20 Q128 32 97 20Z",
        "M97 20 L89 25 Q128 88 167 25 L159 20 Q128 72 97 20Z");

    public static readonly JerseyCut WithCollar = new(
        "M97 20 Q128 66 159 20 Q128 32 97 20Z",
        "M97 17 L83 28 L105 64 L128 47 L151 64 L173 28 L159 17 L128 47Z");

    public static readonly JerseyCut VNeck = new(
        "M97 20 L128 66 L159 20 Q128 32 97 20Z",
        "M97 20 L89 24 L128 82 L167 24 L159 20 L128 66Z");

    public static readonly JerseyCut StandUpCollar = new(
        "M100 17 Q128 11 156 17 Q150 40 128 43 Q106 40 100 17Z",
        "M100 17 Q95 19 91 26 Q106 54 128 58 Q150 54 165 26 Q161 19 156 17 Q150 40 128 43 Q106 40 100 17Z");

    /// <summary>By their names in the catalogue.</summary>
    public static readonly IReadOnlyDictionary<string, JerseyCut> All = new Dictionary<string, JerseyCut>
    {
        ["round neck"] = RoundNeck, ["collar"] = WithCollar, ["v-neck"] = VNeck, ["stand-up collar"] = StandUpCollar,
    };

    public SKPath Opening { get; } = SKPath.ParseSvgPathData(opening);

    public SKPath Collar { get; } = SKPath.ParseSvgPathData(collar);
}
