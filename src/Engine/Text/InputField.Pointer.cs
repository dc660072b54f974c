using System.Numerics;
using Quendrix.Engine.Input;

namespace Quendrix.Engine.Text;

public partial class InputField
{
    private const float DoubleClickDistance = 10;
    private const float LinesPerNotch = 2;

    private long lastPress;
    private Vector2 lastPressPlace = new(float.PositiveInfinity);

    /// <summary>While an input method composes, what is shown isn't the text yet.</summary>
    private bool TakesCaret => IsEditing && composed.Length == 0;

    /// <summary>The shade of other controls would make the field look switched off.</summary>
    public override void PointerEntered(PointerEvent pointer)
    {
    }

    /// <summary>Sets the caret. The second of two quick presses selects the word.</summary>
    public override void Pressed(PointerEvent pointer)
    {
        if (!TakesCaret) return;
        var isSecond = Vector2.Distance(lastPressPlace, pointer.WorldPosition) < DoubleClickDistance
            && Stage!.Time.GetElapsedTime(lastPress).TotalSeconds < PointerInput.DoubleClickSeconds;
        (lastPress, lastPressPlace) = (Stage!.Time.GetTimestamp(), pointer.WorldPosition);
        if (isSecond) SelectWord(view.PlaceAt(pointer.WorldPosition, before: true));
        else Edit(state.MoveTo(view.PlaceAt(pointer.WorldPosition)));
    }

    public void DragStarted(PointerEvent pointer)
    {
    }

    public void Dragged(PointerEvent pointer)
    {
        if (TakesCaret) Edit(state.MoveTo(view.PlaceAt(pointer.WorldPosition), selects: true));
    }

    public void DragEnded(PointerEvent pointer)
    {
    }

    public bool Wheeled(PointerEvent pointer) => view.ScrollBy(-pointer.Wheel.Y * LinesPerNotch);

    private void SelectWord(int place)
    {
        var (start, end) = TextStops.WordAt(Text, place);
        Edit(state.Select(start, end));
    }
}
