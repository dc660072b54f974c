using System.Globalization;
using System.Text;
using HarfBuzzSharp;

namespace Quendrix.Engine.Text;

/// <summary>A part of a text that one font draws in one script and one direction.</summary>
internal readonly record struct TextPiece(int Start, int End, FontFace Face, Script Script, byte Level)
{
    /// <summary>Digits, blanks and signs, which take the script of the letters around them.</summary>
    private bool IsShared => Script == Script.Common || Script == Script.Inherited;

    /// <summary>Cuts one line of a text into pieces.</summary>
    /// <param name="levels">Those of <see cref="Directions"/>.</param>
    public static IEnumerable<TextPiece> Of(string text, int start, int end, ArraySegment<byte> levels, FontStore fonts, FontWeight weight)
    {
        TextPiece? piece = null;
        for (int i = start, length; i < end; i += length)
        {
            length = StringInfo.GetNextTextElementLength(text.AsSpan(i, end - i));
            var next = new TextPiece(i, i + length, fonts.FaceFor(text.AsSpan(i, length), weight), ScriptAt(text, i), levels[i]);
            if (piece is { } open && open.TakesIn(next))
            {
                piece = open with { End = next.End };
                continue;
            }
            if (piece is { } done) yield return done;
            piece = next.IsShared ? next with { Script = Script.Latin } : next;
        }
        if (piece is { } last) yield return last;
    }

    private bool TakesIn(TextPiece next) =>
        next.Face == Face && next.Level == Level && (next.IsShared || next.Script == Script);

    private static Script ScriptAt(string text, int place)
    {
        Rune.DecodeFromUtf16(text.AsSpan(place), out var rune, out _);
        return UnicodeFunctions.Default.GetScript(rune.Value);
    }
}
