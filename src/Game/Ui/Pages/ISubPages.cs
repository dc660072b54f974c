using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Pages;

/// <summary>Sub-pages side by side, of which one is on the screen.</summary>
public interface ISubPages
{
    int PageCount { get; }

    /// <summary>Told the index of the sub-page that was chosen, by whomever.</summary>
    Handlers<Action<int>> OnPage { get; }

    void SetPage(int page);

    /// <summary>Glides there.</summary>
    void LerpToPage(int page);
}
