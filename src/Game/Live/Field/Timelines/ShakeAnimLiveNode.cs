using System.Numerics;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>Lets something tremble around its place.</summary>
/// <param name="strength">The farthest it gets each way.</param>
/// <param name="speed">How much of the way to the next point it goes in a frame, up to 1.</param>
public sealed class ShakeAnimLiveNode(FieldSprite sprite, float startTime, float duration, float strength, float speed) : AnimLiveNodeBase(startTime, duration)
{
    private Vector2 home;

    protected override void Begin() => home = sprite.Position;

    protected override void Apply(float progress) =>
        sprite.Position = progress < 1 ? Vector2.Lerp(sprite.Position, GetRandomNextPosition(), speed) : home;

    private Vector2 GetRandomNextPosition() =>
        home + strength * new Vector2(2 * Random.Shared.NextSingle() - 1, 2 * Random.Shared.NextSingle() - 1);
}
