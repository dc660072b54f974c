using Quendrix.Game.Live.Field.Signals;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>Tells all what the ball came to.</summary>
public sealed class TextOverlayAnimNode(FieldAreaSprite field2D, float startTime, LiveMatch2DUmpire.SIGNAL signal)
    : AnimLiveNodeBase(startTime, duration: 0)
{
    protected override void Apply(float progress) => field2D.ShowAnimEvent(signal);
}
