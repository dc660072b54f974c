using System.Text;
using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Cup.Play;

/// <summary>
/// The cup match that the manager watches. It is kept on disk: should the game end before it does, he is told the result next
/// time.
/// </summary>
internal sealed record WatchedMatch(MatchData Match, MatchReportData Report, string Cup = "", bool PlaysTiredPlayers = false)
{
    private static string FilePath =>
        Path.Combine(Stage.Current.Services.DataFolder, $"cup-match-{UserManager.Instance.ClubData!.ID}.json");

    public void Keep() => Try(() => SafeFile.Write(FilePath, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(this))));

    /// <returns>Null when he has seen all results. This one counts as seen now.</returns>
    public static WatchedMatch? Take()
    {
        WatchedMatch? match = null;
        if (File.Exists(FilePath)) Try(() =>
        {
            var text = File.ReadAllText(FilePath);
            File.Delete(FilePath);
            match = JsonConvert.DeserializeObject<WatchedMatch>(text);
        });
        return match;
    }

    private static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"WatchedMatch: {exception.Message}");
        }
    }
}
