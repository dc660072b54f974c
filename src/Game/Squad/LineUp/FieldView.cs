using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Widgets;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>Brings a part of the field nearer, and moves it.</summary>
internal sealed class FieldView : ScrollView
{
    private const float MostZoom = 2;
    private const float ZoomPerNotch = 0.2f;
    private const float ZoomSeconds = 0.3f;
    private const float Corner = 24;

    public FieldView()
    {
        Place = Quendrix.Engine.Layout.Place.Fill;
        Horizontal = true;
        ShowsBars = ClipsChildren = false;
    }

    public Action? Zoomed { get; set; }

    public float Zoom => Content.Scale.X;

    public void ZoomTo(float zoom)
    {
        var from = Zoom;
        Animate(ZoomSeconds, progress => ZoomAround(WorldRect.Center, float.Lerp(from, zoom, progress)), EaseType.easeInOutQuad, property: nameof(Zoom));
    }

    public override bool Wheeled(PointerEvent pointer)
    {
        var zoom = Math.Clamp(Zoom + pointer.Wheel.Y * ZoomPerNotch, 1, MostZoom);
        if (zoom != Zoom) ZoomAround(pointer.WorldPosition, zoom);
        return true;
    }

    protected override void Clip(SKCanvas canvas, Vector2 size)
    {
        using var shape = new SKRoundRect(new SKRect(0, 0, size.X, size.Y), Corner);
        canvas.ClipRoundRect(shape, antialias: true);
    }

    /// <summary>What lies at a place of the screen stays there, as far as the field's edges allow.</summary>
    private void ZoomAround(Vector2 world, float zoom)
    {
        var (view, before) = (WorldRect, Zoom);
        var place = new Vector2(world.X - view.X, view.YMax - world.Y);
        var offset = (Offset + place) * zoom / before - place;
        Content.Scale = new Vector2(zoom);
        ClipsChildren = zoom > 1;
        Offset = Vector2.Clamp(offset, Vector2.Zero, Range);
        Zoomed?.Invoke();
    }
}
