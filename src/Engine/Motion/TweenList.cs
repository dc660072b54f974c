/*
 * Holds the tweens and advances them, each behind Guard, so that one that throws is killed and
 * logged while the others go on. Kill only marks a tween as ended; EachFrame takes it out of the
 * list afterwards.
 */
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Motion;

/// <summary>All tweens of a stage.</summary>
public sealed class TweenList
{
    /// <summary>Tweens that begin each other for ever aren't followed further than this.</summary>
    private const int LongestChain = 10;

    private readonly List<Tween> tweens = [];

    public int Count => tweens.Count;

    internal void Start(Tween tween)
    {
        // Must come before the add, or the new tween would be killed too.
        if (tween.Property is not null) Kill(tween.Owner, tween.Property);
        tweens.Add(tween);
        Guard(tween, 0);
    }

    internal void EachFrame(float seconds)
    {
        // Callbacks may start tweens. Those are appended and wait for the next frame.
        var count = tweens.Count;
        for (var i = 0; i < count; i++) Guard(tweens[i], seconds);
        tweens.RemoveAll(static tween => !tween.IsRunning);
    }

    internal void Complete(Node top)
    {
        // The infinite time also runs out any delay. Each round picks up tweens that callbacks of
        // the round before started.
        for (var link = 0; link < LongestChain; link++)
            foreach (var tween in tweens.Where(tween => tween.Owner.IsBelow(top)).ToArray()) Guard(tween, float.PositiveInfinity);
    }

    internal void Kill(Node owner, string? property)
    {
        foreach (var tween in tweens)
            if (tween.Owner == owner && (property is null || tween.Property == property)) tween.Kill();
    }

    private static void Guard(Tween tween, float seconds)
    {
        try
        {
            tween.Advance(seconds);
        }
        catch (Exception exception)
        {
            tween.Kill();
            Log.Error($"A tween of {tween.Owner.Name} failed", exception);
        }
    }
}
