using System.Numerics;

namespace Quendrix.Engine.Layout;

/// <summary>
/// Where an element stands in its parent. Anchors are fractions of the parent from its lower left; position is the pivot's offset
/// from the anchor, y up; size is added to the span of the anchors.
/// </summary>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 Size)
{
    /// <summary>All of the parent.</summary>
    public static Place Fill { get; } = Inside(new Insets(0));

    /// <summary>All of the parent but for the room at its edges.</summary>
    public static Place Inside(Insets insets) =>
        new(Vector2.Zero, Vector2.One, new Vector2(0.5f), new Vector2(insets.Left - insets.Right, insets.Bottom - insets.Top) / 2,
            new Vector2(-insets.Width, -insets.Height));

    public static Place Center(float width, float height, float x = 0, float y = 0) => At(0.5f, 0.5f, width, height, x, y);

    /// <summary>In a corner, at an edge or anywhere between: pivot and anchor both lie at the given fractions.</summary>
    public static Place At(float anchorX, float anchorY, float width, float height, float x = 0, float y = 0)
    {
        var anchor = new Vector2(anchorX, anchorY);
        return new Place(anchor, anchor, anchor, new Vector2(x, y), new Vector2(width, height));
    }

    /// <summary>From the parent's upper left corner, x to the right and y DOWN, as a layout is drawn on paper.</summary>
    public static Place TopLeft(float x, float y, float width, float height) => At(0, 1, width, height, x, -y);

    public static Place TopRight(float x, float y, float width, float height) => At(1, 1, width, height, -x, -y);

    public static Place BottomLeft(float x, float y, float width, float height) => At(0, 0, width, height, x, y);

    public static Place BottomRight(float x, float y, float width, float height) => At(1, 0, width, height, -x, y);

    /// <summary>A strip along the upper edge.</summary>
    public static Place Top(float height, float margin = 0, float y = 0) => Strip(1, height, margin, -y);

    /// <summary>A strip along the lower edge.</summary>
    public static Place Bottom(float height, float margin = 0, float y = 0) => Strip(0, height, margin, y);

    /// <summary>A column along the left edge.</summary>
    public static Place Left(float width, float margin = 0, float x = 0) =>
        new(Vector2.Zero, Vector2.UnitY, new Vector2(0, 0.5f), new Vector2(x, 0), new Vector2(width, -2 * margin));

    /// <summary>A column along the right edge.</summary>
    public static Place Right(float width, float margin = 0, float x = 0) =>
        new(Vector2.UnitX, Vector2.One, new Vector2(1, 0.5f), new Vector2(-x, 0), new Vector2(width, -2 * margin));

    private static Place Strip(float edge, float height, float margin, float y) =>
        new(new Vector2(0, edge), new Vector2(1, edge), new Vector2(0.5f, edge), new Vector2(0, y), new Vector2(-2 * margin, height));
}
