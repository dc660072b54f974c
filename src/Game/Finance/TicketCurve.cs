/*
 * Draws a bar for each ticket price, scaled to the price that brings the most cash. The index of a
 * forecast is its price, and Show must supply them before there is anything to draw.
 */
using System.Numerics;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Finance;
using SkiaSharp;

namespace Quendrix.Game.Finance;

/// <summary>What a home match would bring at each price. The chosen one stands out, and a press on another chooses that.</summary>
internal sealed class TicketCurve : Slider
{
    private const float Gap = 4;

    private (GateForecast[] Gates, int Stored) shown = ([], 0);

    public TicketCurve() => (Height, Grow, Max, WholeNumbers) = (200, 1, MatchPrices.HighestTicket, true);

    /// <summary>
    /// One slot for each price from 0 to Max: if Max were 19, a width of 400 would give 20.
    /// </summary>
    protected override float KnobWidth => ActualSize.X / (Max + 1);

    public void Show(GateForecast[] gates, int chosen, int stored)
    {
        shown = (gates, stored);
        SetSilently(chosen);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var (gates, stored) = shown;
        var highest = (float)gates.Select(static gate => gate.Cash).DefaultIfEmpty().Max();
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var (price, gate) in gates.Index())
        {
            // Even a price that brings nothing keeps a bar of 4, and the 0.1 prevents a division
            // by zero when none brings anything.
            var height = Math.Max(4, size.Y * (float)gate.Cash / Math.Max(0.1f, highest));
            paint.Color = price == (int)Value ? Surface.Green : price == stored ? Ink.Faint : Surface.Track;
            canvas.DrawRoundRect(price * KnobWidth + Gap / 2, size.Y - height, KnobWidth - Gap, height, 4, 4, paint);
        }
    }
}
