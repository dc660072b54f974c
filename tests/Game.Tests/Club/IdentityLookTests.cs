/*
 * Measures how different emblems and jerseys look once drawn, and produces picture sheets of them
 * for the eye. Emblem and Jersey build a sprite from fixed default parts, of which a test replaces
 * some. AssertDistinct hands named sprites to Looks.MostAlike and judges only the closest pair.
 * Show lays sprites out on a temporary panel and has the window take a picture of it; it asserts
 * nothing about the looks.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;
using Quendrix.Model.Club;

namespace Quendrix.Game.Tests.Club;

/// <summary>Emblems and jerseys have to be told apart. The pictures are to look at, too.</summary>
public sealed class IdentityLookTests : IDisposable
{
    /// <summary>
    /// Fourteen names make 91 pairs to compare for each seed.
    /// </summary>
    private static readonly string[] League =
    [
        "Galle Herons", "Pune Lanterns", "York Badgers", "Lahore Drummers", "Perth Comets", "Durban Pelicans", "Dhaka Ferrymen",
        "Leeds Larks", "Kandy Ramparts", "Cork Geckos", "Delhi Monsoons", "Otago Hornbills", "Bath Stonecutters",
        "Kochi Harbourmen",
    ];

    private static readonly CustomEmblem EmblemParts = IdentityCatalogue.EmblemParts;
    private static readonly CustomJersey JerseyParts = IdentityCatalogue.JerseyParts;

    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void Every_part_and_every_ready_made_item_has_a_look_of_its_own()
    {
        // One part changes at a time while the others keep their defaults, so that any difference
        // comes from that part alone.
        AssertDistinct(EmblemParts.Shape.Select(static part => (part.ID, Emblem(shape: part.ID))));
        AssertDistinct(EmblemParts.Pattern.Select(static part => (part.ID, Emblem(pattern: part.ID))));
        AssertDistinct(EmblemParts.Symbol.Select(static part => (part.ID, Emblem(symbol: part.ID))));
        // The symbol is set to 006 instead of the default 000, so that the colour has a symbol to
        // show on.
        AssertDistinct(EmblemParts.SymbolColor.Select(static part => (part.ID, Emblem(symbol: "006", symbolColour: part.ID))));
        AssertDistinct(JerseyParts.Shape.Select(static part => (part.ID, Jersey(shape: part.ID))));
        AssertDistinct(JerseyParts.Pattern.Select(static part => (part.ID, Jersey(pattern: part.ID))));
        AssertDistinct(IdentityCatalogue.Emblems.Select(static emblem => (emblem.Name, EmblemManager.GetEmblemImage(emblem))));
        AssertDistinct(IdentityCatalogue.Jerseys.Select(static jersey => (jersey.Name, JerseyManager.GetJerseyImage(jersey))));
    }

    [Fact]
    public void The_catalogue_to_look_at()
    {
        // The sprites come shape by shape, each with all patterns. With as many columns as there
        // are patterns, every row is one shape and every column one pattern.
        Show("emblem-shapes", 98, columns: EmblemParts.Pattern.Count, sprites:
            EmblemParts.Shape.SelectMany(static shape => EmblemParts.Pattern.Select(pattern => Emblem(shape.ID, pattern.ID))));
        // Shape, pattern and colour cycle at different lengths to vary the sheet. For i = 16 they
        // are 16 % 10 + 1 = 007, 16 % 16 + 1 = 001 and 16 % 8 + 1 = 001.
        Show("emblem-symbols", 150, EmblemParts.Symbol.Select(static (symbol, i) =>
            Emblem($"{i % 10 + 1:000}", $"{i % 16 + 1:000}", symbol.ID, $"{i % 8 + 1:000}")));
        Show("jersey-patterns", 136, JerseyParts.Shape.SelectMany(static shape =>
            JerseyParts.Pattern.Select((pattern, i) => Jersey(shape.ID, pattern.ID, i + 1))));
        Show("ready-made", 250,
        [
            .. IdentityCatalogue.Emblems.Select(EmblemManager.GetEmblemImage),
            .. IdentityCatalogue.Jerseys.Select(static (jersey, i) => JerseyManager.GetJerseyImage(jersey, i + 1)),
        ]);
    }

    [Fact]
    public void Clubs_of_a_league_are_told_apart_at_a_glance()
    {
        // Declared outside the loop and replaced for each seed, so the sheets drawn after it show
        // the clubs of the last seed, 4.
        Sprite[] emblems = [], jerseys = [];
        for (var seed = 0; seed < 5; seed++)
        {
            // The tailor is created once per seed and dresses the whole league in order. ToArray
            // keeps the result, as going through the query twice would have the clubs dressed a
            // second time for the jerseys.
            var clubs = League.Select(new Tailor(new Random(seed)).Dress).ToArray();
            emblems = [.. clubs.Select(static club => EmblemManager.GetEmblemImage(club.Emblem))];
            jerseys = [.. clubs.Select(static (club, i) => JerseyManager.GetJerseyImage(club.Jersey, i + 1))];
            // The limits are on the scale of Looks.Difference, from 0 to 100. Jerseys also carry
            // different numbers here, which adds to their distance.
            AssertDistinct(League.Zip(emblems), atLeast: 8);
            AssertDistinct(League.Zip(jerseys), atLeast: 4);
        }
        foreach (var size in (int[])[40, 120, 300])
        {
            Show($"emblems-{size}", size, emblems);
            Show($"jerseys-{size}", size, jerseys);
        }
    }

    [Fact]
    public void Numbers_and_keepers_stand_out_in_every_strip()
    {
        foreach (var strip in IdentityCatalogue.Strips)
            foreach (var pattern in JerseyParts.Pattern)
            {
                var jersey = new ClubJerseyData
                {
                    JerseyParts = ["001", pattern.ID, strip.Primary, strip.Secondary],
                    TeamPrimaryColor = strip.Primary,
                    TeamSecondaryColer = strip.Secondary,
                };
                // The difference is an average over the whole picture, so a number can only move
                // it a little. If 16 of the 1,600 pixels turn from black to white, it is exactly
                // 1, the limit used here.
                AssertDistinct(
                [
                    ("the shirt", JerseyManager.GetJerseyImage(jersey)),
                    ("its number", JerseyManager.GetJerseyImage(jersey, 8)),
                    ("the keeper's", JerseyManager.GetJerseyImage(jersey, isKeeper: true)),
                ], atLeast: 1);
            }
    }

    /// <summary>
    /// The order in the array is fixed: shape, pattern, symbol, symbol colour, then two colours
    /// that are the same for every call.
    /// </summary>
    private static Sprite Emblem(
        string shape = "001", string pattern = "003", string symbol = "000", string symbolColour = "002") =>
        EmblemManager.GetEmblemImage(
            new ClubEmblemData { EmblemParts = [shape, pattern, symbol, symbolColour, "#2967b6", "#c8342f"] });

    private static Sprite Jersey(string shape = "001", string pattern = "001", int? number = null) =>
        JerseyManager.GetJerseyImage(new ClubJerseyData { JerseyParts = [shape, pattern, "#2967b6", "#ffffff"] }, number);

    private static void AssertDistinct(IEnumerable<(string Name, Sprite Sprite)> sprites, double atLeast = 0.5)
    {
        // If the closest pair is far enough apart, all others are too. At least two sprites are
        // needed: with fewer there is no pair, and taking the minimum throws.
        var (difference, pair) = Looks.MostAlike(sprites);
        Assert.True(difference >= atLeast, $"{pair} differ by {difference:0.00}.");
    }

    private void Show(string name, float size, IEnumerable<Sprite> sprites, int columns = 0)
    {
        var grid = new GridFlow { Cell = new Vector2(size), Spacing = 8, Columns = columns };
        var sheet = window.Stage.Kept.Add(new Panel { Fill = Surface.Card, Place = Place.Fill, Flow = grid });
        foreach (var sprite in sprites) sheet.Add(new Image { Sprite = sprite });
        window.Picture(name);
        // The window serves several calls in one test, so the panel must go before the next sheet
        // is pictured.
        sheet.Destroy();
    }
}
