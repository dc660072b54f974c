namespace Quendrix.Engine.Input;

/// <summary>Text arrives letter by letter, or from an input method, which composes it before the player's eyes first.</summary>
public sealed partial class KeyboardInput
{
    /// <summary>What an input method is composing. It is shown, but the element's text doesn't have it yet.</summary>
    private string composed = "";

    /// <summary>
    /// What was taken over from an input method. Some type it once more when they are told to forget it, before the next key.
    /// </summary>
    private string takenOver = "";

    /// <summary>What the input method was composing has been typed, so it has to forget it.</summary>
    public event Action? CompositionTaken;

    /// <summary>The element that takes text now; the window opens the system's text input for it.</summary>
    public ITextHandler? TextTarget => Focused is { IsShown: true, AcceptsInput: true } ? Focused as ITextHandler : null;

    public void Type(string text)
    {
        var isRepeated = text == takenOver;
        composed = takenOver = "";
        if (!isRepeated && TextTarget is { } target) Stage.Guard(() => target.TextTyped(text), Focused!);
    }

    public void Compose(string text)
    {
        composed = text;
        if (text.Length > 0) takenOver = "";
        if (TextTarget is { } target) Stage.Guard(() => target.TextComposed(text), Focused!);
    }

    /// <summary>Types what an input method is still composing, as for a player who clicks or goes elsewhere.</summary>
    public void FinishComposing()
    {
        if (composed.Length == 0) return;
        var text = composed;
        Type(text);
        takenOver = text;
        CompositionTaken?.Invoke();
    }
}
