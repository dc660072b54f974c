using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Reports.Popup;

/// <summary>Closes from above over what stands in it, and opens again.</summary>
internal sealed class Shutter : Element
{
    public Shutter()
    {
        Flow = new ColumnFlow();
        ClipsChildren = true;
    }

    /// <summary>From 0 for open to 1.</summary>
    public float Closed
    {
        get;
        set => Change(ref field, value);
    }

    protected override void Clip(SKCanvas canvas, Vector2 size) => canvas.ClipRect(new SKRect(0, Closed * size.Y, size.X, size.Y));
}
