using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Social.Comparison;

/// <summary>What two clubs have of one thing, around its name. Bars grow outwards, and the better value is marked.</summary>
internal sealed class CompareRow : Row
{
    private const float RowHeight = 62;
    private const float ValueWidth = 150;
    private static readonly SKColor OtherBar = 0xFFA8B5AF;

    private CompareRow(string title, Element home, Element away) : base(16, new Insets(40, 0))
    {
        Height = RowHeight;
        Children =
        [
            home,
            new Label { Text = title, Style = Lettering.Body, SmallestSize = Lettering.Smallest, Width = 240, TextAlign = Align.Center },
            away,
        ];
    }

    /// <param name="marksBetter">False where more isn't better.</param>
    public static CompareRow OfFigures(string title, Figure home, Figure away, bool marksBetter = true) => new(title,
        Side(isHome: true, ValueOf(home, marksBetter && home.Share > away.Share), BarOf(home, marksBetter && home.Share > away.Share)),
        Side(isHome: false, ValueOf(away, marksBetter && away.Share > home.Share), BarOf(away, marksBetter && away.Share > home.Share)));

    public static CompareRow OfTexts(string title, string home, string away) => new(title, Text(home, Align.End), Text(away, Align.Start));

    /// <summary>Whatever else can stand there, beside the name.</summary>
    public static CompareRow Of(string title, Element home, Element away) => new(title, Half(Align.End, home), Half(Align.Start, away));

    private static Label Text(string text, Align align) =>
        new() { Text = text, Style = Lettering.Medium, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1, TextAlign = align };

    private static Row Half(Align align, Element content) => new(align: align) { Width = 0, Grow = 1, Children = [content] };

    private static Row Side(bool isHome, Element value, Meter bar)
    {
        if (isHome) bar.Scale = new Vector2(-1, 1);
        var room = new Row(align: isHome ? Align.End : Align.Start) { Width = ValueWidth, Children = [value] };
        return new Row(16) { Width = 0, Grow = 1, Children = isHome ? [room, bar] : [bar, room] };
    }

    private static Meter BarOf(Figure figure, bool isBetter) =>
        new(20) { Value = figure.Share, Fill = Surface.Tab, BarFill = isBetter ? Surface.Progress : OtherBar, Width = 0, Grow = 1 };

    private static Element ValueOf(Figure figure, bool isBetter) => isBetter
        ? new Badge(44) { Text = figure.Text, Color = Surface.Green }
        : new Label { Text = figure.Text, Style = Lettering.Medium with { Color = Ink.Soft }, SmallestSize = Lettering.Smallest };
}
