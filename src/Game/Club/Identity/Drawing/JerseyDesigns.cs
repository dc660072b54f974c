using Quendrix.Engine.Drawing;
using Quendrix.Model.Identity;
using SkiaSharp;

namespace Quendrix.Game.Club.Identity.Drawing;

/// <summary>Knows how each jersey looks.</summary>
internal static class JerseyDesigns
{
    private static readonly SKColor Grey = 0xFF98A59F;

    /// <summary>A grey shirt, for clubs that nobody knows.</summary>
    public static readonly JerseyDesign Blank = new(JerseyCut.RoundNeck, new Fill(0xFFB9C4BF, 0xFF98A59F), Grey, Grey);

    private static readonly SKColor[] KeeperColours = [0xFFE9C833, 0xFF7FB441, 0xFF4FB3E8, 0xFFE8743B];

    public static JerseyDesign Of(ClubJerseyData jersey) =>
        jersey.IsPreset ? ReadyJerseys.All.GetValueOrDefault(jersey.ID, Blank) with { Chest = [ColorOf(jersey.TeamPrimaryColor)] } : Compose(jersey);

    /// <summary>The wicket keeper's shirt has a colour that his team doesn't wear, and the team's on its sleeves.</summary>
    public static JerseyDesign OfKeeper(ClubJerseyData jersey)
    {
        SKColor[] team = [ColorOf(jersey.TeamPrimaryColor), ColorOf(jersey.TeamSecondaryColer)];
        var own = KeeperColours.MaxBy(colour => team.Min(worn => Difference(colour, worn)));
        var sleeves = Shade.MoreLegible(team[0], team[1], [own]);
        return new JerseyDesign(JerseyCut.RoundNeck, own, sleeves, own) { SleeveCloth = sleeves };
    }

    private static JerseyDesign Compose(ClubJerseyData jersey)
    {
        if (IdentityCatalogue.Find(IdentityCatalogue.JerseyShapes, jersey.Shape) is not { } cut) return Blank;
        var pattern = IdentityCatalogue.Find(IdentityCatalogue.JerseyPatterns, jersey.Pattern) ?? "plain";
        var areas = JerseyPatterns.All[pattern];
        var (first, second) = (ColorOf(jersey.PrimaryColor), ColorOf(jersey.SecondaryColor));
        return new JerseyDesign(JerseyCut.All[cut], first, second, areas.CrossesNumber ? [first, second] : [first])
        {
            Body = [new Layer(areas.Body, second)],
            Sleeves = [new Layer(areas.Sleeve, second)],
            RightSleeveCloth = pattern == "halves" ? second : null,
        };
    }

    private static SKColor ColorOf(string html) => SKColor.TryParse(html, out var color) ? color : Grey;

    private static int Difference(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
}
