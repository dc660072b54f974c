namespace Quendrix.Engine.Platform;

/// <summary>A game as a program of its own.</summary>
public static class GameProgram
{
    /// <summary>Plays in a window until the game quits. What went wrong is told in the log.</summary>
    /// <returns>The program's exit code.</returns>
    public static int Run(string name, Action<Stage> begin)
    {
        FreedMemory.GiveBack();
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
            MessageBox.Show(name, exception.Message);
        }
        catch (Exception exception)
        {
            Log.Error($"{name} had to end", exception);
            MessageBox.Show(name, Explain(name, exception));
        }
        return 1;
    }

    private static string Explain(string name, Exception failure)
    {
        var cause = failure.GetBaseException();
        return cause is DllNotFoundException
            ? $"A part of the game or of this system is missing. Installing the game again may help.\n\n{cause.Message.Split(". ")[0]}"
            : $"{name} had to end. The log in {DataFolder.PathOf(name)} says more.\n\n{cause.Message}";
    }
}
