namespace Quendrix.Engine.Input;

/// <summary>An element that the wheel scrolls or zooms.</summary>
public interface IWheelHandler
{
    /// <returns>False to let the next element above have it.</returns>
    bool Wheeled(PointerEvent pointer);
}
