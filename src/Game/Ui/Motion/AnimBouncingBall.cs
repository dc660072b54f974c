using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Motion;

/// <summary>Lets its parent jump and sway around the place where it stands.</summary>
public sealed class AnimBouncingBall : Node, IEachFrame
{
    private Vector2 startPos;
    private float time;

    public float Height { get; init; }

    public float Width { get; init; }

    /// <summary>So many jumps to one sway.</summary>
    public float Frequency { get; init; } = 1;

    public bool IsPlaying { get; set; } = true;

    private Element Ball => (Element)Parent!;

    public void EachFrame(float seconds)
    {
        if (!IsPlaying) return;
        time += seconds;
        Ball.Position = startPos + new Vector2(Width * MathF.Cos(time), Height * MathF.Sin(time * Frequency));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        startPos = Ball.Position;
    }
}
