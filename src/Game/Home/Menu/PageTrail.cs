using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home.Menu;

/// <summary>The way from the home page to the one on the screen. Whoever comes to a page again has gone back to it, so nobody walks in circles.</summary>
internal sealed class PageTrail
{
    private readonly List<Stop> stops = [];

    public void Move(Stop from, string to, object? subject)
    {
        // A match is over when one comes back.
        if (PageRules.Find(from.Page) is { OpensInMatch: false }) stops.Add(from);
        var before = stops.FindIndex(stop => stop.IsAt(to, subject));
        if (before >= 0) stops.RemoveRange(before, stops.Count - before);
    }

    /// <summary>The last page that may be opened now.</summary>
    public Stop GetLast(Predicate<string> isOpen) => stops.FindLast(stop => isOpen(stop.Page)) ?? new Stop(Page.Home);

    /// <param name="Subject">What was seen there, as a club's ground; null when the page is always about the same.</param>
    public sealed record Stop(string Page, string? SubPage = null, object? Subject = null)
    {
        public bool IsAt(string page, object? subject) => Page == page && (Subject is null || subject is null || Subject.Equals(subject));
    }
}
