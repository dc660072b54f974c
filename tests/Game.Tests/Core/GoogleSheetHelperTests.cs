/*
 * Checks the three steps of reading a sheet from comma-separated text: splitting a line into
 * cells, splitting the text into rows, and finding the columns of known headers.
 */
using Quendrix.Model.Sheets;

namespace Quendrix.Game.Tests.Core;

public class GoogleSheetHelperTests
{
    /// <summary>
    /// For legibility ' replaces the double quote and | divides the expected cells. A quote opens a
    /// cell only at its start, doubled quotes stay doubled, and an unclosed one runs to the end. A
    /// final comma adds an empty cell, but not directly after a closing quote.
    /// </summary>
    [Theory]
    [InlineData("a,b", "a|b")]
    [InlineData("a,,b", "a||b")]
    [InlineData("a,", "a|")]
    [InlineData(",", "|")]
    [InlineData(",,", "||")]
    [InlineData(",a", "|a")]
    [InlineData("'x,y',z", "x,y|z")]
    [InlineData("'a''b'", "a''b")]
    [InlineData("'a',", "a")]
    [InlineData("'a',,", "a||")]
    [InlineData("'abc", "abc")]
    [InlineData("'a,b", "a,b")]
    [InlineData("a'b", "a'b")]
    [InlineData("''", "")]
    [InlineData("a,'", "a|'")]
    [InlineData(" a ,b", " a |b")]
    public void A_line_is_split_into_cells(string line, string cells) =>
        Assert.Equal(cells.Replace('\'', '"').Split('|'), GoogleSheetHelper.SplitFields(line.Replace('\'', '"')));

    [Fact]
    public void A_sheet_is_read_without_its_empty_lines()
    {
        // Rows may end in \r\n or \r alone, while the line break inside quotes belongs to its
        // cell.
        Assert.True(GoogleSheetHelper.TryParseGoogleSheet("Name,Text\r\n\r\na,\"two\nlines\"\rb,\r\n", out var rows));
        Assert.Equal([["Name", "Text"], ["a", "two\nlines"], ["b", ""]], rows);

        Assert.False(GoogleSheetHelper.TryParseGoogleSheet("\r\n\r\n", out rows));
        Assert.Empty(rows);
        Assert.False(GoogleSheetHelper.TryParseGoogleSheet(null, out _));
    }

    [Fact]
    public void Headers_lead_to_their_columns()
    {
        var known = GoogleSheetHelper.GetBundleVersionHeaderDefinitions();

        // Each header spans the empty cells to its right: Support starts at 2 and covers 3 and 4.
        // Case counts, so "support" doesn't match, and of two equal headers the first wins.
        Assert.True(GoogleSheetHelper.TryCreateHeaderIndexLookup(["", "support", "Support", "", "", "build", "Support"], known, out var columns));
        Assert.Equal([new("Support", (2, 4)), new("build", (5, 5))], columns);

        Assert.False(GoogleSheetHelper.TryCreateHeaderIndexLookup(["", "Other"], known, out _));
    }
}
