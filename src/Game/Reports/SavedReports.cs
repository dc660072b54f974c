using System.Text;
using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Model.Account;

namespace Quendrix.Game.Reports;

/// <summary>A club's match reports of one season, a file for each. Those of other clubs and seasons go when the first is kept.</summary>
internal sealed class SavedReports
{
    private readonly string root;
    private readonly string folder;

    private SavedReports(ClubData club)
    {
        root = Path.Combine(Stage.Current.Services.DataFolder, "Reports");
        folder = Path.Combine(root, $"{club.ID}-{club.Competitives.GetValueOrDefault(CompetitiveType.League)}");
    }

    public static SavedReports Of(ClubData club) => new(club);

    /// <returns>Null when there is none, or it can't be read any more.</returns>
    public ReportAndReward? Load(Guid matchID)
    {
        var path = PathOf(matchID);
        if (!File.Exists(path)) return null;
        try
        {
            if (JsonConvert.DeserializeObject<ReportAndReward>(File.ReadAllText(path)) is { IsDataValid: true } saved) return saved;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"SavedReports: {exception.Message}");
        }
        SaveHelper.TryDelete(path);
        return null;
    }

    public void Save(Guid matchID, ReportAndReward report)
    {
        if (!Directory.Exists(folder)) SaveHelper.DeleteAllFileFromPath(root);
        if (!SaveHelper.TryCheckOrCreateFolder(folder)) return;
        try
        {
            SafeFile.Write(PathOf(matchID), Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(report)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"SavedReports: {exception.Message}");
        }
    }

    private string PathOf(Guid matchID) => Path.Combine(folder, $"{matchID}.json");
}
