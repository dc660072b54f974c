using Microsoft.AspNetCore.Http;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Transport;

/// <summary>The tables that the game reads before it logs in. A file "Sheets/NAME.csv" in the server's folder wins.</summary>
internal sealed class Sheets(GameServerOptions options, Func<Uri> socketAddress)
{
    private readonly Dictionary<string, Func<string[]>> sheets = new()
    {
        // Supported versions; whether production, staging and development are online; what to say when not; and whether invitations count.
        ["SupportedVersion"] = () => [$"{options.Version},Online,Online,Online,,On"],
        ["ServerInfo"] = () =>
            ["Versions,Production,Staging,Development", $"{options.Version},{socketAddress()},{socketAddress()},{socketAddress()}"],
    };

    public IResult Get(string name)
    {
        if (Read(name) is not { } table) return Results.NotFound();
        return Results.Text(table, "text/csv");
    }

    /// <summary>Those that features publish come on top of these.</summary>
    private string? Read(string name)
    {
        if (sheets.TryGetValue(name, out var lines)) return Sheet.Read(options.Folder, name, lines);
        return Array.Find(Implementations<Sheet>.All, sheet => sheet.Name == name)?.Read(options.Folder, options.Clock.GetUtcNow().UtcDateTime);
    }
}
