using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Ui.Hints;

/// <summary>An element that says more about itself to whoever lets the pointer rest on it.</summary>
public interface IExplained
{
    /// <summary>Null: there is nothing to say now.</summary>
    Element? Explain();

    /// <summary>What it is said on, where that has a meaning.</summary>
    SKColor BubbleColor => Surface.DarkFoot;
}
