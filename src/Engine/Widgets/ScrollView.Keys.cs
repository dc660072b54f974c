using System.Numerics;
using Quendrix.Engine.Input;

namespace Quendrix.Engine.Widgets;

public partial class ScrollView : IKeyHandler
{
    /// <summary>Of the view, that the keys for whole pages scroll. What is left helps the eye to find its place again.</summary>
    private const float PageShare = 0.9f;

    /// <returns>False for other keys, and when it can't scroll that way.</returns>
    public virtual bool KeyPressed(KeyPress press) => GlideBy(press.Key switch
    {
        Key.Left => new Vector2(-NotchLength, 0),
        Key.Right => new Vector2(NotchLength, 0),
        Key.Up => new Vector2(0, -NotchLength),
        Key.Down => new Vector2(0, NotchLength),
        Key.PageUp => new Vector2(0, -PageShare * ActualSize.Y),
        Key.PageDown => new Vector2(0, PageShare * ActualSize.Y),
        Key.Home => new Vector2(0, -Range.Y),
        Key.End => new Vector2(0, Range.Y),
        _ => Vector2.Zero,
    });
}
