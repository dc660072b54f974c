using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Identity;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;
using Quendrix.Model.Identity;

namespace Quendrix.Game.Tests.Club;

/// <summary>Emblems and jerseys have to be told apart. The pictures are to look at, too.</summary>
public sealed class IdentityLookTests : IDisposable
{
    private static readonly string[] League =
    [
        "Galle Herons", "Pune Lanterns", "York Badgers", "Lahore Drummers", "Perth Comets", "Durban Pelicans", "Dhaka Ferrymen",
        "Leeds Larks", "Kandy Ramparts", "Cork Geckos", "Delhi Monsoons", "Otago Hornbills", "Bath Stonecutters", "Kochi Harbourmen",
    ];

    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Fact]
    public void Everything_in_the_catalogue_has_a_look_of_its_own()
    {
        var (emblems, jerseys) = (IdentityCatalogue.EmblemParts, IdentityCatalogue.JerseyParts);
        (string, Sprite)[][] kinds =
        [
            [.. emblems.Shape.Select(static part => (part.ID, Emblem(shape: part.ID)))],
            [.. emblems.Pattern.Select(static part => (part.ID, Emblem(pattern: part.ID)))],
            [.. emblems.Symbol.Select(static part => (part.ID, Emblem(symbol: part.ID)))],
            [.. emblems.SymbolColor.Select(static part => (part.ID, Emblem(symbol: "006", symbolColour: part.ID)))],
            [.. jerseys.Shape.Select(static part => (part.ID, Jersey(shape: part.ID)))],
            [.. jerseys.Pattern.Select(static part => (part.ID, Jersey(pattern: part.ID)))],
            [.. IdentityCatalogue.Emblems.Select(static emblem => (emblem.Name, EmblemManager.GetEmblemImage(emblem)))],
            [.. IdentityCatalogue.Jerseys.Select(static jersey => (jersey.Name, JerseyManager.GetJerseyImage(jersey)))],
        ];
        foreach (var kind in kinds)
        {
            var (difference, pair) = Looks.MostAlike(kind);
            Assert.True(difference > 0.5, $"{pair} differ by {difference:0.00}.");
        }
        Show("emblem-shapes", 98, emblems.Shape.SelectMany(shape => emblems.Pattern.Select(pattern => Emblem(shape.ID, pattern.ID))), emblems.Pattern.Count);
        Show("emblem-symbols", 150, emblems.Symbol.Select(static (symbol, i) => Emblem($"{i % 10 + 1:000}", $"{i % 16 + 1:000}", symbol.ID, $"{i % 8 + 1:000}")));
        Show("jersey-patterns", 136, jerseys.Shape.SelectMany(shape => jerseys.Pattern.Select((pattern, i) => Jersey(shape.ID, pattern.ID, i + 1))));
        Show("ready-made", 250, [.. kinds[^2].Select(static kind => kind.Item2), .. kinds[^1].Select(static kind => kind.Item2)]);
    }

    [Fact]
    public void Clubs_of_a_league_are_told_apart_at_a_glance()
    {
        Sprite[] emblems = [], jerseys = [];
        for (var seed = 0; seed < 5; seed++)
        {
            var clubs = League.Select(new Tailor(new Random(seed)).Dress).ToArray();
            emblems = [.. clubs.Select(static club => EmblemManager.GetEmblemImage(club.Emblem))];
            jerseys = [.. clubs.Select(static (club, i) => JerseyManager.GetJerseyImage(club.Jersey, i + 1))];
            Assert.True(Looks.MostAlike(League.Zip(emblems)).Difference > 8);
            Assert.True(Looks.MostAlike(League.Zip(jerseys)).Difference > 4);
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
            foreach (var pattern in IdentityCatalogue.JerseyParts.Pattern)
            {
                var jersey = new Tailor(new Random(1)).Dress("").Jersey;
                (jersey.Pattern, jersey.PrimaryColor, jersey.SecondaryColor) = (pattern.ID, strip.Primary, strip.Secondary);
                (jersey.TeamPrimaryColor, jersey.TeamSecondaryColer) = (strip.Primary, strip.Secondary);
                var plain = Looks.Of(JerseyManager.GetJerseyImage(jersey));
                Assert.True(Looks.Difference(plain, Looks.Of(JerseyManager.GetJerseyImage(jersey, 8))) > 1, $"{strip}, {pattern.ID}: no number");
                Assert.True(Looks.Difference(plain, Looks.Of(JerseyManager.GetJerseyImage(jersey, isKeeper: true))) > 5, $"{strip}, {pattern.ID}: no keeper");
            }
    }

    private static Sprite Emblem(string shape = "001", string pattern = "003", string symbol = "000", string symbolColour = "002") =>
        EmblemManager.GetEmblemImage(new ClubEmblemData { EmblemParts = [shape, pattern, symbol, symbolColour, "#2967b6", "#c8342f"] });

    private static Sprite Jersey(string shape = "001", string pattern = "001", int? number = null) =>
        JerseyManager.GetJerseyImage(new ClubJerseyData { JerseyParts = [shape, pattern, "#2967b6", "#ffffff"], TeamPrimaryColor = "#2967b6" }, number);

    private void Show(string name, float size, IEnumerable<Sprite> sprites, int columns = 0)
    {
        var sheet = window.Stage.Kept.Add(new Panel { Fill = Surface.Card, Place = Place.Fill, Flow = new GridFlow { Cell = new Vector2(size), Spacing = 8, Columns = columns } });
        foreach (var sprite in sprites) sheet.Add(new Image { Sprite = sprite });
        window.Picture(name);
        sheet.Destroy();
    }
}
