using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Finance;
using SkiaSharp;

namespace Quendrix.Game.Finance;

/// <summary>What a home match would bring at each price. The chosen one stands out.</summary>
internal sealed class TicketCurve : Element
{
    private const float Gap = 4;

    private (GateForecast[] Gates, int Chosen, int Stored) shown = ([], 0, 0);

    public TicketCurve() => (Height, Grow) = (200, 1);

    public void Show(GateForecast[] gates, int chosen, int stored) => Change(ref shown, (gates, chosen, stored));

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var (gates, chosen, stored) = shown;
        if (gates.Length == 0) return;
        var (step, highest) = (size.X / gates.Length, (float)Math.Max(0.1m, gates.Max(static gate => gate.Cash)));
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var (price, gate) in gates.Index())
        {
            var height = Math.Max(4, size.Y * (float)gate.Cash / highest);
            paint.Color = price == chosen ? Surface.Green : price == stored ? Ink.Faint : Surface.Track;
            canvas.DrawRoundRect(price * step + Gap / 2, size.Y - height, step - Gap, height, 4, 4, paint);
        }
    }
}
