namespace Quendrix.Engine.Platform;

/// <summary>A game as a program of its own.</summary>
public static class GameProgram
{
    /// <summary>Plays in a window until the game quits. What went wrong is told in the log.</summary>
    /// <returns>The program's exit code.</returns>
    public static int Run(string name, Action<Stage> begin)
    {
        AppDomain.CurrentDomain.UnhandledException += static (_, failure) => Log.Error($"The program breaks off: {failure.ExceptionObject}");
        try
        {
            using var window = new GameWindow(name, EngineServices.ForDesktop(name));
            window.Run(begin);
            return 0;
        }
        catch (CannotStartException exception)
        {
            Log.Error(exception.Message);
        }
        catch (Exception exception)
        {
            Log.Error($"{name} had to end", exception);
        }
        return 1;
    }
}
