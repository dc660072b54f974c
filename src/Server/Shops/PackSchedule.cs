using System.Globalization;
using Quendrix.Model.Shops;
using Quendrix.Server.Data;

namespace Quendrix.Server.Shops;

/// <summary>When which event pack is on offer: the feasts of the year first, then each weekend from Friday to Sunday.</summary>
internal sealed class PackSchedule : Sheet
{
    private const int WeekendPacks = 4;
    private const int WeeksAhead = 4;

    public override string Name => PackCampaign.Sheet;

    protected override IEnumerable<string> MakeLines(DateTime now)
    {
        yield return "Pack,First day,Last day,Number";
        // The new year's days belong to the old year's feasts.
        foreach (var feast in Balance.Shops.FindFeasts(now.Year - 1).Concat(Balance.Shops.FindFeasts(now.Year)))
            yield return $"{feast.Pack},{Write(feast.First)},{Write(feast.Last)},";
        var friday = now.Date.AddDays(-((int)now.DayOfWeek + 2) % 7);
        for (var week = 0; week < WeeksAhead; week++, friday = friday.AddDays(7))
            yield return $"{PackCampaign.Weekends},{Write(friday)},{Write(friday.AddDays(2))}," +
                $"{friday.Subtract(DateTime.UnixEpoch).Days / 7 % WeekendPacks + 1}";
    }

    private static string Write(DateTime day) => day.ToString("M/d/yyyy", CultureInfo.InvariantCulture);
}
