using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Motion;

/// <summary>Hides its parent when the player presses anywhere else, as beside a tip.</summary>
public sealed class CloseAllButThis : Node, IEachFrame
{
    /// <summary>A press here hides nothing either.</summary>
    public Element? exceptionRect { get; init; }

    public void EachFrame(float seconds)
    {
        var pointer = Stage!.Pointer;
        if (pointer.WentDown && !IsAt((Element)Parent!) && !IsAt(exceptionRect)) Parent!.Active = false;

        bool IsAt(Element? element) => element?.ContainsWorldPoint(pointer.WorldPosition) == true;
    }
}
