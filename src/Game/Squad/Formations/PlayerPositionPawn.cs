using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Squad.Formations;

/// <summary>A fielder in his team's colour; where both teams have one, half of each.</summary>
public sealed class PlayerPositionPawn : Element
{
    private readonly SKColor home;
    private readonly SKColor away;

    internal PlayerPositionPawn(string position, SKColor home, SKColor away)
    {
        Name = position;
        IgnoresPointer = true;
        (this.home, this.away) = (home, away);
    }

    public PlayerTeam Team { get; internal init; }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var circle = new SKRect(2, 2, size.X - 2, size.Y - 2);
        using var paint = new SKPaint { IsAntialias = true, Color = Team == PlayerTeam.Away ? away : home };
        canvas.DrawOval(circle, paint);
        if (Team == PlayerTeam.Both)
        {
            paint.Color = away;
            canvas.DrawArc(circle, -90, 180, useCenter: true, paint);
        }
        (paint.Style, paint.StrokeWidth, paint.Color) = (SKPaintStyle.Stroke, size.X / 10, Ink.White);
        canvas.DrawOval(circle, paint);
    }
}
