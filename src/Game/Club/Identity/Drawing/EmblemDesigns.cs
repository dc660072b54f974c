using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Model.Identity;
using SkiaSharp;

namespace Quendrix.Game.Club.Identity.Drawing;

/// <summary>Knows how each emblem looks.</summary>
internal static class EmblemDesigns
{
    private static readonly SKColor DarkEdge = 0xA8000000;
    private static readonly SKColor LightEdge = 0xE6FFFFFF;

    /// <summary>A blank shield, for clubs that nobody knows.</summary>
    public static readonly EmblemDesign Blank = new("shield", new Fill(0xFFB9C4BF, 0xFF98A59F));

    public static EmblemDesign Of(ClubEmblemData emblem) =>
        emblem.IsPreset ? ReadyEmblems.All.GetValueOrDefault(emblem.ID, Blank) : Compose(emblem);

    private static EmblemDesign Compose(ClubEmblemData emblem)
    {
        var shape = IdentityCatalogue.Find(IdentityCatalogue.EmblemShapes, emblem.Shape);
        if (shape is null)
        {
            Log.Error("EmblemManager: emblemShapeData get from EmblemCustomList is null. The pattern will not be assigned. " +
                $"Unable to find emblemData.Shape: {emblem.Shape}");
            return Blank;
        }
        var pattern = IdentityCatalogue.Find(IdentityCatalogue.EmblemPatterns, emblem.Pattern);
        return new EmblemDesign(shape, ColorOf(emblem.PrimaryColor))
        {
            Field = pattern is null ? [] : [PatternOf(pattern, shape, ColorOf(emblem.SecondaryColor))],
            Figures = SymbolOf(emblem, shape),
        };
    }

    private static Layer PatternOf(string pattern, string shape, SKColor color) => pattern == "border"
        ? new Layer(EmblemShapes.OutlineOf(shape), color) { LineWidth = 48 }
        : new Layer(EmblemPatterns.Areas[pattern], color);

    private static Layer[] SymbolOf(ClubEmblemData emblem, string shape)
    {
        if (IdentityCatalogue.Find(IdentityCatalogue.EmblemSymbols, emblem.Symbol) is not { } symbol) return [];
        var color = ColorOf(IdentityCatalogue.Find(IdentityCatalogue.SymbolColours, emblem.SymbolColour));
        return [Layer.Symbol(symbol, color, 128, 126, EmblemShapes.RoomIn(shape)) with { Edge = Shade.Of(color) < 128 ? LightEdge : DarkEdge }];
    }

    private static SKColor ColorOf(string? html) => SKColor.TryParse(html, out var color) ? color : Blank.Ground.From;
}
