using Quendrix.Engine;
using Quendrix.Model.Club;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Knows how each emblem looks.</summary>
internal static class EmblemDesigns
{
    public static readonly EmblemDesign Blank = new("shield", Shade.Blank);

    private static readonly SKColor DarkEdge = 0xA8000000;
    private static readonly SKColor LightEdge = 0xE6FFFFFF;

    public static EmblemDesign Of(ClubEmblemData emblem) =>
        emblem.IsPreset ? ReadyEmblems.All.GetValueOrDefault(emblem.ID, Blank) : Compose(emblem);

    private static EmblemDesign Compose(ClubEmblemData emblem)
    {
        if (IdentityCatalogue.Find(IdentityCatalogue.EmblemShapes, emblem.Shape) is { } shape)
            return new EmblemDesign(shape, Shade.Parse(emblem.PrimaryColor))
            {
                Field = PatternOf(emblem, shape),
                Figures = SymbolOf(emblem, shape),
            };
        Log.Error("EmblemManager: emblemShapeData get from EmblemCustomList is null. The pattern will not be assigned. " +
            $"Unable to find emblemData.Shape: {emblem.Shape}");
        return Blank;
    }

    private static Layer[] PatternOf(ClubEmblemData emblem, string shape)
    {
        var color = Shade.Parse(emblem.SecondaryColor);
        return IdentityCatalogue.Find(IdentityCatalogue.EmblemPatterns, emblem.Pattern) switch
        {
            null => [],
            EmblemPatterns.Border => [new Layer(EmblemShapes.OutlineOf(shape), color) { LineWidth = 48 }],
            var pattern => [new Layer(EmblemPatterns.Areas[pattern], color)],
        };
    }

    private static Layer[] SymbolOf(ClubEmblemData emblem, string shape)
    {
        if (IdentityCatalogue.Find(IdentityCatalogue.EmblemSymbols, emblem.Symbol) is not { } symbol) return [];
        var color = Shade.Parse(IdentityCatalogue.Find(IdentityCatalogue.SymbolColours, emblem.SymbolColour));
        var edge = Shade.IsDark(color) ? LightEdge : DarkEdge;
        return [Layer.Symbol(symbol, color, 128, 126, EmblemShapes.RoomIn(shape)) with { Edge = edge }];
    }
}
