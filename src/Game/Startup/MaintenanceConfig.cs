using Quendrix.Game.Net;
using Quendrix.Model.Sheets;

namespace Quendrix.Game.Startup;

/// <summary>The one line of the sheet that says whether the game is open, and to which versions.</summary>
internal sealed class MaintenanceConfig
{
    private const int FewestCells = 4;

    private readonly string[] cells;

    private MaintenanceConfig(string[] cells) => this.cells = cells;

    /// <summary>These three stand in for the game's own texts where they aren't empty.</summary>
    public string Message => Cell(4);

    public string Title => Cell(6);

    public string Button => Cell(7);

    /// <summary>Whether invitations count, in a word; empty when the sheet doesn't say.</summary>
    public string ReferralSwitch => Cell(5);

    /// <returns>What is wrong with the sheet; null when nothing is.</returns>
    public static DownloadingAssetController.ErrorCode? Read(string csv, out MaintenanceConfig config)
    {
        config = new MaintenanceConfig(GoogleSheetHelper.TryParseGoogleSheet(csv, out var lines) ? lines[0] : []);
        return config.cells.Length switch
        {
            0 => DownloadingAssetController.ErrorCode.FailToParseSupportedVersionCsv,
            < FewestCells => DownloadingAssetController.ErrorCode.FieldMissingInSupportedVersionCsv,
            _ => null,
        };
    }

    /// <summary>Anything but the exact word counts as closed.</summary>
    public bool IsOnline(ServerSelect server) => Cell(server switch
    {
        ServerSelect.Production => 1,
        ServerSelect.Staging => 2,
        _ => 3,
    }) == "Online";

    /// <summary>Only the public server turns versions away.</summary>
    public bool Supports(string version, ServerSelect server) => server != ServerSelect.Production || Cell(0).Split('|').Contains(version);

    /// <summary>A newer game has nothing to play with here.</summary>
    public bool IsOlderThan(string version) => Version.TryParse(version, out var own)
        && Cell(0).Split('|').All(supported => Version.TryParse(supported, out var theirs) && theirs < own);

    private string Cell(int index) => index < cells.Length ? cells[index] : "";
}
