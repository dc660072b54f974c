using Quendrix.Engine;
using Quendrix.Engine.Input;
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

    /// <summary>Tests beside each other may save pictures of the same name.</summary>
    private static readonly Lock Album = new();

    public abstract Stage Stage { get; }

    /// <summary>
    /// True while an answer from outside is under way, as from a server: then time passes no faster than on the wall clock, and
    /// whoever presses something looks until the answer is there.
    /// </summary>
    protected virtual bool AwaitsAnswer => false;

    protected virtual string PictureFolder => Repository.Pictures;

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
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(PictureFolder);
        lock (Album) File.WriteAllBytes(Path.Combine(PictureFolder, $"{name}.png"), png.AsSpan());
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
}
