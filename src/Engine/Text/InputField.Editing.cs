using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;

namespace Quendrix.Engine.Text;

public partial class InputField
{
    private const float BlinkSeconds = 0.5f;

    private readonly EditHistory history = new();
    private EditState state = EditState.AtEndOf("");
    private string textBefore = "";
    private string composed = "";
    private Routine? blinking;

    public string Text
    {
        get => state.Text;
        set
        {
            value ??= "";
            if (state.Text == value) return;
            history.Clear();
            Apply(EditState.AtEndOf(value));
        }
    }

    public bool IsEditing { get; private set; }

    public Rect CaretRect => view.CaretRect;

    /// <summary>Lets the player type here now.</summary>
    public void Focus() => Stage?.Keyboard.Focus(this);

    public override void FocusChanged(bool focused)
    {
        base.FocusChanged(focused);
        if (focused && AcceptsInput) BeginEdit();
        else if (IsEditing) EndEdit();
    }

    public void TextTyped(string text)
    {
        composed = "";
        if (IsEditing) Enter(text, typing: !string.IsNullOrWhiteSpace(text));
    }

    public void TextComposed(string text)
    {
        if (!IsEditing || composed == text) return;
        composed = text;
        ShowState();
    }

    private void BeginEdit()
    {
        (IsEditing, WasCancelled, textBefore) = (true, false, Text);
        Apply(Stage!.Keyboard.ShowsFocus ? state.Select(0, Text.Length) : EditState.AtEndOf(Text));
        EditStarted.Tell(this, static handler => handler());
    }

    private void EndEdit()
    {
        (IsEditing, composed) = (false, "");
        WasCancelled |= !IsShown;
        history.EndStep();
        Apply(state.MoveTo(0));
        EditEnded.Tell(this, handler => handler(Text));
    }

    /// <summary>Puts what the player typed or pasted in the place of the selection, as far as it may stand there.</summary>
    private void Enter(string text, bool typing = false)
    {
        var accepted = Accept(text);
        if (accepted.Length > 0) Edit(state.Insert(accepted), typing);
        else ShowState();
    }

    private void Edit(EditState next, bool typing = false)
    {
        if (next.Text != Text && Clean is { } clean) next = next.Cleaned(clean);
        if (next.Text == Text) history.EndStep();
        else history.Remember(state, typing);
        Apply(next);
    }

    private void Apply(EditState next)
    {
        var isChanged = next.Text != Text;
        state = next;
        ShowState();
        if (isChanged) Changed.Tell(this, handler => handler(Text));
    }

    private void ShowState()
    {
        view.IsComposing = composed.Length > 0;
        view.Shown = view.IsComposing ? state.Insert(composed).Select(state.Start, state.Start + composed.Length) : state;
        placeholder.Active = ShownText.Length == 0;
        blinking?.Stop();
        if (IsEditing) ShowCaret();
        else view.Rest();
    }

    private void ShowCaret()
    {
        view.FollowCaret();
        blinking = Run(Blink());
    }

    /// <summary>Nothing is drawn between two blinks.</summary>
    private IEnumerator<Wait> Blink()
    {
        for (view.ShowsCaret = true;; view.ShowsCaret = !view.ShowsCaret) yield return Wait.Seconds(BlinkSeconds);
    }
}
