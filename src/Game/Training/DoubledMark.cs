using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training;

/// <summary>Marks what a video makes twice as good.</summary>
public sealed class DoubledMark : Badge
{
    public DoubledMark(float size = 40) : base(size)
    {
        Text = "×2";
        Color = Ink.Star;
        CatchesPointer = false;
    }
}
