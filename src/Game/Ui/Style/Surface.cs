using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>Colours and shadows of areas.</summary>
public static class Surface
{
    public static readonly SKColor Card = 0xFFF4F6F5;
    public static readonly SKColor Head = 0xFFFFFFFF;
    public static readonly SKColor Foot = 0xFFE7ECEA;
    public static readonly SKColor Tab = 0xFFDFE6E3;
    public static readonly SKColor Line = 0xFFE2E8E5;
    public static readonly SKColor Selected = 0xFFDFF5E6;
    public static readonly SKColor Good = 0xFFE9F6EC;
    public static readonly SKColor Bad = 0xFFFBECEB;
    public static readonly SKColor Track = 0xFFC9D2CE;
    public static readonly SKColor Resting = 0xFFD3DBD7;

    /// <summary>Marks what is chosen or can be had.</summary>
    public static readonly SKColor Green = 0xFF00A832;

    /// <summary>Wells for counts and switches on dark ground.</summary>
    public static readonly SKColor Deep = 0xFF04120E;
    public static readonly SKColor DeepEdge = 0x1FFFFFFF;
    public static readonly SKColor Glass = 0x14FFFFFF;

    /// <summary>The foot of a card whose changes wait to be saved.</summary>
    public static readonly SKColor DarkFoot = 0xFF0D3B2E;

    /// <summary>Heads of popups, and cards that call to play.</summary>
    public static readonly Fill Banner = new(0xFF0D3B2E, 0xFF137A55, 30);

    public static readonly Fill Progress = new(0xFF00A832, 0xFF00D13C, 0);

    public static readonly Shadow CardShadow = new(0x55000000, 14, 30);
    public static readonly Shadow PopupShadow = new(0xAA000000, 30, 80);
}
