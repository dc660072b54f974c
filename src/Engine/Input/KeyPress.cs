namespace Quendrix.Engine.Input;

/// <summary>A key that went down or repeats. Command is Ctrl, or Cmd on a Mac.</summary>
public readonly record struct KeyPress(Key Key, bool Shift = false, bool Command = false, bool Alt = false);
