namespace Quendrix.Engine.Text;

/// <summary>A text that is being edited. The selection reaches from the anchor to the caret, whichever comes first.</summary>
internal readonly record struct EditState(string Text, int Anchor, int Caret)
{
    public int Start => Math.Min(Anchor, Caret);

    public int End => Math.Max(Anchor, Caret);

    public bool HasSelection => Anchor != Caret;

    public string Selection => Text[Start..End];

    public static EditState AtEndOf(string text) => new(text, text.Length, text.Length);

    public EditState MoveTo(int place, bool selects = false) => new(Text, selects ? Anchor : place, place);

    public EditState Select(int start, int end) => new(Text, start, end);

    /// <summary>Puts a text in the place of the selection, or at the caret.</summary>
    public EditState Insert(string text)
    {
        var place = Start + text.Length;
        return new EditState(string.Concat(Text.AsSpan(0, Start), text, Text.AsSpan(End)), place, place);
    }

    /// <summary>The corrected text, with anchor and caret behind what has stayed of the letters before them.</summary>
    public EditState Cleaned(Func<string, string> clean) => new(clean(Text), clean(Text[..Anchor]).Length, clean(Text[..Caret]).Length);

    /// <summary>Takes out the selection, or without one all between the caret and a place.</summary>
    public EditState Delete(int place) => (HasSelection ? this : Select(Caret, place)).Insert("");
}
