using System.Text;

namespace Quendrix.Engine.Platform;

/// <summary>The random id that this device signs in with, in a file of its own so that other settings can be deleted.</summary>
internal static class DeviceIdentity
{
    private const int MostTries = 50;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(20);

    public static string Open(string folder)
    {
        var id = ReadOrMake(Path.Combine(folder, "device"));
        Log.Conceal(id);
        return id;
    }

    /// <summary>Two games may start for the first time at the same moment. Only one has the file then, and the other waits for its id.</summary>
    private static string ReadOrMake(string path)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                return File.Exists(path) && Guid.TryParse(File.ReadAllText(path), out var known) ? $"{known}" : Make(path);
            }
            catch (IOException) when (tries < MostTries)
            {
                Thread.Sleep(Pause);
            }
        }
    }

    private static string Make(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.ReadWrite, Share = FileShare.None };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        var text = new StreamReader(file, Encoding.ASCII).ReadToEnd();
        if (Guid.TryParse(text, out var known)) return $"{known}";
        if (text.Length > 0)
        {
            File.WriteAllText(path + ".damaged", text);
            Log.Warning($"The device's identity is damaged, so it gets a new one. The old one is in {path}.damaged.");
        }
        var fresh = $"{Guid.NewGuid()}";
        file.SetLength(0);
        file.Write(Encoding.ASCII.GetBytes(fresh));
        file.Flush(flushToDisk: true);
        return fresh;
    }
}
