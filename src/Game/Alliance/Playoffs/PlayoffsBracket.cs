using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>Both semi-finals, and where they lead: the final and the match for the third place.</summary>
internal sealed class PlayoffsBracket : Row
{
    public PlayoffsBracket(Bracket bracket) : base(vertical: Align.Stretch)
    {
        var final = new PlayoffsBracketMatchUI(bracket, "match_final", bracket.Final, "winner");
        (final.Look, final.Flow) = (final.Look with { BorderColor = Ink.Gold, BorderWidth = 4 }, new ColumnFlow { Padding = new Insets(4) });
        Children =
        [
            Matches(new(bracket, "match_semifinal_a", bracket.Semifinals[0]), new(bracket, "match_semifinal_b", bracket.Semifinals[1])),
            new Way { Width = 32 }, Matches(final, new(bracket, "match_thirdplace", bracket.Third)),
        ];
    }

    private static Column Matches(params PlayoffsBracketMatchUI[] matches)
    {
        foreach (var match in matches) match.Grow = 1;
        return new Column(18) { Width = 0, Grow = 1, Children = [.. matches] };
    }

    /// <summary>From each semi-final to its place in the final.</summary>
    private sealed class Way : Element
    {
        protected override void Draw(SKCanvas canvas, Vector2 size)
        {
            using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = Surface.Track };
            var (top, low, final) = (size.Y * 0.22f, size.Y * 0.77f, size.Y * 0.36f);
            canvas.DrawLine(0, top, size.X, top, line);
            canvas.DrawLine(0, low, size.X / 2, low, line);
            canvas.DrawLine(size.X / 2, low + 2, size.X / 2, final - 2, line);
            canvas.DrawLine(size.X / 2, final, size.X, final, line);
        }
    }
}
