using Quendrix.Model.Sheets;

namespace Quendrix.Model.Rewards;

/// <summary>A published reward: the names of the items above their amounts.</summary>
public static class RewardSheet
{
    /// <summary>What isn't a number is left out.</summary>
    public static Dictionary<string, int> Read(string? csv)
    {
        if (!GoogleSheetHelper.TryParseGoogleSheet(csv, out var lines) || lines.Count < 2) return [];
        return lines[0].Zip(lines[1])
            .Where(static cell => int.TryParse(cell.Second, out _))
            .ToDictionary(static cell => cell.First, static cell => int.Parse(cell.Second));
    }
}
