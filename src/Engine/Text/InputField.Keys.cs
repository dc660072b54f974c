using Quendrix.Engine.Input;

namespace Quendrix.Engine.Text;

public partial class InputField
{
    public bool KeyPressed(KeyPress press)
    {
        if (!IsEditing || press.Key is Key.Tab or Key.PageUp or Key.PageDown or Key.F1 or Key.F11) return false;
        if (press.Key == Key.Enter && !IsMultiline)
        {
            // It may mean something to what is around the field too.
            Submitted.Tell(this, handler => handler(Text));
            return false;
        }
        if (Destination(press) is { } place) Edit(state.MoveTo(place, press.Shift));
        else Obey(press);
        return true;
    }

    /// <summary>Where a key moves the caret; null for other keys.</summary>
    private int? Destination(KeyPress press)
    {
        var (text, caret) = (state.Text, state.Caret);
        if (press is { Command: true, Key: Key.Left or Key.Right } && OperatingSystem.IsMacOS()) return view.EndOfLine(press.Key == Key.Left ? -1 : 1);
        var byWord = press.Command || press.Alt;
        var leavesSelection = state.HasSelection && !press.Shift && !byWord;
        return press.Key switch
        {
            Key.Left when leavesSelection => state.Start,
            Key.Right when leavesSelection => state.End,
            Key.Left => byWord ? TextStops.PreviousWord(text, caret) : TextStops.Previous(text, caret),
            Key.Right => byWord ? TextStops.NextWord(text, caret) : TextStops.Next(text, caret),
            Key.Home => press.Command ? 0 : view.EndOfLine(-1),
            Key.End => press.Command ? text.Length : view.EndOfLine(1),
            Key.Up => view.PlaceBeside(-1),
            Key.Down => view.PlaceBeside(1),
            _ => null,
        };
    }

    private void Obey(KeyPress press)
    {
        var (text, caret, byWord) = (state.Text, state.Caret, press.Command || press.Alt);
        switch (press)
        {
            case { Key: Key.Backspace }:
                Edit(state.Delete(byWord ? TextStops.PreviousWord(text, caret) : TextStops.PreviousTyped(text, caret)));
                break;
            case { Key: Key.Delete }:
                Edit(state.Delete(byWord ? TextStops.NextWord(text, caret) : TextStops.Next(text, caret)));
                break;
            case { Key: Key.Enter }:
                Enter("\n");
                break;
            case { Key: Key.Escape }:
                Cancel();
                break;
            case { Command: true, Key: Key.A }:
                Edit(state.Select(0, text.Length));
                break;
            case { Command: true, Key: Key.C }:
                Copy();
                break;
            case { Command: true, Key: Key.X }:
                if (Copy()) Edit(state.Insert(""));
                break;
            case { Command: true, Key: Key.V }:
                Enter(Stage!.Services.Desktop.ClipboardText);
                break;
            case { Command: true, Key: Key.Z, Shift: false }:
                Apply(history.Undo(state));
                break;
            case { Command: true, Key: Key.Z or Key.Y }:
                Apply(history.Redo(state));
                break;
        }
    }

    private bool Copy()
    {
        if (!state.HasSelection) return false;
        Stage!.Services.Desktop.ClipboardText = state.Selection;
        return true;
    }

    private void Cancel()
    {
        WasCancelled = true;
        history.Clear();
        Apply(EditState.AtEndOf(textBefore));
        Leave();
    }

    private void Leave()
    {
        if (Stage?.Keyboard.Focused == this) Stage.Keyboard.Focus(null);
    }
}
