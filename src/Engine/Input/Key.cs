namespace Quendrix.Engine.Input;

/// <summary>The keys that do something. Letters arrive as text; those listed here serve shortcuts.</summary>
public enum Key
{
    Unknown,
    Enter,
    Escape,
    Tab,
    Space,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    PageUp,
    PageDown,
    A,
    C,
    V,
    X,
    Y,
    Z,
    F1,
    F11,
}
