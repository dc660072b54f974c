using Quendrix.Model.Players;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>BT, BL or AR in the colour of the role.</summary>
public sealed class RoleBadge : Badge
{
    public RoleBadge(float size = 38) : base(size) => Role = ROLES.BT;

    public ROLES Role
    {
        get;
        set
        {
            field = value;
            Text = value == ROLES.NONE ? "?" : value.ToString();
            Color = value switch
            {
                ROLES.BT => ColorPalette.Header.BT.BG,
                ROLES.BL => ColorPalette.Header.BL.BG,
                ROLES.AR => AllRounder,
                _ => Ink.Faint,
            };
        }
    }

    private static SKColor AllRounder => 0xFF8A5CD6;
}
