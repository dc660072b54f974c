using SDL;
using static SDL.SDL3;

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
            ShowMessage(name, exception.Message);
        }
        catch (Exception exception)
        {
            Log.Error($"{name} had to end", exception);
        }
        return 1;
    }

    /// <summary>Whoever started the game from a menu doesn't see the console.</summary>
    private static unsafe void ShowMessage(string title, string message) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);
}
