using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Style;

/// <summary>A flag on a banner. Its white rim keeps green ones apart from the ground.</summary>
public sealed class RimmedFlag : Panel
{
    private const float Rim = 2;

    private readonly Flag flag;

    /// <param name="width">Without the rim.</param>
    public RimmedFlag(string code = "", float width = 36)
    {
        flag = new Flag(code, width) { Place = Place.Inside(new Insets(Rim)) };
        (Width, Height) = (width + 2 * Rim, width * 3 / 4 + 2 * Rim);
        (Fill, Radius) = (Ink.White, width / 12 + Rim);
        Add(flag);
    }

    public string Code
    {
        set => flag.Code = value;
    }
}
