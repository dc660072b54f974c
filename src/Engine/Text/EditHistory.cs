namespace Quendrix.Engine.Text;

/// <summary>Earlier states of an edited text. The letters of a word that was typed count as one step.</summary>
internal sealed class EditHistory
{
    private readonly Stack<EditState> past = new();
    private readonly Stack<EditState> undone = new();
    private bool isTyping;

    /// <param name="state">As it was before the change.</param>
    public void Remember(EditState state, bool typing)
    {
        if (!typing || !isTyping) past.Push(state);
        isTyping = typing;
        undone.Clear();
    }

    /// <summary>What is typed from now on is a step of its own.</summary>
    public void EndStep() => isTyping = false;

    public EditState Undo(EditState now) => Swap(past, undone, now);

    public EditState Redo(EditState now) => Swap(undone, past, now);

    public void Clear()
    {
        past.Clear();
        undone.Clear();
        isTyping = false;
    }

    private EditState Swap(Stack<EditState> from, Stack<EditState> to, EditState now)
    {
        isTyping = false;
        if (!from.TryPop(out var state)) return now;
        to.Push(now);
        return state;
    }
}
