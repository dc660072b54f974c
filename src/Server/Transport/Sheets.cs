using Microsoft.AspNetCore.Http;

namespace Quendrix.Server.Transport;

/// <summary>The tables that the game reads before it logs in. A file "Sheets/NAME.csv" in the server's folder wins.</summary>
internal sealed class Sheets(string folder, Func<Uri> socketAddress)
{
    private static readonly string Version = typeof(Sheets).Assembly.GetName().Version!.ToString(3);

    private readonly Dictionary<string, Func<string[]>> sheets = new()
    {
        // Supported versions; whether production, staging and development are online; what to say when not; and whether invitations count.
        ["SupportedVersion"] = () => [$"{Version},Online,Online,Online,,On"],
        ["ServerInfo"] = () =>
            ["Versions,Production,Staging,Development", $"{Version},{socketAddress()},{socketAddress()},{socketAddress()}"],
        ["FacebookRewardConfig"] = () =>
            [string.Join(',', Balance.Rewards.FacebookLogin.Keys), string.Join(',', Balance.Rewards.FacebookLogin.Values)],
    };

    public IResult Get(string name)
    {
        if (!sheets.TryGetValue(name, out var lines)) return Results.NotFound();
        var replacement = Path.Combine(folder, "Sheets", name + ".csv");
        var table = File.Exists(replacement) ? File.ReadAllLines(replacement) : lines();
        return Results.Text(string.Join("\r\n", table), "text/csv");
    }
}
