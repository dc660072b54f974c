using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Hints;

namespace Quendrix.Game.Ui.Style;

/// <summary>The head of a column, which can tell what stands below it.</summary>
internal sealed class TableHead : Row, IExplained
{
    private readonly string? hint;

    public TableHead(Element title, string? hint)
    {
        this.hint = hint;
        CatchesPointer = hint is not null;
        Add(title);
    }

    public Element? Explain() => hint is null ? null : HintBubble.Text(hint);
}
