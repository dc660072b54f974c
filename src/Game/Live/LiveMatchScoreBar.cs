using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Reports;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using SkiaSharp;

namespace Quendrix.Game.Live;

/// <summary>
/// The last balls in the lower left corner, the newest on the right, and in the other one a line that says how things stand.
/// </summary>
internal sealed class LiveMatchScoreBar : Element
{
    public const float BarHeight = 48;

    /// <summary>Of the bar's width. A fielder may stand in the middle.</summary>
    private const float MessageWidth = 0.46f;

    private const int ShownBalls = 7;

    /// <summary>The newest ball is a fifth larger than the others.</summary>
    private const float OlderScale = 1 / 1.2f;

    private static readonly SKColor Ground = Surface.Deep.WithAlpha(0xD0);

    private readonly Panel balls = new()
    {
        Place = Place.Left(float.NaN), Fill = Ground, Radius = BarHeight / 2, Flow = new RowFlow { Spacing = 3 }, Active = false,
    };
    private readonly Label boardcast = new()
    {
        Style = Lettering.Body with { Size = 24, Color = Ink.White, LineHeight = 0.8f }, SmallestSize = Lettering.Smallest, TextAlign = Align.End,
        Wraps = true, HighestHeight = BarHeight - 8, VerticalAlign = Align.Center,
    };

    /// <summary>How many wides and no-balls of the next ball are shown.</summary>
    private int extras;

    public LiveMatchScoreBar()
    {
        IgnoresPointer = true;
        Add(balls);
        Add(new Row(align: Align.End)
        {
            Place = new Place(new Vector2(1 - MessageWidth, 0), Vector2.One, new Vector2(1, 0.5f), Vector2.Zero, Vector2.Zero),
            Children =
            [
                new Panel
                {
                    Height = BarHeight, Fill = Ground, Radius = BarHeight / 2,
                    Flow = new RowFlow { Padding = new Insets(20, 0) }, Children = [boardcast],
                },
            ],
        });
    }

    /// <summary>The one whose balls are shown, 1 or 2.</summary>
    public int Inning
    {
        get;
        set
        {
            if (field != value) Clear();
            field = value;
        }
    }

    /// <summary>Shows the next wide or no-ball of a ball that isn't added yet.</summary>
    public void AddExtra(LiveBallData ball) => Add(ScoreTicker.GetScoreTicker(ball).ElementAt(extras++));

    /// <summary>A line follows each over.</summary>
    public void AddBall(LiveBallData ball)
    {
        Inning = ball.Timeline.Inning;
        // There is nothing to see yet.
        if (ball.Timeline.Ball == 0) return;
        foreach (var token in ScoreTicker.GetScoreTicker(ball).Skip(extras)) Add(token);
        extras = 0;
        if (ball.Timeline.Ball == 6) balls.Add(new Panel { Width = 3, Height = 30, Radius = 1.5f, Fill = Ink.Mint });
    }

    public void Clear()
    {
        balls.DestroyChildren();
        balls.Active = false;
        extras = 0;
    }

    public void SetBoardCast(string message) => boardcast.Text = message;

    private void Add(string token)
    {
        if (balls.Children.OfType<BallToken>().LastOrDefault() is { } last) Resize(last, 1, OlderScale);
        Resize(balls.Add(new BallToken(BarHeight, token)), 0.5f, 1);
        balls.Active = true;
        while (balls.Children.Count(static part => part is BallToken) > ShownBalls || balls.Children[0] is not BallToken) balls.Children[0].Destroy();
    }

    private static void Resize(BallToken ball, float from, float to) =>
        ball.Animate(0.3f, progress => ball.Scale = new Vector2(float.Lerp(from, to, progress)), EaseType.easeOutBack, property: nameof(ball.Scale));
}
