using Quendrix.Engine.Drawing;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Fixtures.League;

/// <summary>Whether a club has climbed or fallen since the last match day.</summary>
internal sealed class PositionChange : Image
{
    public PositionChange() => (Width, Height) = (26, 26);

    /// <summary>Negative: up.</summary>
    public int Change
    {
        set
        {
            SpriteName = value switch { < 0 => "sort_ascending", > 0 => "sort_descending", _ => "minus" };
            Tint = value switch { < 0 => Surface.Green, > 0 => ColorPalette.Font.red, _ => Ink.NoStar };
        }
    }
}
