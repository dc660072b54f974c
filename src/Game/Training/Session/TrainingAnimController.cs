using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Training.Session;

/// <summary>A line of tiles, one for each drill. One after the other comes to the middle and shows what it has brought.</summary>
internal sealed class TrainingAnimController : Element
{
    private const float xNodeDiffSpace = 946;
    private const float animDuration = 1;
    private const float baseScale = 0.8f;

    private readonly TrainingAnimDrillNode[] nodes;

    public TrainingAnimController(TrainingReport training)
    {
        IgnoresPointer = true;
        nodes =
        [
            .. training.DrillResults.Select((result, i) => Add(new TrainingAnimDrillNode(result, training.IsDoubled)
            {
                Position = new Vector2(xNodeDiffSpace * (i + 1), 0), Scale = new Vector2(baseScale),
            })),
        ];
    }

    /// <returns>The seconds that it takes.</returns>
    public float PlayAnimation()
    {
        var start = 0f;
        for (var step = 0; step < nodes.Length; step++)
        {
            for (var i = 0; i < nodes.Length; i++) Move(nodes[i], i + 1 - step, start);
            var node = nodes[step];
            node.PlayNodeAnimation(start + animDuration);
            start += animDuration + node.Seconds;
        }
        return start;
    }

    /// <summary>One place on to the left. Only in the middle a tile has its full size.</summary>
    private static void Move(TrainingAnimDrillNode node, int place, float delay) => node.Animate(animDuration, progress =>
    {
        node.Position = new Vector2(xNodeDiffSpace * (place - progress), 0);
        var nearness = Math.Max(0, 1 - Math.Abs(place - progress));
        node.Scale = new Vector2(float.Lerp(baseScale, 1, nearness));
    }, EaseType.easeInOutSine, delay);
}
