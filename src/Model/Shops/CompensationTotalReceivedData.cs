using System.Diagnostics;
using System.Globalization;
using Quendrix.Model.Sheets;

namespace Quendrix.Model.Shops;

/// <summary>Reads the published sheet of gifts. What can't be read counts as missing, and harms no other row.</summary>
public static class CompensationTotalReceivedData
{
    public const string Sheet = "Compensation";

    private static readonly string[] Headers =
        ["CompensateName", "Title", "Message", "ItemMessage", "StartDate", "EndDate", "Token", "Cash", "HealthPack", "MoralePack", "RestPack"];

    private static readonly CultureInfo MonthFirst = CultureInfo.GetCultureInfo("en-US");

    /// <summary>Names of the columns that each sheet has.</summary>
    public static string HeaderLine { get; } = string.Join(',', Headers);

    /// <param name="language">Its texts come from columns such as "Title_TH", where there are some.</param>
    /// <returns>Empty when there is no gift in the sheet, or no sheet.</returns>
    public static List<CompensationSingleReceivedData> Parse(string? csv, string language)
    {
        if (!GoogleSheetHelper.TryParseGoogleSheet(csv, out var rows)) return [];
        foreach (var (header, count) in rows[0].CountBy(static header => header))
            if (count > 1 && header.Length > 0) Warn($"redundant header name: {header}. The redundant header will be ignored.");
        var compensations = new List<CompensationSingleReceivedData>();
        foreach (var row in rows.Skip(1))
        {
            var compensation = Read(column => Array.IndexOf(rows[0], column) is >= 0 and var index ? row.ElementAtOrDefault(index) ?? "" : "", language);
            if (compensation.CompensateName.Length == 0) Warn("mapped data is invalid, compensation name might be missing or null.");
            else if (compensations.Exists(known => known.CompensateName == compensation.CompensateName))
                Warn("redundant compensateName!! The redundant one will not be processed. Check compensate google spreadsheet to find the cause of " +
                    $"this problem: {compensation.CompensateName}");
            else compensations.Add(compensation);
        }
        return compensations;
    }

    private static CompensationSingleReceivedData Read(Func<string, string> cell, string language)
    {
        return new CompensationSingleReceivedData(cell("CompensateName"))
        {
            Title = Text("Title"),
            Message = Text("Message"),
            ItemMessage = Text("ItemMessage"),
            StartDateTime = Date("StartDate"),
            EndDateTime = Date("EndDate"),
            Token = Number("Token"),
            CashMultiple = Number("Cash"),
            HealthPack = Number("HealthPack"),
            MoralePack = Number("MoralePack"),
            RestPack = Number("RestPack"),
        };

        string Text(string column) => cell($"{column}_{language}") is { Length: > 0 } own ? own : cell(column);

        DateTime Date(string column)
        {
            if (DateTime.TryParse(cell(column), MonthFirst, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date))
                return date;
            WarnOfCell("DateTime", cell(column));
            return default;
        }

        int Number(string column)
        {
            // Nobody is made poorer by a gift.
            if (int.TryParse(cell(column), CultureInfo.InvariantCulture, out var number)) return Math.Max(0, number);
            WarnOfCell("int", cell(column));
            return 0;
        }
    }

    /// <summary>An empty cell is no mistake.</summary>
    private static void WarnOfCell(string kind, string text)
    {
        if (text.Length > 0) Warn($"fail to parse {kind}. The string is {text}");
    }

    private static void Warn(string problem) => Trace.TraceWarning($"CompensationTotalReceivedData: {problem}");
}
