using Quendrix.Engine.Layout;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Ui;

/// <summary>A window with a page and popups above it.</summary>
internal sealed class UiWindow : HeadlessWindow
{
    /// <param name="language">Of the machine, by its English name.</param>
    public UiWindow(Func<Element>? page = null, string language = "English")
    {
        Desktop.SystemLanguage = language;
        Stage.Kept.Add(new PageGround());
        if (page is not null) Stage.Kept.Add(page());
        Popups = Stage.Kept.Add(new UIManager());
        Stage.Keyboard.Unclaimed += press => _ = press.Key == Engine.Input.Key.Escape && Popups.DismissTopPopup();
    }

    public UIManager Popups { get; }
}
