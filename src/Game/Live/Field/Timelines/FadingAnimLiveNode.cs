namespace Quendrix.Game.Live.Field.Timelines;

public sealed class FadingAnimLiveNode(FieldSprite sprite, float startTime, float duration, float startAlpha, float targetAlpha)
    : AnimLiveNodeBase(startTime, duration)
{
    protected override void Apply(float progress) => sprite.Opacity = float.Lerp(startAlpha, targetAlpha, progress);
}
