/*
 * Slides a round knob along a track: ShowState sets the track's colour and animates knob from 0
 * (off, left) to 1 (on, right), and Draw turns that share into a place.
 */
using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Widgets;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>On or off, for settings.</summary>
public sealed class Switch : Toggle
{
    private const float Seconds = 0.15f;
    private const float Margin = 5;

    private float knob;

    public Switch()
    {
        Size = new Vector2(92, 52);
        Radius = 26;
        Fill = Surface.Track;
    }

    protected override void ShowState()
    {
        base.ShowState();
        Fill = IsOn ? Surface.Green : Surface.Track;
        // Starts from where the knob is now, so a change in mid-slide doesn't make it jump.
        var (from, to) = (knob, IsOn ? 1 : 0);
        Animate(Seconds, progress =>
        {
            knob = float.Lerp(from, to, progress);
            Redraw();
        }, EaseType.easeOutCubic, property: nameof(knob));
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        var radius = size.Y / 2 - Margin;
        // At 92 by 52 the centre moves from x = 26 to 26 + 40 = 66, with a radius of 21.
        canvas.DrawCircle(size.Y / 2 + knob * (size.X - size.Y), size.Y / 2, radius, paint);
    }
}
