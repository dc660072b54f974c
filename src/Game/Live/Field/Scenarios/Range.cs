namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>From one value to another, which may be the smaller.</summary>
internal readonly record struct Range(float From, float To)
{
    public float At(float share) => float.Lerp(From, To, Math.Clamp(share, 0, 1));

    public float Draw(Random random) => At(random.NextSingle());
}
