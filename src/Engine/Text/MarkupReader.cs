using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>Follows the tags of a text and gathers its runs.</summary>
internal sealed class MarkupReader(TextStyle style)
{
    /// <summary>What a tag makes of the look (null where its value makes no sense), and what its end takes back.</summary>
    private static readonly Dictionary<string, (Func<TextRun, string, TextStyle, TextRun?> Begin, Func<TextRun, TextRun, TextRun> End)> Looks =
        new(StringComparer.OrdinalIgnoreCase)
        {
            ["b"] = (static (look, _, _) => look with { Weight = FontWeight.Bold }, static (look, before) => look with { Weight = before.Weight }),
            ["sup"] = (static (look, _, _) => look with { IsRaised = true }, static (look, before) => look with { IsRaised = before.IsRaised }),
            ["color"] = (static (look, value, _) => Color(value) is { } color ? look with { Color = color } : null,
                static (look, before) => look with { Color = before.Color }),
            ["alpha"] = (static (look, value, style) => Hex(value, 2) is { } alpha
                    ? look with { Color = (look.Color ?? style.Color).WithAlpha((byte)alpha) } : null,
                static (look, before) => look with { Color = before.Color }),
            ["size"] = (static (look, value, style) => (Share(value) * style.Size ?? Number(value)) is { } size ? look with { Size = size } : null,
                static (look, before) => look with { Size = before.Size }),
            ["line-height"] = (static (look, value, _) => Share(value) is { } share ? look with { LineHeight = share } : null,
                static (look, before) => look with { LineHeight = before.LineHeight }),
            ["indent"] = (static (look, value, _) => Share(value) is { } share ? look with { Indent = share } : null,
                static (look, before) => look with { Indent = before.Indent }),
        };

    private readonly List<TextRun> runs = [];
    private readonly List<(string Tag, TextRun Before)> open = [];
    private readonly StringBuilder text = new();
    private TextRun look = new("", style.Size, style.Weight) { LineHeight = style.LineHeight };

    public void Add(string part)
    {
        if (look.Size > 0) text.Append(part);
    }

    /// <returns>False for what isn't a tag.</returns>
    public bool Follow(string tag, string value, bool isEnd)
    {
        tag = tag.ToLowerInvariant();
        if (tag == "br" && !isEnd) Add("\n");
        else if (tag == "sprite" && int.TryParse(value, CultureInfo.InvariantCulture, out var index)) AddPicture(index);
        else if (!Looks.TryGetValue(tag, out var change)) return false;
        else if (isEnd) End(tag, change.End);
        else if (change.Begin(look, value, style) is { } next) Begin(tag, next);
        else return false;
        return true;
    }

    public IReadOnlyList<TextRun> Finish()
    {
        EndRun();
        if (runs.Count == 0) runs.Add(look with { Size = style.Size });
        return runs;
    }

    private void Begin(string tag, TextRun next)
    {
        EndRun();
        open.Add((tag, look));
        look = next;
    }

    /// <summary>An end without a beginning has nothing to take back.</summary>
    private void End(string tag, Func<TextRun, TextRun, TextRun> takeBack)
    {
        var index = open.FindLastIndex(entry => entry.Tag == tag);
        if (index < 0) return;
        EndRun();
        look = takeBack(look, open[index].Before);
        open.RemoveAt(index);
    }

    private void AddPicture(int index)
    {
        if (look.Size <= 0) return;
        EndRun();
        runs.Add(look with { Text = "\uFFFC", Picture = index });
    }

    private void EndRun()
    {
        if (text.Length == 0) return;
        runs.Add(look with { Text = text.ToString() });
        text.Clear();
    }

    private static SKColor? Color(string value)
    {
        if (value.Equals("white", StringComparison.OrdinalIgnoreCase)) return SKColors.White;
        if (Hex(value, 6) is { } opaque) return new SKColor(opaque | 0xFF000000);
        return Hex(value, 8) is { } color ? new SKColor(color >> 8 | color << 24) : null;
    }

    private static uint? Hex(string value, int digits) =>
        value.Length == digits + 1 && value[0] == '#' && uint.TryParse(value.AsSpan(1), NumberStyles.AllowHexSpecifier, null, out var number)
            ? number : null;

    private static float? Share(string value) => value.EndsWith('%') ? Number(value[..^1]) / 100 : null;

    private static float? Number(string value) =>
        float.TryParse(value, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var number) ? number : null;
}
