using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Harness;

public abstract partial class PlayedWindow
{
    /// <summary>Long enough to pick something up out of a list that a quick movement would scroll.</summary>
    private const float PickUp = 0.25f;

    private const int StepsOfMovement = 8;

    private const int MostTries = 3;

    /// <summary>Presses and releases what has this text or name.</summary>
    /// <param name="within">The name of an element around it, where there are several.</param>
    /// <param name="hold">Seconds between, for a long press.</param>
    public void Press(string textOrName, string? within = null, float hold = 0)
    {
        Grab(textOrName, within);
        Pass(hold);
        Release();
    }

    public void Press(Element element, float hold = 0)
    {
        Grab(element);
        Pass(hold);
        Release();
    }

    /// <param name="between">Seconds from one press to the next. Without any, both come before an answer.</param>
    public void DoubleClick(Element element, float between = 0)
    {
        Grab(element);
        Stage.Pointer.Release();
        Pass(between);
        Stage.Pointer.Press();
        Release();
    }

    /// <summary>Presses a place, measured from the upper left corner in a picture 1080 high.</summary>
    public void Press(float x, float y, float hold = 0)
    {
        Grab(x, y);
        Pass(hold);
        Release();
    }

    /// <summary>Picks something up, carries it over something else and lets it fall there.</summary>
    public void Drag(string textOrName, string onto)
    {
        Grab(textOrName);
        Pass(PickUp);
        Hover(onto);
        Release();
    }

    public void Drag(Element element, Element onto)
    {
        Grab(element);
        Pass(PickUp);
        Hover(onto);
        Release();
    }

    /// <summary>Presses and keeps the button down.</summary>
    public void Grab(string textOrName, string? within = null) => GrabAt(() => Choose(textOrName, within, "be pressed", ToPress));

    public void Grab(Element element) => GrabAt(() => Check(element, "be pressed", ToPress));

    public void Grab(float x, float y)
    {
        Hover(x, y);
        Stage.Pointer.Press();
        Frame();
    }

    /// <summary>Lets go of what is grabbed.</summary>
    public void Release()
    {
        Stage.Pointer.Release();
        Look();
    }

    /// <summary>Moves the pointer over something, also while something is grabbed.</summary>
    public void Hover(string textOrName, string? within = null) => MoveTo(Choose(textOrName, within, "be reached", ToReach));

    public void Hover(Element element) => MoveTo(Check(element, "be reached", ToReach));

    /// <summary>Moves the pointer to a place, measured as for <see cref="Press(float, float, float)"/>.</summary>
    public void Hover(float x, float y) => MoveTo(Sight.World(new Vector2(x, y)));

    /// <summary>Turns the wheel over something.</summary>
    /// <param name="notches">Positive ones show what lies further down.</param>
    public void Scroll(string textOrName, float notches)
    {
        Hover(textOrName);
        Stage.Pointer.Wheel(new Vector2(0, -notches));
        Look();
    }

    /// <summary>Scrolls down over something until a text can be read.</summary>
    public void ScrollTo(string text, string over)
    {
        Hover(over);
        for (var before = ""; !Shows(text); Look())
        {
            if (before == Reading) throw new PlayException($"There is no \"{text}\" down to the end of {over}.\n{before}");
            before = Reading;
            Stage.Pointer.Wheel(new Vector2(0, -1));
        }
    }

    /// <summary>What has moved or was replaced while the pointer went there is looked for again.</summary>
    private void GrabAt(Func<Aim> look)
    {
        for (var tries = 1; tries <= MostTries; tries++)
        {
            var target = look();
            MoveTo(target);
            if (IsUnderPointer(target.Shown)) break;
        }
        Stage.Pointer.Press();
        Frame();
    }

    private bool IsUnderPointer(Element element) =>
        element.OrNull() is { IsShown: true } && Sight.VisiblePart(element) is { } part && part.Contains(Stage.Pointer.WorldPosition);

    private void MoveTo(Aim aim) => MoveTo(Sight.VisiblePart(aim.Shown)!.Value.Center);

    private void MoveTo(Vector2 world)
    {
        var (from, to) = (Stage.Pointer.Position, Stage.Pointer.ToScreen(world));
        for (var step = 1; step <= StepsOfMovement; step++)
        {
            Stage.Pointer.Move(Vector2.Lerp(from, to, (float)step / StepsOfMovement));
            Frame();
        }
    }

    private Aim ToPress(Element element) =>
        Sight.ReceiverOf(element) is not { } receiver ? new Aim(element, element, "nothing there takes a press")
        : !receiver.AcceptsInput ? new Aim(element, receiver, "it is switched off")
        : new Aim(element, receiver, Sight.Obstacle(element));

    private Aim ToReach(Element element) => new(element, element, Sight.Obstacle(element));
}
