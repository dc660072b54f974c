namespace Quendrix.Game.Club.Drawing;

/// <summary>The outlines of emblems by name.</summary>
internal static class EmblemShapes
{
    private static readonly Dictionary<string, string> Shapes = new()
    {
        ["shield"] = "M128 20 L222 48 V126 C222 182 182 218 128 238 C74 218 34 182 34 126 V48Z",
        ["roundel"] = "M128 20 A108 108 0 0 1 128 236 A108 108 0 0 1 128 20Z",
        ["pointed shield"] = "M40 24 Q84 46 128 20 Q172 46 216 24 Q240 160 128 240 Q16 160 40 24Z",
        ["hexagon"] = "M128 16 L224 72 V184 L128 240 L32 184 V72Z",
        ["pennant"] = "M42 22 H214 V196 L128 238 L42 196Z",
        ["diamond"] = "M128 15 L241 128 L128 241 L15 128Z",
        ["crest"] = "M34 28 H222 V120 C222 176 188 214 128 238 C68 214 34 176 34 120Z",
        ["arch"] = "M40 236 V112 A88 92 0 0 1 216 112 V236Z",
        ["rosette"] = "M92 42 A40 40 0 0 1 164 42 A40 40 0 0 1 214 92 A40 40 0 0 1 214 164 A40 40 0 0 1 164 214 " +
            "A40 40 0 0 1 92 214 A40 40 0 0 1 42 164 A40 40 0 0 1 42 92 A40 40 0 0 1 92 42Z",
        ["cartouche"] = "M62 22 H194 Q194 50 222 54 V202 Q194 206 194 234 H62 Q62 206 34 202 V54 Q62 50 62 22Z",
        ["battlement"] = "M34 24 H66 V46 H97 V24 H159 V46 H190 V24 H222 V130 C222 180 188 216 128 238 C68 216 34 180 34 130Z",
    };

    /// <summary>The room for a symbol in its middle, where it isn't the usual.</summary>
    private static readonly Dictionary<string, float> Rooms = new()
    {
        ["diamond"] = 118, ["pointed shield"] = 128, ["roundel"] = 146,
    };

    public static string OutlineOf(string name) => Shapes[name];

    public static float RoomIn(string name) => Rooms.GetValueOrDefault(name, 140);
}
