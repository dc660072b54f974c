using Quendrix.Engine;
using Quendrix.Game.Net;
using Quendrix.Model.Sheets;

namespace Quendrix.Game.Startup;

/// <summary>The sheet that sends each version of the game to its servers.</summary>
internal static class ServerInfo
{
    /// <summary>In the order of the columns, which begin after the versions.</summary>
    private static readonly ServerSelect[] Columns = [ServerSelect.Production, ServerSelect.Staging, ServerSelect.Development];

    /// <summary>Sets the addresses that the sheet has for a version. Others stay as they are.</summary>
    public static void Apply(string csv, string version, Dictionary<ServerSelect, ServerAddress> servers)
    {
        GoogleSheetHelper.TryParseGoogleSheet(csv, out var lines);
        if (lines.Skip(1).FirstOrDefault(cells => cells[0].Split('|').Contains(version) && HasAddress(cells)) is not { } line) return;
        foreach (var (server, address) in Columns.Zip(line.Skip(1)))
        {
            if (address.Length == 0) continue;
            if (Uri.TryCreate(address, UriKind.Absolute, out var socket) && socket.Scheme is "ws" or "wss")
                servers[server] = servers[server] with { Socket = socket };
            else Log.Error($"DownloadingAssetController: {address} is no address of a server.");
        }
    }

    private static bool HasAddress(string[] cells) => cells.Skip(1).Take(Columns.Length).Any(static address => address.Length > 0);
}
