using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Lists;

/// <summary>A match of a list, or the heading above some.</summary>
internal sealed record MatchListItem(string? Heading, MatchData Match)
{
    /// <summary>Puts a heading above the first match of each group. The groups follow each other and are numbered from 1.</summary>
    /// <param name="headingKey">Of a text with the number of the group.</param>
    public static List<MatchListItem> Group(IEnumerable<MatchData> matches, Func<MatchData, object> groupOf, string headingKey) =>
    [
        .. matches.GroupBy(groupOf).SelectMany((group, index) =>
            group.Select(static match => new MatchListItem(null, match)).Prepend(new MatchListItem(Localize(headingKey, index + 1), default))),
    ];
}
