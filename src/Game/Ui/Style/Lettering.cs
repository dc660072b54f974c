using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>The sizes and weights of texts. Nothing is smaller than a note's small print, 18 units.</summary>
public static class Lettering
{
    /// <summary>A text too long for its place may shrink to this.</summary>
    public const float Smallest = 18;

    public static readonly TextStyle Hero = new(84, FontWeight.Bold) { Color = Ink.Green };
    public static readonly TextStyle Score = new(56, FontWeight.Bold) { Color = Ink.Dark };
    public static readonly TextStyle Banner = new(44, FontWeight.Bold);
    public static readonly TextStyle Page = new(38, FontWeight.Bold);
    public static readonly TextStyle Title = new(34, FontWeight.Bold) { Color = Ink.Dark };
    public static readonly TextStyle Heading = new(30, FontWeight.Bold) { Color = Ink.Dark };
    public static readonly TextStyle Strong = new(26, FontWeight.Bold) { Color = Ink.Dark };
    public static readonly TextStyle Medium = new(26, FontWeight.Medium) { Color = Ink.Dark };
    public static readonly TextStyle Body = new(26) { Color = Ink.Dark };
    public static readonly TextStyle Note = new(22) { Color = Ink.Soft };
    public static readonly TextStyle Small = new(20, FontWeight.Medium) { Color = Ink.Soft };
    public static readonly TextStyle Print = new(18) { Color = Ink.Soft };
}
