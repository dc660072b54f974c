using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Reports;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Live;

/// <summary>The last balls, the newest on the right, and a line that says how things stand.</summary>
internal sealed class LiveMatchScoreBar : Row
{
    public const float BarHeight = 52;

    private const int ShownBalls = 7;

    private readonly Row balls = new(10);
    private readonly Label boardcast = new() { Style = Lettering.Body with { Size = 24, Color = Ink.White }, SmallestSize = Lettering.Smallest, TextAlign = Align.End, Grow = 1 };

    public LiveMatchScoreBar() : base(16) => Children = [balls, boardcast];

    public void AddBalls(IEnumerable<string> tokens)
    {
        foreach (var token in tokens)
        {
            var ball = balls.Add(new BallToken(text: token));
            ball.Animate(0.3f, progress => ball.Scale = new Vector2(0.5f + 0.5f * progress), EaseType.easeOutBack);
        }
        foreach (var old in balls.Children.SkipLast(ShownBalls).ToArray()) old.Destroy();
    }

    public void ClearBalls() => balls.DestroyChildren();

    public void SetBoardCast(string message) => boardcast.Text = message;
}
