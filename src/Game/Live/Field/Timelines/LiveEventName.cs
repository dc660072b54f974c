namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>Spans of a ball that fielders react to.</summary>
public enum LiveEventName
{
    /// <summary>The batsman hit the ball, and nobody has it yet.</summary>
    BallFly,

    /// <summary>Somebody has it, or it is on its way back.</summary>
    ThrowBack,
}
