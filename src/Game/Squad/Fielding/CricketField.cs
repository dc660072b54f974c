using System.Numerics;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Game.Squad.Fielding;

/// <summary>
/// A cricket field from above, with the keeper's end up. It fills its place. What stands on it is added as a child whose
/// <see cref="Element.Place"/> comes from <see cref="PlaceOf"/>.
/// </summary>
public class CricketField : Element
{
    /// <summary>The width for a height of 1.</summary>
    public const float Proportion = 0.94f;

    private static readonly FieldPicture Picture = new();

    public CricketField() => CatchesPointer = true;

    /// <summary>Another colour for the rope; transparent for its own.</summary>
    public SKColor Outline
    {
        get;
        set => Change(ref field, value);
    }

    protected override float Overhang => FieldPicture.Overhang(ActualSize.Y);

    /// <summary>Centred on a position, as line-ups call it, in a field of any size.</summary>
    /// <param name="name">As in "Slip 1" or "Wicket Keeper"; the middle for one that nobody knows.</param>
    public static Place PlaceOf(string name, float width, float height, float x = 0, float y = 0)
    {
        var anchor = new Vector2(0.5f) + FieldPosRefUI.GetPos(FieldPosRefUI.NameOf(name), 1, 1);
        return new Place(anchor, anchor, new Vector2(0.5f), new Vector2(x, y), new Vector2(width, height));
    }

    /// <summary>Draws a field without anything on it into a part of another element, for the price of a kept picture.</summary>
    public static void Paint(SKCanvas canvas, SKRect rect)
    {
        var overhang = FieldPicture.Overhang(rect.Height);
        rect.Inflate(overhang, overhang);
        Engine.Stage.Current.Picture.Kept.Draw(canvas, Picture, rect, SKColors.White);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var field = new SKRect(0, 0, size.X, size.Y);
        Paint(canvas, field);
        if (Outline.Alpha > 0) FieldPicture.DrawRope(canvas, field, Outline, size.Y / FieldPicture.Height);
    }

    protected override bool Covers(Vector2 local)
    {
        var rect = LocalRect;
        return ((local - rect.Center) / (rect.Size / 2)).Length() <= 1;
    }
}
