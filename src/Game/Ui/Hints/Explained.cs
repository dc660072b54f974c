using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Hints;

/// <summary>Says a few words about something that a newcomer can't know.</summary>
public sealed class Explained : Row, IExplained
{
    private readonly string? hint;

    /// <param name="hint">Null: it speaks for itself.</param>
    public Explained(string? hint, Element thing)
    {
        this.hint = hint;
        CatchesPointer = hint is not null;
        Add(thing);
    }

    public Element? Explain() => hint is null ? null : HintBubble.Text(hint);
}
