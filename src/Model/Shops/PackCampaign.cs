using System.Globalization;
using Quendrix.Model.Rewards;
using Quendrix.Model.Sheets;

namespace Quendrix.Model.Shops;

/// <summary>A row of the published schedule: which event pack is on offer, and when.</summary>
/// <param name="Name">What the pack's name begins with.</param>
/// <param name="End">When the last day is over.</param>
/// <param name="WeekendPack">The number of the pack, for weekends.</param>
public sealed record PackCampaign(string Name, DateTime Start, DateTime End, int? WeekendPack)
{
    public const string Sheet = "SpecialPackConfig";
    public const string Weekends = "Weekends Pack";

    /// <summary>The first row that applies decides. A row that can't be read ends the search, since it might have been the one.</summary>
    /// <param name="csv">A line with names, then the rows.</param>
    /// <param name="problem">Why there is none; null when it is just so.</param>
    public static PackCampaign? Find(string? csv, DateTime now, out string? problem)
    {
        var current = Read(csv, out problem).Find(campaign => campaign.Start <= now && now < campaign.End);
        if (current is not null) problem = null;
        return current;
    }

    /// <summary>All rows before the first that can't be read.</summary>
    public static List<PackCampaign> Read(string? csv, out string? problem)
    {
        problem = null;
        List<PackCampaign> campaigns = [];
        if (!GoogleSheetHelper.TryParseGoogleSheet(csv, out var rows) || rows.Count < 2)
        {
            problem = "Could not parse the google sheet for special pack config.";
            return campaigns;
        }
        foreach (var row in rows.Skip(1))
        {
            if (TryRead(row) is not { } campaign)
            {
                problem = $"Could not parse special pack config. The row is {string.Join(',', row)}";
                return campaigns;
            }
            campaigns.Add(campaign);
        }
        return campaigns;
    }

    public bool IsFor(SpecialPack pack) => WeekendPack is { } number
        ? pack.Name.StartsWith(Weekends, StringComparison.Ordinal)
            && int.TryParse(pack.Name.Split(' ')[^1], CultureInfo.InvariantCulture, out var last) && last == number
        : pack.Name.StartsWith(Name, StringComparison.Ordinal);

    private static PackCampaign? TryRead(string[] row)
    {
        if (row.Length < 3 || row[0].Length == 0 || !TryReadDay(row[1], out var start) || !TryReadDay(row[2], out var last)) return null;
        if (row[0] != Weekends) return new PackCampaign(row[0], start, last.AddDays(1), null);
        return int.TryParse(row.ElementAtOrDefault(3), CultureInfo.InvariantCulture, out var number)
            ? new PackCampaign(row[0], start, last.AddDays(1), number) : null;
    }

    /// <summary>The month comes first. The last day that there is has no end.</summary>
    private static bool TryReadDay(string text, out DateTime day) =>
        DateTime.TryParseExact(text, "M/d/yyyy", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out day)
        && day < DateTime.MaxValue.Date;
}
