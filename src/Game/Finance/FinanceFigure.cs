using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>One sum in large figures, and where it comes from.</summary>
internal sealed class FinanceFigure : Card
{
    private readonly Amount amount = new(IconType.Money, "–") { Style = Lettering.Score };
    private readonly Label note = new() { Style = Lettering.Note, SmallestSize = Lettering.Smallest };

    public FinanceFigure(string name)
    {
        (Width, Grow, Padding) = (0, 1, new Insets(32, 20));
        Body = [new Label { Text = name, Style = Lettering.Medium with { Color = Ink.Soft } }, amount, note];
    }

    /// <param name="isChange">It says so with its sign and its colour.</param>
    public void Show(decimal sum, bool isChange, string origin)
    {
        amount.Text = (isChange && sum > 0 ? "+" : "") + IconType.Money.Format(sum);
        amount.Style = Lettering.Score with { Color = ColorOf(sum, isChange) };
        note.Text = origin;
    }

    private static SKColor ColorOf(decimal sum, bool isChange) => sum switch
    {
        < 0 => ColorPalette.Font.red,
        > 0 when isChange => Ink.Green,
        _ => Ink.Dark,
    };
}
