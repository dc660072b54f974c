namespace Quendrix.Game.Ui.Pages;

/// <summary>Something waits on a page.</summary>
/// <param name="Count">Zero: a mark without a number.</param>
/// <param name="Share">Of the number at the button that opens the menu.</param>
public readonly record struct PageNews(int Count, int Share)
{
    public static readonly PageNews Warning = new(Count: 0, Share: 1);

    /// <summary>A page that the manager hasn't looked at yet.</summary>
    public static readonly PageNews Invitation = new(Count: 0, Share: 0);

    /// <summary>The top bar shows it by itself.</summary>
    public static readonly PageNews OfAlliance = new(Count: 1, Share: 0);

    public static PageNews Of(int count) => new(count, count);
}
