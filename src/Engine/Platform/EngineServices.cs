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
        var folder = DataFolder.Open(program);
        Log.Written += new LogFile(folder).Write;
        HttpClient.DefaultProxy = new ProxyForOthers(HttpClient.DefaultProxy);
        var assets = AssetFolder.BesideProgram;
        return new StageServices
        {
            Assets = assets,
            DataFolder = folder,
            Preferences = new Preferences(Path.Combine(folder, "preferences.json")),
            Desktop = new SdlDesktop(DeviceIdentity.Open(folder)),
            Sound = new SdlSound(),
            Web = new WebClient(),
            Fonts = new FontStore(assets),
            Sprites = new SpriteStore(assets),
        };
    }
}
