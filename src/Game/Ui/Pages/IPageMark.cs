namespace Quendrix.Game.Ui.Pages;

/// <summary>Says what waits on a page, so that the menu can mark its button. Found by itself, made once.</summary>
public interface IPageMark
{
    /// <summary>One of the keys in <see cref="Pages.Page"/>.</summary>
    string Page { get; }

    /// <summary>Null while nothing waits.</summary>
    PageNews? Find(DateTime now);

    /// <summary>
    /// For news that are none any more once the page was opened: what they are about, and under which name the device remembers that the
    /// manager has seen it.
    /// </summary>
    (string Key, string Value)? GetSubject(DateTime now) => null;

    /// <summary>When there will be other news though nobody did anything.</summary>
    TimeSpan? GetNextChange(DateTime now) => null;
}
