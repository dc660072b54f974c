using System.Diagnostics;

namespace Quendrix.Model.Sheets;

/// <summary>Reads published spreadsheets, which arrive as comma-separated text.</summary>
public static partial class GoogleSheetHelper
{
    /// <summary>Lines end in CR LF or CR. A line feed alone belongs to its cell.</summary>
    private static readonly string[] LineEnds = ["\r\n", "\r"];

    /// <summary>The rows of a sheet without its empty lines. The first one is the header row.</summary>
    public static bool TryParseGoogleSheet(string? csvText, out List<string[]> cellLineList)
    {
        cellLineList = [];
        if (string.IsNullOrEmpty(csvText))
        {
            Trace.TraceWarning("GoogleSheetHelper: csvText is null or empty.");
            return false;
        }
        foreach (var line in csvText.Split(LineEnds, StringSplitOptions.None))
        {
            var cells = SplitFields(line);
            if (cells.Length > 0) cellLineList.Add(cells);
            else Trace.TraceWarning("GoogleSheetHelper: there is an empty line in the data or unable to split fields. " +
                "This line will be skipped. It cannot be processed.");
        }
        if (cellLineList.Count > 0) return true;
        Trace.TraceWarning("GoogleSheetHelper: the headers are missing. At least the header should not be missing.");
        return false;
    }

    /// <summary>
    /// The cells of one line, as they stand. A cell that begins with a double quote goes on to the next one before a comma or the
    /// end of the line; doubled quotes stay doubled.
    /// </summary>
    public static string[] SplitFields(string line)
    {
        var cells = new List<string>();
        for (var start = 0; start < line.Length;)
        {
            var isQuoted = line[start] == '"' && start < line.Length - 1;
            if (isQuoted) start++;
            var end = isQuoted ? FindClosingQuote(line, start) : line.IndexOf(',', start);
            if (end < 0) end = line.Length;
            cells.Add(line[start..end]);
            if (!isQuoted && end == line.Length - 1) cells.Add("");
            start = end + (isQuoted ? 2 : 1);
        }
        return [.. cells];
    }

    /// <summary>Finds the first and last column of each known header.</summary>
    /// <param name="headerDefinitions">How many columns each header covers, its own included.</param>
    public static bool TryCreateHeaderIndexLookup(string[] headerCellsLine, IReadOnlyDictionary<string, int> headerDefinitions,
        out Dictionary<string, (int First, int Last)> indexLookup)
    {
        indexLookup = [];
        for (var i = 0; i < headerCellsLine.Length; i++)
        {
            var cell = headerCellsLine[i];
            if (string.IsNullOrEmpty(cell)) continue;
            if (!headerDefinitions.TryGetValue(cell, out var columnCount))
                Trace.TraceWarning($"GoogleSheetHelper: there is a cell text value: {cell} which does not exist in the header " +
                    "definitions lookup while creating header index. The value will be ignored.");
            else if (!indexLookup.TryAdd(cell, (i, i + columnCount - 1)))
                Trace.TraceWarning($"GoogleSheetHelper: redundant cell text while creating header index, value: {cell} " +
                    $"at index: {i}. The value will be ignored.");
        }
        if (indexLookup.Count > 0) return true;
        Trace.TraceWarning("GoogleSheetHelper: created header index lookup has zero count. How can there be no header value?");
        return false;
    }

    private static int FindClosingQuote(string line, int start)
    {
        for (var i = line.IndexOf('"', start); i >= 0; i = line.IndexOf('"', i + 1))
            if (i == line.Length - 1 || line[i + 1] == ',') return i;
        return -1;
    }
}
