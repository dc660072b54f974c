using Quendrix.Engine.Platform;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>The fonts that came with the program. A missing one is replaced by what the system has.</summary>
public sealed class FontStore(AssetFolder assets)
{
    private readonly Dictionary<FontWeight, SKTypeface> faces = [];

    public SKTypeface Face(FontWeight weight)
    {
        if (faces.TryGetValue(weight, out var face)) return face;
        return faces[weight] = SKTypeface.FromFile(assets.PathOf(FileOf(weight))) ?? SKTypeface.Default;
    }

    private static string FileOf(FontWeight weight) => weight switch
    {
        FontWeight.Bold => "fonts/Kanit_700Bold.ttf",
        FontWeight.Medium => "fonts/Kanit_500Medium.ttf",
        _ => "fonts/Kanit_400Regular.ttf",
    };
}
