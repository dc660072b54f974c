using Quendrix.Engine.Drawing;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What cabinets and wardrobes are made of.</summary>
internal static class Timber
{
    public static readonly Fill Board = new(0xFFC08A5C, 0xFF6E452D);
    public static readonly Fill Brass = new(0xFFFFDF7E, 0xFFD9A02B);

    /// <summary>The outer walls.</summary>
    public static readonly PanelLook Walls = new()
    {
        Fill = new Fill(0xFF8E5D3B, 0xFF5C3825), Radius = 28, BorderColor = 0x40FFFFFF, BorderWidth = 3, Shadow = Ui.Style.Surface.CardShadow,
    };

    public static readonly PanelLook Plaque = new() { Fill = Brass, Radius = 14, Lip = 3 };
}
