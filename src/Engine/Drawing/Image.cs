using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>Shows a sprite: as large as the sprite unless it's given a size; fitted into its place without distortion.</summary>
public class Image : Element
{
    private Sprite? sprite;

    public Image() => CatchesPointer = true;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (sprite == value) return;
            sprite = value;
            InvalidateLayout();
        }
    }

    /// <summary>Sets the sprite by its logical name.</summary>
    public string SpriteName
    {
        set => Sprite = Stage.Current.Services.Sprites[value];
    }

    /// <summary>Multiplied with the picture's colours; white leaves them.</summary>
    public SKColor Tint
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    } = SKColors.White;

    /// <summary>The share that is shown, from the left; for bars.</summary>
    public float FillAmount
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Redraw();
        }
    } = 1;

    protected override float MeasureWidth() => sprite?.NaturalSize.X ?? 0;

    protected override float MeasureHeight(float width) => sprite?.NaturalSize.Y ?? 0;

    protected override void Draw(SKCanvas canvas, Vector2 size) => sprite?.Draw(canvas, new SKRect(0, 0, size.X, size.Y));
}
