using System.Diagnostics.CodeAnalysis;
using Quendrix.Game.Home.TopBar;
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

    public bool DisableMenu
    {
        get => slide.IsLocked;
        set => slide.IsLocked = value;
    }

    public void ShowMainMenu() => slide.Open();

    public void HideMainMenu() => slide.Close();

    public void SetToggleMainMenuOpen() => slide.Toggle();

    public void ShowBackDropPopup(string text, Action? onPopupClosed = null) =>
        UIManager.inst!.ShowNotification(text, MessageSeconds, onPopupClosed);

    public void ShowCountdownToLiveMatchOverlay(float seconds) => TopMenu.Instance?.ShowCountdownToLiveMatchOverlay(seconds);

    public void StopShowBackdropPopup() => UIManager.inst!.HideNotification();

    [MemberNotNull(nameof(panel), nameof(slide))]
    private void MakePanel()
    {
        panelGroup.DestroyChildren();
        panel = new MainMenuPanel(this);
        slide = panelGroup.Add(new SlidePanelBehavior(SlidePanelBehavior.Side.Left, MainMenuPanel.PanelWidth) { Content = panel, EdgeWidth = 20 });
    }
}
