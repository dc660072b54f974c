namespace Quendrix.Engine.Routines;

/// <summary>What a routine waits for. It is looked at once a frame.</summary>
public abstract class Wait
{
    /// <summary>The next frame.</summary>
    public static Wait Frame { get; } = new UntilWait(static () => true);

    /// <summary>After the hooks of this frame and before it is drawn.</summary>
    public static Wait EndOfFrame { get; } = new EndOfFrameWait();

    /// <summary>Seconds of game time, which stands still while the game is paused.</summary>
    public static Wait Seconds(double seconds) => new GameTimeWait(seconds);

    /// <summary>Seconds on the wall clock.</summary>
    public static Wait RealSeconds(double seconds) => new RealTimeWait(seconds);

    public static Wait Until(Func<bool> condition) => new UntilWait(condition);

    public static Wait While(Func<bool> condition) => new UntilWait(() => !condition());

    public static Wait For(Routine routine) => new UntilWait(() => !routine.IsRunning);

    internal virtual void Begin(Stage stage)
    {
    }

    internal abstract bool IsOver(Stage stage);

    private sealed class UntilWait(Func<bool> condition) : Wait
    {
        internal override bool IsOver(Stage stage) => condition();
    }

    internal sealed class EndOfFrameWait : Wait
    {
        internal override bool IsOver(Stage stage) => true;
    }

    private sealed class GameTimeWait(double seconds) : Wait
    {
        private double end;

        internal override void Begin(Stage stage) => end = stage.GameSeconds + seconds;

        internal override bool IsOver(Stage stage) => stage.GameSeconds >= end;
    }

    private sealed class RealTimeWait(double seconds) : Wait
    {
        private long start;

        internal override void Begin(Stage stage) => start = stage.Time.GetTimestamp();

        internal override bool IsOver(Stage stage) => stage.Time.GetElapsedTime(start).TotalSeconds >= seconds;
    }
}
