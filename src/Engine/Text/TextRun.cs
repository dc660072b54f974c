using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>A stretch of text in one look, or one inline picture.</summary>
public sealed record TextRun(string Text, float Size, FontWeight Weight = FontWeight.Regular)
{
    /// <summary>Null: the colour of the label.</summary>
    public SKColor? Color { get; init; }

    /// <summary>Small and high, as in "3rd".</summary>
    public bool IsRaised { get; init; }

    /// <summary>Distance between lines as a share of the font's own.</summary>
    public float LineHeight { get; init; } = 1;

    /// <summary>Where the text stands from, as a share of the label's width.</summary>
    public float Indent { get; init; }

    /// <summary>The index of an inline picture; see <see cref="FontStore.InlineSprites"/>.</summary>
    public int? Picture { get; init; }

    internal static TextRun Plain(string text, TextStyle style) =>
        new(text, style.Size, style.Weight) { LineHeight = style.LineHeight };
}
