/*
 * Draws falling, swaying flakes whose place follows from the age, the size and Chance, so nothing
 * is stored for a flake. Draw works out where each one is, and DrawFlake turns and paints it
 * there.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Engine.Motion;

/// <summary>Coloured paper that rains over its place.</summary>
public sealed class Confetti : Effect
{
    private const float SpreadSeconds = 1.2f;
    private const float Slowest = 320;
    private const float Margin = 30;
    private const int Count = 140;

    private static readonly SKColor[] Colors = [0xFFFFCF3F, 0xFF00D13C, 0xFF3689F3, 0xFFDC483C, 0xFF8A5CD6, 0xFFFFFFFF];

    /// <summary>
    /// Long enough for the latest start and the slowest fall, margins included: with a height of
    /// 580 it is 1.2 + 640 / 320 = 3.2 seconds.
    /// </summary>
    protected override float Length => SpreadSeconds + (ActualSize.Y + 2 * Margin) / Slowest;

    protected override void Draw(SKCanvas canvas, Vector2 size, float age)
    {
        var matrix = canvas.TotalMatrix;
        for (var i = 0; i < Count; i++)
        {
            var fallen = (age - Chance(i, 0) * SpreadSeconds) * (Slowest + 300 * Chance(i, 1));
            var height = size.Y + 2 * Margin;
            // Before its start a flake isn't drawn. Past the bottom it comes in again at the top
            // while the effect is on, but stays away when played once.
            if (fallen < 0 || !IsOn && fallen > height) continue;
            var x = Chance(i, 2) * size.X + 30 * MathF.Sin(age * 2 + i);
            DrawFlake(canvas, matrix, i, new Vector2(x, fallen % height - Margin), age);
        }
        // DrawFlake leaves its own matrix on the canvas.
        canvas.SetMatrix(matrix);
    }

    /// <summary>It turns and tumbles, so that it is narrow in between.</summary>
    private void DrawFlake(SKCanvas canvas, SKMatrix matrix, int flake, Vector2 place, float age)
    {
        var tumble = MathF.Cos(age * (3 + 5 * Chance(flake, 3)) + flake);
        var turn = age * (Chance(flake, 4) - 0.5f) * 5 + flake;
        var (width, height) = (7 + 5 * Chance(flake, 5), (12 + 6 * Chance(flake, 6)) * tumble);
        canvas.SetMatrix(matrix.PreConcat(SKMatrix.CreateTranslation(place.X, place.Y)).PreConcat(SKMatrix.CreateRotation(turn)));
        canvas.DrawRect(-width / 2, -Math.Abs(height) / 2, width, Math.Abs(height), Brush.Solid(Colors[flake % Colors.Length]));
    }
}
