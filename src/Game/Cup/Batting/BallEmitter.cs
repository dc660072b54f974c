using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Cup.Batting;

/// <summary>Throws balls across the screen, one after another.</summary>
internal sealed class BallEmitter(Vector2 from) : Element, IEachFrame
{
    private const int MostBalls = 4;

    private readonly Queue<BallController> inactiveBallsPool = new();
    private float timeInterval;

    public bool IsSpawning { get; set; }

    public float TimeFactor
    {
        get;
        set
        {
            field = value;
            foreach (var ball in Children.OfType<BallController>()) ball.TimeFactor = value;
        }
    } = 1;

    public void EachFrame(float seconds)
    {
        if (!IsSpawning || (timeInterval -= seconds * TimeFactor) > 0) return;
        timeInterval = Between(0.3f, 0.6f);
        Launch();
    }

    private static float Between(float least, float most) => least + (most - least) * Random.Shared.NextSingle();

    private void Launch()
    {
        if (!inactiveBallsPool.TryDequeue(out var ball))
        {
            if (Children.Count >= MostBalls) return;
            ball = Add(new BallController("cricket_ball_blur", 208, 80) { Rotation = -42 });
        }
        (ball.Active, ball.At, ball.TimeFactor, ball.Scale) = (true, from, TimeFactor, new Vector2(Between(0.5f, 0.9f)));
        ball.StartMoveToTarget(from + new Vector2(Between(-1300, -1080), 1300), Between(0.35f, 0.5f), () =>
        {
            ball.Active = false;
            inactiveBallsPool.Enqueue(ball);
        });
    }
}
