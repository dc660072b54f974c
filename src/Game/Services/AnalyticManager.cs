using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quendrix.Engine;
using Quendrix.Game.Core;

namespace Quendrix.Game.Services;

/// <summary>
/// Writes what players do into a file on this machine, a line for each event. Nothing leaves it.
/// <code>AnalyticManager.Instance.Report(AnalyticEventID.Screen_Visit, ("screenName", page));</code>
/// </summary>
public sealed partial class AnalyticManager : Singleton<AnalyticManager>
{
    private const int FullAt = 1_000_000;

    private string LogPath => Path.Combine(Stage!.Services.DataFolder, "analytics.txt");

    /// <summary>The version is added, and the club's levels once there is a club.</summary>
    public void Report(AnalyticEventID id, params ReadOnlySpan<(string Key, object? Value)> values)
    {
        var line = new JObject
        {
            ["Time"] = Stage!.Time.GetUtcNow().ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
            ["Event"] = id.ToString(),
        };
        foreach (var (key, value) in values) line[key] = value is null ? "None" : new JValue(value is Enum ? value.ToString() : value);
        line["Version"] = Stage.Services.Desktop.AppVersion;
        if (UserManager.HasInstance && UserManager.Instance.ClubData is { } club)
            (line["LeagueLevel"], line["ManagerLevel"]) = (club.ClubLevel, club.ManagerLevel);
        Write(line.ToString(Formatting.None));
    }

    private void Write(string line)
    {
        try
        {
            var file = new FileInfo(LogPath);
            if (file is { Exists: true, Length: > FullAt }) file.MoveTo(Path.ChangeExtension(LogPath, "old.txt"), overwrite: true);
            File.AppendAllText(LogPath, line + "\n");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"AnalyticManager: an event is lost. {exception.Message}");
        }
    }
}
