namespace Quendrix.Game.Ui.Pages;

/// <summary>Leads from page to page. Features reach it here, and needn't know the main scene.</summary>
public interface IPageMenu
{
    /// <summary>Null in scenes without pages.</summary>
    static IPageMenu? Current => UIManager.inst?.PageMenu;

    /// <summary>The key of the page on the screen; null before the first.</summary>
    string? CurrentPage { get; }

    /// <summary>The key of the page that is opening, or of the one on the screen.</summary>
    string? LastSelectedPage { get; }

    /// <summary>How long the page on the screen has been there.</summary>
    TimeSpan TimeOnPage { get; }

    /// <summary>
    /// Set while the page on the screen has changes that aren't saved. It asks the player, and runs what it is given if he leaves.
    /// </summary>
    Action<Action>? StayOnPage { get; set; }

    /// <summary>The player has begun something on the page that would be lost if the game started anew now.</summary>
    bool HoldsWork { get; }

    /// <summary>Keeps the player where he is, while a page plays something that mustn't be left.</summary>
    bool DisableMenu { get; set; }

    /// <summary>
    /// Opens a page, unless something speaks against it: then the player is told. Of several that are asked for the last one
    /// opens.
    /// </summary>
    /// <param name="subject">What the page is to show, as a player or a match.</param>
    void OpenPage(string page, string? subPage = null, object? subject = null);

    /// <summary>Page by page to where the player came from, in the end to the home page.</summary>
    void BackToPreviousPage();

    /// <summary>Shows a short message over the page. The next one cuts it short, and so does another page.</summary>
    /// <param name="onPopupClosed">Not called when the message was cut short.</param>
    void ShowBackDropPopup(string text, Action? onPopupClosed = null);

    /// <summary>Counts the last seconds before a match down over all pages, then closes popups, but for what the player would lose.</summary>
    void ShowCountdownToLiveMatchOverlay(float seconds);
}
