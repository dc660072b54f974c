using System.Text;

namespace Quendrix.Engine.Text;

/// <summary>Follows the tags of a text and gathers its runs.</summary>
internal sealed class MarkupReader(TextStyle style)
{
    private readonly List<TextRun> runs = [];
    private readonly List<(string Tag, TextRun Before)> open = [];
    private readonly StringBuilder text = new();
    private TextRun look = TextRun.Plain("", style);

    /// <summary>Text of size 0 is hidden, and leaves no trace.</summary>
    public void Add(string part)
    {
        if (look.Size > 0) text.Append(part);
    }

    /// <returns>False for what isn't a tag.</returns>
    public bool Follow(string tag, string value, bool isEnd)
    {
        if (isEnd) return End(tag);
        if (tag == "br") Add("\n");
        else if (tag == "sprite" && MarkupValue.Index(value) is { } index) AddPicture(index);
        else if (LookAfter(tag, value) is { } next) Begin(tag, next);
        else return false;
        return true;
    }

    public IReadOnlyList<TextRun> Finish()
    {
        EndRun();
        if (runs.Count == 0) runs.Add(TextRun.Plain("", style));
        return runs;
    }

    private TextRun? LookAfter(string tag, string value) => tag switch
    {
        "b" => look with { Weight = FontWeight.Bold },
        "sup" => look with { IsRaised = true },
        "color" when MarkupValue.Color(value) is { } color => look with { Color = color },
        "alpha" when MarkupValue.Hex(value, 2) is { } alpha =>
            look with { Color = (look.Color ?? style.Color).WithAlpha((byte)alpha) },
        "size" when (MarkupValue.Share(value) * style.Size ?? MarkupValue.Number(value)) is { } size => look with { Size = size },
        "line-height" when MarkupValue.Share(value) is { } share => look with { LineHeight = share },
        "indent" when MarkupValue.Share(value) is { } share => look with { Indent = share },
        _ => null,
    };

    /// <summary>Each end takes back only what its own tag changed, as tags needn't be nested.</summary>
    private TextRun? LookBefore(string tag, TextRun before) => tag switch
    {
        "b" => look with { Weight = before.Weight },
        "sup" => look with { IsRaised = before.IsRaised },
        "color" or "alpha" => look with { Color = before.Color },
        "size" => look with { Size = before.Size },
        "line-height" => look with { LineHeight = before.LineHeight },
        "indent" => look with { Indent = before.Indent },
        _ => null,
    };

    private void Begin(string tag, TextRun next)
    {
        open.Add((tag, look));
        Change(next);
    }

    /// <summary>An end without a beginning has nothing to take back.</summary>
    private bool End(string tag)
    {
        var index = open.FindLastIndex(entry => entry.Tag == tag);
        if (LookBefore(tag, index < 0 ? look : open[index].Before) is not { } next) return false;
        Change(next);
        if (index >= 0) open.RemoveAt(index);
        return true;
    }

    private void Change(TextRun next)
    {
        if (next == look) return;
        EndRun();
        look = next;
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
}
