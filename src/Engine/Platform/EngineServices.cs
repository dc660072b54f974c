using Quendrix.Engine.Drawing;
using Quendrix.Engine.Sound;
using Quendrix.Engine.Text;

namespace Quendrix.Engine.Platform;

public static class EngineServices
{
    /// <summary>What a game needs on a player's own machine, and the log on the console and in a file beside the saves.</summary>
    /// <param name="program">The name of the folder for its files.</param>
    /// <exception cref="CannotStartException">The folder can't be written to.</exception>
    public static StageServices ForDesktop(string program)
    {
        Log.Written += ConsoleLog.Write;
        var assets = AssetFolder.BesideProgram;
        // First, as it gets ready beside all the rest.
        var sprites = new SpriteStore(assets);
        var folder = DataFolder.PathOf(program);
        var deviceId = OpenFolder(folder);
        HttpClient.DefaultProxy = new ProxyForOthers(HttpClient.DefaultProxy);
        return new StageServices
        {
            Assets = assets,
            DataFolder = folder,
            Preferences = new Preferences(Path.Combine(folder, "preferences.json")),
            Desktop = new SdlDesktop(deviceId),
            Sound = new SdlSound(),
            Web = new WebClient(),
            Fonts = new FontStore(assets),
            Sprites = sprites,
        };
    }

    /// <returns>The device's identity, which is kept there.</returns>
    private static string OpenFolder(string folder)
    {
        try
        {
            DataFolder.Create(folder);
            Log.Written += new LogFile(folder).Write;
            return DeviceIdentity.Open(folder);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new CannotStartException($"""
                The saves can't be kept in {folder}:
                {exception.Message}
                Make room there, or set QUENDRIX_DATA to another folder.
                """, exception);
        }
    }
}
