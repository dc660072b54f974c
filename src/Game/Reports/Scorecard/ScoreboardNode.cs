using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>A row of a scorecard: who, and five figures.</summary>
internal abstract class ScoreboardNode : Panel
{
    private const int Figures = 5;
    private const float LastWidth = 88;
    private const float FigureWidth = 52;
    private const float NameWidth = 262;

    /// <summary>Of the room that is left where a scorecard is wide, names get so many times as much as a figure.</summary>
    private const float NameShare = 3;

    private readonly QualityStarGroup stars = new(22) { Active = false };
    private readonly Row starsPlace;

    private readonly Label[] figures = [.. Enumerable.Range(0, Figures).Select(static index => new Label
    {
        Width = index == Figures - 1 ? LastWidth : FigureWidth, TextAlign = Align.Center, SmallestSize = Lettering.Smallest, Grow = 1,
    })];

    protected ScoreboardNode(float height, Element name)
    {
        Height = height;
        (name.Width, name.Grow) = (NameWidth, NameShare);
        Flow = new RowFlow { Padding = new Insets(24, 0, 12, 0) };
        Add(name);
        Add(starsPlace = new Row(align: Align.Center) { Width = 150, Grow = 1, Active = false, Children = [stars] });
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

    /// <summary>A wide scorecard has a column for the players' quality.</summary>
    public bool HasStars
    {
        init => starsPlace.Active = value;
    }

    /// <summary>What those stars are worth.</summary>
    public float CA
    {
        init
        {
            stars.Active = true;
            stars.SetQuality(value);
        }
    }

    /// <summary>Without any, a narrow scorecard leaves their room to the note beside the name.</summary>
    protected bool HasFigures
    {
        set
        {
            foreach (var figure in figures) figure.Active = value || starsPlace.Active;
        }
    }

    protected void ShowFigures(params ReadOnlySpan<string> texts)
    {
        for (var i = 0; i < Figures; i++) figures[i].Text = texts[i];
    }
}
