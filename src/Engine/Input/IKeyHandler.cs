namespace Quendrix.Engine.Input;

/// <summary>An element that reacts to keys while it or something below it has the focus.</summary>
public interface IKeyHandler
{
    /// <returns>False to let the next element above have it.</returns>
    bool KeyPressed(KeyPress press);
}
