using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Motion;

namespace Quendrix.Game.Training;

/// <summary>
/// Shows one part of the page at a time, and has the next one take its place. The first one stays, the others are gone when they
/// are left.
/// </summary>
internal sealed class TrainingTransitionAnim : Element
{
    private const float Seconds = 0.3f;

    private readonly Element main;
    private Element current;

    public TrainingTransitionAnim(Element main)
    {
        Place = Place.Fill;
        this.main = current = Add(main);
    }

    public bool HasLeftMain => current != main;

    /// <summary>The first part, at once.</summary>
    public void ResetAllPages()
    {
        CompleteTweens();
        if (current == main) return;
        current.Destroy();
        SetTransition(main, Vector2.Zero, opacity: 1);
        (current, main.Active, main.IgnoresPointer) = (main, true, false);
    }

    /// <param name="next">Null: back to the first part.</param>
    public void StartTransition(Element? next, Transition transition)
    {
        CompleteTweens();
        var last = current;
        current = next is null ? main : Add(next);
        if (current == last) return;
        current.Place = Place.Fill;
        // Whoever is quick can press what comes while it is still on its way.
        (current.Active, current.IgnoresPointer, last.IgnoresPointer) = (true, false, true);
        Animate(Seconds, progress => PlayTransition(last, transition, progress), EaseType.easeOutCubic, end: () => EndTransition(last));
    }

    private static Vector2 WayOf(Transition transition) => transition switch
    {
        Transition.MOVE_FROM_LEFT => Vector2.UnitX,
        Transition.MOVE_FROM_RIGHT => -Vector2.UnitX,
        Transition.MOVE_FROM_BOTTOM => Vector2.UnitY,
        Transition.MOVE_FROM_TOP => -Vector2.UnitY,
        _ => Vector2.Zero,
    };

    private static void SetTransition(Element part, Vector2 position, float opacity) => (part.Position, part.Opacity) = (position, opacity);

    private void PlayTransition(Element last, Transition transition, float progress)
    {
        var way = WayOf(transition) * ActualSize;
        var isFade = transition == Transition.FADE;
        SetTransition(last, way * progress, 1 - (isFade ? AnimTween.SliceOneTime(0, 0.5f, progress) : progress));
        SetTransition(current, way * (progress - 1), isFade ? AnimTween.SliceOneTime(0.5f, 1, progress) : progress);
    }

    private void EndTransition(Element last)
    {
        if (last == main) last.Active = false;
        else last.Destroy();
    }
}
