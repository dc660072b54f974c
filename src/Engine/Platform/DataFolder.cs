namespace Quendrix.Engine.Platform;

/// <summary>Where programs keep a player's files: the system's usual place, or what QUENDRIX_DATA names.</summary>
public static class DataFolder
{
    public static string PathOf(string program) =>
        Environment.GetEnvironmentVariable("QUENDRIX_DATA") is { Length: > 0 } wish ? Path.GetFullPath(wish) : UsualPath(program);

    /// <summary>Makes a folder that only the player can look into, unless it is there.</summary>
    public static void Create(string path)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    private static string UsualPath(string program) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program);
}
