using Quendrix.Engine.Drawing;

namespace Quendrix.Game.Ui.Style;

/// <summary>Whether somebody has climbed or fallen in a ranking.</summary>
public sealed class PositionChange : Image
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
