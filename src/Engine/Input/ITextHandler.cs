using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Input;

/// <summary>An element that takes typed text while it has the focus.</summary>
public interface ITextHandler : IFocusable
{
    /// <summary>Where the caret is in world space, so that the system can put its input window beside it.</summary>
    Rect CaretRect { get; }

    void TextTyped(string text);

    /// <summary>Text that an input method is still composing; empty when it is done.</summary>
    void TextComposed(string text);
}
