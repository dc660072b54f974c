using Quendrix.Game.Core;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Lists;

/// <summary>A match of a list, or the heading above some.</summary>
internal sealed record MatchListItem(string? Heading, MatchData Match)
{
    /// <summary>
    /// Puts a heading above the first match of each group. The groups follow each other and are numbered from 1. What was played before
    /// the manager had his club isn't his story.
    /// </summary>
    /// <param name="headingKey">Of a text with the number of the group.</param>
    public static List<MatchListItem> Group(IEnumerable<MatchData> matches, Func<MatchData, object> groupOf, string headingKey)
    {
        var founded = UserManager.Instance.ClubData!.FoundedDate.ToUniversalTime();
        return
        [
            .. from numbered in matches.GroupBy(groupOf).Index()
               let seen = numbered.Item.Where(match => match.Time > founded).Select(static match => new MatchListItem(null, match)).ToArray()
               where seen.Length > 0
               from item in seen.Prepend(new MatchListItem(Localize(headingKey, numbered.Index + 1), default))
               select item,
        ];
    }
}
