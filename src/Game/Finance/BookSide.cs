using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Finance;

/// <summary>All income or all expenses, with a column for today and one for the season.</summary>
internal sealed class BookSide : Card
{
    private const float RowHeight = 80;

    /// <summary>Both sides have room for as many, so that their lines stand side by side.</summary>
    private const int MostEntries = 5;

    private readonly Column lines = new() { Grow = 1 };
    private readonly Row total;

    public BookSide(string title, SKColor accent)
    {
        (Title, Accent, Width, Grow) = (title, accent, 0, 1);
        Body = [Line(Lettering.Note, "", Localize("finance_today"), Localize("finance_season")), lines];
        Foot = [total = new Row { Grow = 1, Width = 0 }];
    }

    public void Show((decimal Today, decimal Season) sum, params (string Key, decimal Today, decimal Season)[] entries)
    {
        lines.DestroyChildren();
        foreach (var (key, today, season) in entries)
        {
            lines.Add(new Panel { Height = 2, Fill = Surface.Line });
            var line = lines.Add(Line(Lettering.Body, Localize(key), Format(today), Format(season)));
            line.Grow = 1;
        }
        lines.Add(new Element { Height = RowHeight * (MostEntries - entries.Length), Grow = MostEntries - entries.Length });
        total.DestroyChildren();
        foreach (var cell in Cells(Lettering.Strong, Localize("finance_total"), Format(sum.Today), Format(sum.Season))) total.Add(cell);
    }

    private static Row Line(TextStyle style, string name, string today, string season) =>
        new(0, new Insets(28, 0)) { Height = RowHeight, Children = [.. Cells(style, name, today, season)] };

    private static Label[] Cells(TextStyle style, string name, string today, string season) =>
    [
        new() { Text = name, Style = style, SmallestSize = Lettering.Smallest, Width = 0, Grow = 4 },
        new() { Text = today, Style = style, Width = 0, Grow = 3, TextAlign = Align.Center },
        new() { Text = season, Style = style, Width = 0, Grow = 3, TextAlign = Align.Center },
    ];

    private static string Format(decimal amount) => amount.FormatNumberToMillions(isPositiveOnly: true);
}
