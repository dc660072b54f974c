using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Harness;

/// <summary>
/// A window with a person in front of it, who presses, drags and types only what can be seen and reached. Things are named by the
/// text on them or by the name of their node. After each action the person looks for a moment, so what it caused has happened.
/// </summary>
public abstract partial class PlayedWindow
{
    /// <summary>Game seconds that a person looks after each action: longer than any transition.</summary>
    private const float Glance = 0.4f;

    /// <summary>Long enough to pick something up that a quick movement would scroll, too short to be a long press.</summary>
    private const float PickUp = 0.15f;

    private const int StepsOfMovement = 8;

    public abstract Stage Stage { get; }

    protected virtual string PictureFolder => Repository.Pictures;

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
    public void Grab(string textOrName, string? within = null) => GrabAt(Choose(textOrName, within, "be pressed", ToPress));

    public void Grab(Element element) => GrabAt(Check(element, "be pressed", ToPress));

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

    /// <summary>Types into what has the focus, or presses a field first.</summary>
    public void Type(string text, string? into = null)
    {
        if (into is not null) Press(into);
        if (Stage.Keyboard.TextTarget is null) throw new PlayException($"Nothing takes the text \"{text}\".\n{Reading}");
        foreach (var letter in text.EnumerateRunes())
        {
            Stage.Keyboard.Type(letter.ToString());
            Frame();
        }
        Look();
    }

    public void Key(Key key, bool shift = false, bool command = false)
    {
        Stage.Keyboard.Press(new KeyPress(key, shift, command));
        Look();
    }

    /// <summary>Lets game time pass, frame by frame.</summary>
    public void Pass(float seconds)
    {
        for (var end = Stage.GameSeconds + seconds; Stage.GameSeconds < end;) Frame();
    }

    /// <summary>Saves what the window shows as artifacts/pictures/NAME.png.</summary>
    public void Picture(string name)
    {
        using var picture = Snapshot();
        Directory.CreateDirectory(PictureFolder);
        using var file = File.Create(Path.Combine(PictureFolder, $"{name}.png"));
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>What the window shows, pixel by pixel.</summary>
    public virtual SKBitmap Snapshot()
    {
        var picture = new SKBitmap((int)Stage.PixelSize.X, (int)Stage.PixelSize.Y);
        using var canvas = new SKCanvas(picture);
        Stage.Picture.Draw(canvas);
        return picture;
    }

    /// <summary>One frame of the window.</summary>
    protected abstract void Frame();

    /// <summary>Leaves the processor to others between two frames of <see cref="WaitUntil"/>.</summary>
    protected virtual void Rest()
    {
    }

    /// <summary>After an action: time for what it causes.</summary>
    protected virtual void Look() => Pass(Glance);

    private void GrabAt(Aim aim)
    {
        MoveTo(aim);
        Stage.Pointer.Press();
        Frame();
    }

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
