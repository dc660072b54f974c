using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Motion;

/// <summary>Moves ornaments out of the way while what they adorn is scrolled away from the middle.</summary>
public sealed class AnimMoveOutFromContentPos : Node, IEachFrame
{
    public required Element Content { get; init; }

    public required Element View { get; init; }

    public required IReadOnlyList<MoveOutObject> MoveOutObjects { get; init; }

    public void EachFrame(float seconds)
    {
        var content = Content.WorldRect;
        var distance = Vector2.Distance(View.WorldRect.Center, content.Center);
        var share = content.Height > 0 ? Math.Min(1, distance / (content.Height / 2)) : 1;
        foreach (var ornament in MoveOutObjects) ornament.Element.Position = Vector2.Lerp(ornament.Position, ornament.MoveOutPosition, share);
    }

    public sealed record MoveOutObject(Element Element, Vector2 Position, Vector2 MoveOutPosition);
}
