using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Ui.Motion;

/// <summary>Coloured paper that falls over its place each time it is shown, to celebrate something.</summary>
public sealed class Confetti : Element
{
    private const int Count = 120;
    private const float Seconds = 4;

    /// <summary>The share of the time in which all pieces begin to fall.</summary>
    private const float Strewing = 0.35f;

    private static readonly SKColor[] Colors =
        [Ink.Gold, Surface.Progress.To, ColorPalette.Header.BL.BG, ColorPalette.Header.BT.BG, ColorPalette.MatchType.super_league, Ink.White];

    private readonly Piece[] pieces = [.. Enumerable.Range(0, Count).Select(static _ => Piece.Any())];
    private float time = 1;

    public Confetti()
    {
        Place = Place.Fill;
        IgnoresPointer = true;
    }

    protected override void OnShown()
    {
        base.OnShown();
        Animate(Seconds, MoveOn, EaseType.linear, property: nameof(time));
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (time >= 1) return;
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < Count; i++)
        {
            var fallen = (time - pieces[i].Begin * Strewing) / (1 - Strewing);
            if (fallen is <= 0 or >= 1) continue;
            paint.Color = Colors[i % Colors.Length];
            pieces[i].Draw(canvas, size, fallen, paint);
        }
    }

    private void MoveOn(float progress)
    {
        time = progress;
        Redraw();
    }

    /// <param name="Left">Where it falls, as a share of the width.</param>
    /// <param name="Begin">When it begins, as a share of the strewing.</param>
    /// <param name="Turns">How often it turns over on its way.</param>
    private readonly record struct Piece(float Left, float Begin, float Turns)
    {
        private const float Sway = 40;

        public static Piece Any() => new(Random.Shared.NextSingle(), Random.Shared.NextSingle(), 3 + 5 * Random.Shared.NextSingle());

        public void Draw(SKCanvas canvas, Vector2 size, float fallen, SKPaint paint)
        {
            var angle = fallen * Turns * MathF.Tau;
            canvas.Save();
            canvas.Translate(Left * size.X + Sway * MathF.Sin(angle / 2), fallen * (size.Y + 2 * Sway) - Sway);
            canvas.RotateRadians(angle / 3);
            // Seen from the side, paper is thin.
            canvas.Scale(1, MathF.Cos(angle));
            canvas.DrawRect(-9, -6, 18, 12, paint);
            canvas.Restore();
        }
    }
}
