using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using SkiaSharp;

namespace Quendrix.Game.Live.Field.Signals;

/// <summary>The umpire, who comes in at the field's edge, gives his signal and leaves.</summary>
public sealed partial class LiveMatch2DUmpire : Element, IEachFrame
{
    /// <summary>How far outside the field's edge he waits.</summary>
    private const float outside_x = 150;

    private const float ComingSeconds = 0.3f;
    private const float StayingSeconds = 0.3f;

    private static readonly Vector2 Figure = new(200, 240);

    private float age = float.PositiveInfinity;

    public LiveMatch2DUmpire()
    {
        StandsLeft = false;
        IgnoresPointer = true;
    }

    /// <summary>At the left edge of the field, else at the right one.</summary>
    public bool StandsLeft
    {
        get;
        set
        {
            field = value;
            Place = value ? Place.BottomLeft(0, 0, Figure.X + 12, Figure.Y) : Place.BottomRight(0, 0, Figure.X + 12, Figure.Y);
        }
    }

    /// <summary>What he shows, or showed last.</summary>
    public SIGNAL Signal { get; private set; }

    public bool IsPlaying => age < 2 * ComingSeconds + StayingSeconds;

    /// <summary>From 0 outside to 1 on the field.</summary>
    private float Presence => Easing.Apply(EaseType.easeInOutSine,
        age < ComingSeconds ? age / ComingSeconds : 1 - (age - ComingSeconds - StayingSeconds) / ComingSeconds);

    public void ShowSignal(SIGNAL signal)
    {
        if (signal == SIGNAL.NONE) return;
        (Signal, age) = (signal, 0);
        RedrawAlone();
    }

    public void EachFrame(float seconds)
    {
        if (!IsPlaying) return;
        age += seconds;
        RedrawAlone();
    }

    protected override void OnHidden()
    {
        age = float.PositiveInfinity;
        base.OnHidden();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (!IsPlaying) return;
        var presence = Presence;
        var x = StandsLeft ? 12 - outside_x * (1 - presence) : outside_x * (1 - presence);
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, size.X, size.Y));
        Stage!.Picture.Kept.DrawGliding(canvas, new UmpireFigure(Signal), new SKRect(x, 0, x + Figure.X, Figure.Y), presence);
        canvas.Restore();
    }
}
