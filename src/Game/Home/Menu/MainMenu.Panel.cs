using System.Diagnostics.CodeAnalysis;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Panels;

namespace Quendrix.Game.Home.Menu;

/// <summary>The panel with the buttons of the pages, and the short message.</summary>
partial class MainMenu
{
    private const float MessageSeconds = 1.5f;

    private MainMenuPanel panel;
    private SlidePanelBehavior slide;

    /// <summary>The panel is open.</summary>
    public bool IsMainMenuShown => slide.IsOpen;

    /// <summary>The player is pulling the panel in or out.</summary>
    public bool IsDragging => slide.IsDragging;

    /// <summary>Keeps the panel as it is, while a page plays something that mustn't be left.</summary>
    public bool DisableMenu
    {
        get => slide.IsLocked;
        set => slide.IsLocked = value;
    }

    public void ShowMainMenu() => slide.Open();

    public void HideMainMenu() => slide.Close();

    public void SetToggleMainMenuOpen() => slide.Toggle();

    /// <summary>Shows a short message over the page. The next one cuts it short, and so does another page.</summary>
    /// <param name="onPopupClosed">Not called when the message was cut short.</param>
    public void ShowBackDropPopup(string text, Action? onPopupClosed = null) =>
        UIManager.inst!.ShowNotification(text, MessageSeconds, onPopupClosed);

    public void StopShowBackdropPopup() => UIManager.inst!.HideNotification();

    [MemberNotNull(nameof(panel), nameof(slide))]
    private void MakePanel()
    {
        panelGroup.DestroyChildren();
        panel = new MainMenuPanel(this);
        slide = panelGroup.Add(new SlidePanelBehavior(SlidePanelBehavior.Side.Left, MainMenuPanel.PanelWidth) { Content = panel, EdgeWidth = 20 });
    }
}
