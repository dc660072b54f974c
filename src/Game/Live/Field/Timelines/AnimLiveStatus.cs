namespace Quendrix.Game.Live.Field.Timelines;

public enum AnimLiveStatus
{
    NotStarted,
    Playing,
}
