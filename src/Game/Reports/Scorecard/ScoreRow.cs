using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>A row of a scorecard: who, and five figures.</summary>
internal abstract class ScoreRow : Panel
{
    private const int Figures = 5;
    private const float LastWidth = 92;
    private const float FigureWidth = 64;

    private readonly Label[] figures = [.. Enumerable.Range(0, Figures).Select(static index => new Label
    {
        Width = index == Figures - 1 ? LastWidth : FigureWidth, TextAlign = Align.Center, SmallestSize = Lettering.Smallest,
    })];

    protected ScoreRow(float height, Element name)
    {
        Height = height;
        name.Width = 0;
        name.Grow = 1;
        Flow = new RowFlow { Padding = new Insets(24, 0, 12, 0) };
        Add(name);
        foreach (var figure in figures) Add(figure);
        Add(new Panel { Place = Place.Top(2), Fill = Surface.Line, InFlow = false });
        Style = Lettering.Body;
    }

    /// <summary>The first figure matters most.</summary>
    protected TextStyle Style
    {
        set
        {
            foreach (var figure in figures) figure.Style = value;
            figures[0].Style = value with { Weight = FontWeight.Bold };
        }
    }

    protected void ShowFigures(params ReadOnlySpan<string> texts)
    {
        for (var i = 0; i < Figures; i++) figures[i].Text = texts[i];
    }
}
