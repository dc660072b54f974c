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
        set => Change(ref field, value);
    } = SKColors.White;

    /// <summary>The share that is shown, from the left; for bars.</summary>
    public float FillAmount
    {
        get;
        set => Change(ref field, Math.Clamp(value, 0, 1));
    } = 1;

    /// <summary>Fills the place, whatever the picture's proportions.</summary>
    public bool Stretched
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Left and right are exchanged.</summary>
    public bool Mirrored
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>
    /// Edges of the picture, in its natural size, that aren't stretched with the rest: for frames and bubbles. It fills its place then.
    /// </summary>
    public Insets Slices
    {
        get;
        set => Change(ref field, value);
    }

    protected override bool BlendsItself => true;

    protected override float MeasureWidth() => sprite?.NaturalSize.X ?? 0;

    protected override float MeasureHeight(float width) => sprite?.NaturalSize.Y ?? 0;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (sprite is null || FillAmount <= 0) return;
        var changed = Mirrored || FillAmount < 1;
        if (changed) canvas.Save();
        if (FillAmount < 1) canvas.ClipRect(new SKRect(0, 0, size.X * FillAmount, size.Y));
        if (Mirrored) canvas.Scale(-1, 1, size.X / 2, 0);
        var (tint, grey) = BlendsAlone ? (Tint.WithAlpha((byte)MathF.Round(Tint.Alpha * ShownOpacity)), Grey) : (Tint, false);
        if (Slices == default) Stage!.Picture.Kept.Draw(canvas, sprite, PlaceIn(size, sprite.NaturalSize), tint, grey);
        else Stage!.Picture.Kept.DrawSliced(canvas, sprite, new SKRect(0, 0, size.X, size.Y), Slices, tint, grey);
        if (changed) canvas.Restore();
    }

    private SKRect PlaceIn(Vector2 size, Vector2 natural)
    {
        if (Stretched || natural.X <= 0 || natural.Y <= 0) return new SKRect(0, 0, size.X, size.Y);
        var fitted = natural * Math.Min(size.X / natural.X, size.Y / natural.Y);
        var corner = (size - fitted) / 2;
        return new SKRect(corner.X, corner.Y, corner.X + fitted.X, corner.Y + fitted.Y);
    }
}
