using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>
/// Shows what to do: it taps on something, or carries it somewhere, again and again. It can go round several things, too.
/// </summary>
internal sealed class TutorialHand : Image, IEachFrame
{
    private const float TapSeconds = 1.1f;
    private const float DragSeconds = 2.2f;
    private const float RoundSpeed = 520;
    private const float Pressed = 0.86f;
    private const float FingerRoom = 110;
    private const float EdgeOfButton = 14;

    private static readonly Vector2 Fingertip = new(0.28f, 0.97f);
    private static readonly Vector2 HandSize = new(98, 140);

    private float passed;

    public TutorialHand()
    {
        SpriteName = "tutor_hand";
        // Its fingertip is where it points.
        Place = new Place(new Vector2(0.5f), new Vector2(0.5f), Fingertip, Vector2.Zero, HandSize);
        IgnoresPointer = MovesAlone = true;
        Active = false;
    }

    /// <summary>One place to tap on, two to carry something between, or more to go round.</summary>
    public IReadOnlyList<Vector2> Way
    {
        get;
        set
        {
            if (field.Count != value.Count) passed = 0;
            field = value;
            Active = value.Count > 0;
        }
    } = [];

    /// <summary>
    /// Where to touch these: a button beside its words, and a wide row where it is nearest to the place it is carried to.
    /// </summary>
    public static Vector2[] FindWay(IReadOnlyList<Rect> places) => places is [var button] ? [BesideWords(button)] : [.. places.Select(place =>
    {
        var edge = Vector2.Min(place.Size / 2, new Vector2(FingerRoom));
        return Vector2.Clamp(places[^1].Center, place.Position + edge, place.Position + place.Size - edge);
    })];

    /// <summary>What it hides while it points there.</summary>
    public static Rect Around(Vector2 point)
    {
        var below = ComesFromAbove(point) ? 1 - Fingertip.Y : Fingertip.Y;
        return new Rect(point.X - Fingertip.X * HandSize.X, point.Y - below * HandSize.Y, HandSize.X, HandSize.Y);
    }

    public void EachFrame(float seconds)
    {
        passed += seconds;
        if (Way.Count == 1) Tap(passed % TapSeconds / TapSeconds);
        else if (Way.Count == 2) Drag(passed % DragSeconds / DragSeconds);
        else GoRound(passed * RoundSpeed);
    }

    /// <summary>Near the window's lower edge nobody would see it otherwise.</summary>
    private static bool ComesFromAbove(Vector2 point) => point.Y - HandSize.Y < -Stage.Current.CanvasSize.Y / 2;

    /// <summary>As far to the right as the whole hand can be seen.</summary>
    private static Vector2 BesideWords(Rect button) =>
        new(Math.Min(button.XMax - EdgeOfButton, Stage.Current.CanvasSize.X / 2 - HandSize.X * (1 - Fingertip.X)), button.Center.Y);

    private void Tap(float progress)
    {
        var press = MathF.Max(0, MathF.Sin(progress * MathF.Tau));
        var side = ComesFromAbove(Way[0]) ? -1 : 1;
        Position = Way[0] + new Vector2(10, -14 * side) * (1 - press);
        Scale = new Vector2(1, side) * float.Lerp(1, Pressed, press);
        Opacity = 1;
    }

    private void Drag(float progress)
    {
        var way = Easing.Apply(EaseType.easeInOutSine, Math.Clamp((progress - 0.2f) / 0.55f, 0, 1));
        Position = Vector2.Lerp(Way[0], Way[1], way);
        Scale = new Vector2(progress is > 0.1f and < 0.8f ? Pressed : 1);
        Opacity = Math.Clamp((1 - progress) / 0.12f, 0, 1);
    }

    /// <summary>From the last place it goes back to the first.</summary>
    private void GoRound(float distance)
    {
        var stretches = Way.Select((from, i) => (From: from, To: Way[(i + 1) % Way.Count])).ToArray();
        distance %= stretches.Sum(static stretch => Vector2.Distance(stretch.From, stretch.To));
        foreach (var (from, to) in stretches)
        {
            var length = Vector2.Distance(from, to);
            if (distance < length)
            {
                (Position, Scale, Opacity) = (Vector2.Lerp(from, to, distance / length), new Vector2(Pressed, ComesFromAbove(from) ? -Pressed : Pressed), 1);
                return;
            }
            distance -= length;
        }
    }
}
