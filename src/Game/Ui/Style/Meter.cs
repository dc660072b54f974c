using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>A bar that shows a share, in the game's colours.</summary>
public sealed class Meter : ProgressBar
{
    public Meter(float height = 22)
    {
        Height = height;
        Radius = height / 2;
        Fill = Surface.Track;
        BarFill = Surface.Progress;
    }
}
