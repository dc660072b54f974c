using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Social;

/// <summary>A place in a ranking. The first three stand out.</summary>
internal sealed class PlaceBadge() : Badge(44)
{
    private static readonly SKColor[] Metals = [0xFFD9A400, 0xFF8E9BA5, 0xFFB0703A];

    public int Rank
    {
        set
        {
            var metal = Metals.ElementAtOrDefault(value - 1);
            (Text, Color, TextColor) = ($"{value}", metal, metal == default ? Ink.Dark : Ink.White);
        }
    }
}
