using Quendrix.Model.Club;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>Knows how each jersey looks.</summary>
internal static class JerseyDesigns
{
    public static readonly JerseyDesign Blank = new(JerseyCut.RoundNeck, Shade.Blank, Shade.Unknown, Shade.Unknown);

    /// <summary>The first that his team doesn't wear is the wicket keeper's.</summary>
    private static readonly SKColor[] KeeperColors = [0xFFE9C833, 0xFFE8743B, 0xFF4FB3E8];

    public static JerseyDesign Of(ClubJerseyData jersey) => jersey.IsPreset
        ? ReadyJerseys.All.GetValueOrDefault(jersey.ID, Blank) with { Chest = [Shade.Parse(jersey.TeamPrimaryColor)] }
        : Compose(jersey);

    /// <summary>The wicket keeper's shirt, which has his team's colour on its sleeves.</summary>
    public static JerseyDesign OfKeeper(ClubJerseyData jersey)
    {
        SKColor[] team = [Shade.Parse(jersey.TeamPrimaryColor), Shade.Parse(jersey.TeamSecondaryColer)];
        var own = KeeperColors.FirstOrDefault(color => team.All(worn => Difference(color, worn) > 200), KeeperColors[^1]);
        var sleeves = Shade.MoreLegible(team[0], team[1], [own]);
        return new JerseyDesign(JerseyCut.RoundNeck, own, sleeves, own) { SleeveCloth = sleeves };
    }

    private static JerseyDesign Compose(ClubJerseyData jersey)
    {
        if (IdentityCatalogue.Find(IdentityCatalogue.JerseyShapes, jersey.Shape) is not { } cut) return Blank;
        var pattern = IdentityCatalogue.Find(IdentityCatalogue.JerseyPatterns, jersey.Pattern) ?? JerseyPatterns.Plain;
        var areas = JerseyPatterns.All[pattern];
        var (first, second) = (Shade.Parse(jersey.PrimaryColor), Shade.Parse(jersey.SecondaryColor));
        return new JerseyDesign(JerseyCut.All[cut], first, second, areas.CrossesNumber ? [first, second] : [first])
        {
            Body = [new Layer(areas.Body, second)],
            Sleeves = [new Layer(areas.Sleeve, second)],
            RightSleeveCloth = pattern == JerseyPatterns.Halves ? second : null,
        };
    }

    private static int Difference(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
}
