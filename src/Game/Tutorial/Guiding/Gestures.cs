using System.Numerics;
using Quendrix.Engine.Layout;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>Hands and arrows that show what is meant.</summary>
internal sealed class Gestures : Element
{
    private readonly TutorialHand hand = new();
    private readonly TutorialPointer[] pointers = [new(), new()];

    public Gestures()
    {
        (Place, IgnoresPointer) = (Place.Fill, true);
        Children = [hand, .. pointers];
    }

    /// <summary>Where the hand goes, if it does.</summary>
    public IReadOnlyList<Vector2> Way { get; private set; } = [];

    /// <summary>What hands and arrows hide.</summary>
    public IEnumerable<Rect> Covered =>
        Way.Select(TutorialHand.Around).Concat(pointers.Where(static pointer => pointer.Active).Select(static pointer => pointer.Area));

    /// <summary>Something together with what points at it, so that nobody stands in between.</summary>
    public Rect Widen(Rect place) => pointers[0] is not { Active: true, Area: var area } ? place
        : Rect.Around(place.Position, place.Position + place.Size, area.Position, area.Position + area.Size);

    /// <param name="places">In world space.</param>
    public void Show(Gesture gesture, IReadOnlyList<Rect> places)
    {
        Way = gesture switch
        {
            Gesture.Do => TutorialHand.FindWay(places),
            Gesture.Round => [.. places.Select(static place => place.Center)],
            _ => [],
        };
        hand.Way = Stage!.Pointer.IsDown ? [] : Way;
        var pointsAt = gesture is Gesture.Point or Gesture.Arrow ? places : [];
        for (var i = 0; i < pointers.Length; i++)
            pointers[i].Show(i < pointsAt.Count ? pointsAt[i] : null, isHand: gesture == Gesture.Point);
    }
}
