using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Flights;

/// <summary>Lets a swarm of icons fly from where a reward was shown to where it is counted.</summary>
public sealed class FloatFlying : Element
{
    /// <summary>When the first icons arrive.</summary>
    public const float ArrivalSeconds = 1.1f;

    /// <summary>Distances of flights are given in tenths of the screen's height.</summary>
    private const float WorldUnit = 108;

    private const int maxDisplayedFlyAmount = 25;
    private const float timeFlyMin = 0.95f;
    private const float timeFlyMax = 1.25f;
    private const float IconSize = 56;

    /// <summary>Counters have their icon left of their middle.</summary>
    private static readonly Vector2 TargetOffset = new(-0.5f * WorldUnit, 0);

    private static readonly Vector2 maxoffset = new(0.9f * WorldUnit, 0.6f * WorldUnit);
    private static readonly EaseType[] animspeedCurve = [EaseType.easeInQuad, EaseType.easeInCubic, EaseType.easeInOutQuad, EaseType.easeInOutSine];

    private UIManager.IconType iconType;

    public FloatFlying() => Place = Place.Fill;

    public bool IsFlying => Children.Count > 0;

    /// <summary>Of the next flight.</summary>
    public void SetType(UIManager.IconType type) => iconType = type;

    public void FlyToTarget(Element target, Element spawnFromObject, int flyAmount)
    {
        var count = Math.Min(maxDisplayedFlyAmount, flyAmount);
        var seconds = float.Lerp(timeFlyMin, timeFlyMax, Random.Shared.NextSingle());
        var radius = GetSpawnRadiusUsingAmount(count);
        var swing = new Vector2(RandomBothWays(), RandomBothWays()) * maxoffset;
        var start = spawnFromObject.WorldRect.Center;
        for (var i = 0; i < count; i++) Fly(start + RandomInCircle() * radius, target, swing, seconds);
    }

    /// <summary>How widely the icons are strewn at the start, in UI units: each further one adds a little less.</summary>
    internal static float GetSpawnRadiusUsingAmount(int amount) =>
        Enumerable.Range(0, Math.Clamp(amount - 1, 0, 10)).Sum(static i => 0.2f - 0.02f * i) * WorldUnit;

    /// <summary>The target may move meanwhile, as when the window changes its size.</summary>
    private void Fly(Vector2 start, Element target, Vector2 swing, float seconds)
    {
        var icon = Add(new Image { Size = new Vector2(IconSize), SpriteName = iconType.SpriteName(), CatchesPointer = false });
        var curve = animspeedCurve[Random.Shared.Next(animspeedCurve.Length)];
        var end = start;
        icon.Animate(seconds, time =>
        {
            if (target.OrNull() is { } counter) end = counter.WorldRect.Center + TargetOffset;
            icon.WorldPosition = Vector2.Lerp(start, end, Easing.Apply(curve, time)) + swing * MathF.Sin(MathF.PI * time);
            icon.Scale = new Vector2(Math.Min(1, 6 * time));
        }, EaseType.linear, end: icon.Destroy);
    }

    private static float RandomBothWays() => Random.Shared.NextSingle() * 2 - 1;

    private static Vector2 RandomInCircle()
    {
        var (sin, cos) = MathF.SinCos(Random.Shared.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(Random.Shared.NextSingle());
    }
}
