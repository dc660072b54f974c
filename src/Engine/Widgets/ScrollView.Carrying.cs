using System.Numerics;

namespace Quendrix.Engine.Widgets;

/// <summary>Whoever carries something to an edge wants to put it where he can't see yet.</summary>
public partial class ScrollView
{
    private const float EdgeWidth = 80;
    private const float FastestAtEdge = 1200;

    /// <summary>What was picked up near an edge is still to be looked at there, until it is moved so far.</summary>
    private const float Stillness = 40;

    private bool isCarriedOn;

    /// <summary>It scrolls by itself while something is carried near one of its edges.</summary>
    protected virtual bool ScrollsAtEdges => true;

    private void ScrollAtEdges(float seconds)
    {
        var pointer = Stage!.Pointer;
        var isCarrying = pointer.Dragged is { IsCarried: true } && ScrollsAtEdges && !IsLocked;
        isCarriedOn = isCarrying && (isCarriedOn || pointer.HasMoved(Stillness));
        if (!isCarriedOn || pointer.Target?.IsBelow(this) != true) return;
        var (view, place) = (WorldRect, pointer.WorldPosition);
        var pull = new Vector2(PullAt(place.X - view.X, view.XMax - place.X), PullAt(view.YMax - place.Y, place.Y - view.Y));
        Offset = Vector2.Clamp(Offset + pull * FastestAtEdge * seconds, Vector2.Zero, Reach);
    }

    /// <summary>From -1 to 1: the nearer to an edge, the stronger.</summary>
    private static float PullAt(float fromStart, float fromEnd) =>
        Math.Max(0, 1 - fromEnd / EdgeWidth) - Math.Max(0, 1 - fromStart / EdgeWidth);
}
