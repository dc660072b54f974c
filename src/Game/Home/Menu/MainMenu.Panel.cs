using Quendrix.Game.Ui;

namespace Quendrix.Game.Home.Menu;

/// <summary>The panel with the buttons of the pages, and the short message.</summary>
partial class MainMenu
{
    private const float MessageSeconds = 1.5f;

    private MainMenuPanel panel;

    /// <summary>The panel is open.</summary>
    public bool IsMainMenuShown => panel.IsOpen;

    /// <summary>The player is pulling the panel in or out.</summary>
    public bool IsDragging => panel.IsDragging;

    /// <summary>Keeps the panel as it is, while a page plays something that mustn't be left.</summary>
    public bool DisableMenu
    {
        get => panel.IsLocked;
        set => panel.IsLocked = value;
    }

    public void ShowMainMenu() => panel.Turn(open: true);

    public void HideMainMenu()
    {
        if (panel.IsOpen) panel.Turn(open: false);
    }

    public void SetToggleMainMenuOpen() => panel.Turn(open: !panel.IsOpen);

    /// <summary>Shows a short message over the page. The next one cuts it short, and so does another page.</summary>
    /// <param name="onPopupClosed">Not called when the message was cut short.</param>
    public void ShowBackDropPopup(string text, Action? onPopupClosed = null) =>
        UIManager.inst!.ShowNotification(text, MessageSeconds, onPopupClosed);

    public void StopShowBackdropPopup() => UIManager.inst!.HideNotification();
}
