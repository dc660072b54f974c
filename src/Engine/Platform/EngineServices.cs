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
        var (deviceId, preferences) = OpenFolder(folder);
        HttpClient.DefaultProxy = new ProxyForOthers(HttpClient.DefaultProxy);
        return new StageServices
        {
            Assets = assets,
            DataFolder = folder,
            Preferences = preferences,
            Desktop = new SdlDesktop(deviceId),
            Sound = new SdlSound(),
            Web = new WebClient(),
            Fonts = new FontStore(assets),
            Sprites = sprites,
        };
    }

    /// <returns>What is kept there: the device's identity, and the player's settings.</returns>
    private static (string DeviceId, Preferences Preferences) OpenFolder(string folder)
    {
        try
        {
            DataFolder.Create(folder);
            var claim = new FolderClaim(folder);
            Log.Written += new LogFile(folder, claim).Write;
            return (DeviceIdentity.Open(folder), new Preferences(Path.Combine(folder, "preferences.json"), claim));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new CannotStartException($"""
                The saves can't be kept in {folder}:
                {exception.Message}
                Make room there, see to it that you may read and write its files, or set QUENDRIX_DATA to another folder.
                """, exception);
        }
    }
}
