using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Players;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using Quendrix.Model.Squad.SquadValidation;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>One of the eleven as a bowler: a ball for each over that he may bowl, red for those that he does.</summary>
internal sealed class BowlerPlayerUI : BowlerSpot, IExplained
{
    public static readonly Vector2 Measure = JerseyPlayerUI.Measure + new Vector2(72, 48);

    private const float BallSize = 22;
    private const float BallStep = 30;

    private static readonly SKColor Ball = 0xFFC9342C;

    private readonly JerseyPlayerUI shirt = new() { Place = Place.At(0.5f, 1, JerseyPlayerUI.Measure.X, JerseyPlayerUI.Measure.Y, 0, -6) };
    private readonly Label bowling = new() { Style = Lettering.Strong with { Color = Ink.White }, Place = Place.TopRight(12, 8, float.NaN, 30) };
    private int overs;

    public BowlerPlayerUI(SquadEditor editor) : base(editor)
    {
        Size = Measure;
        Radius = 20;
        Fill = Surface.Glass;
        Add(shirt);
        Add(bowling);
    }

    public SKColor BubbleColor => SquadPlayerInfoUI.ColorFor(Player);

    public void Show(PlayerData player)
    {
        Player = player;
        Spot = new SquadSpot.Bowler(player.ID);
        shirt.Show(player, Editor);
        bowling.Text = $"{SkillScores.GetBowling(player):0}";
        overs = Editor.Squad.Bolwers.Count(id => id == player.ID);
        Redraw();
    }

    public Element? Explain() => Player is null ? null : new SquadPlayerInfoUI(Player);

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < ValidationUtil.NUM_BOWL_20_BOWLER; i++)
        {
            var middle = new SKPoint(size.X / 2 + (i - 1.5f) * BallStep, size.Y - 24);
            paint.Color = i < overs ? Ball : Surface.Deep.WithAlpha(0x90);
            canvas.DrawCircle(middle, BallSize / 2, paint);
            if (i < overs) DrawSeam(canvas, middle);
        }
    }

    /// <summary>Two rows of stitches; a single line would look like a prohibition.</summary>
    private static void DrawSeam(SKCanvas canvas, SKPoint middle)
    {
        using var seam = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1.5f, Color = 0xD0FFFFFF };
        foreach (var x in (ReadOnlySpan<float>)[-2.5f, 2.5f])
            canvas.DrawLine(middle.X + x, middle.Y - 10, middle.X + x, middle.Y + 10, seam);
    }
}
