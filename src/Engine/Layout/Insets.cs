/*
 * Carries four edge distances, whose sums the flows add when measuring and subtract when sharing
 * out room.
 */
namespace Quendrix.Engine.Layout;

/// <summary>Room kept free inside the edges.</summary>
public readonly record struct Insets(float Left, float Top, float Right, float Bottom)
{
    public Insets(float all) : this(all, all, all, all)
    {
    }

    /// <summary>
    /// For example, (8, 4) gives 8 left and right, 4 top and bottom.
    /// </summary>
    public Insets(float horizontal, float vertical) : this(horizontal, vertical, horizontal, vertical)
    {
    }

    public float Width => Left + Right;

    public float Height => Top + Bottom;
}
