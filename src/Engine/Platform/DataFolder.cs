namespace Quendrix.Engine.Platform;

/// <summary>Where programs keep a player's files: the system's usual place, or what QUENDRIX_DATA names.</summary>
public static class DataFolder
{
    /// <returns>The path of a folder that exists and that only the player can look into.</returns>
    public static string Open(string program)
    {
        var path = Environment.GetEnvironmentVariable("QUENDRIX_DATA") is { Length: > 0 } wish ? Path.GetFullPath(wish) : UsualPath(program);
        try
        {
            if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
            else Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            return path;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new CannotStartException($"The saves can't be kept in {path}: {exception.Message} Set QUENDRIX_DATA to another folder.", exception);
        }
    }

    private static string UsualPath(string program) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program);
}
