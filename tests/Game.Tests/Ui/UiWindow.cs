using Quendrix.Engine.Layout;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Ui;

/// <summary>A window with a page and popups above it.</summary>
internal sealed class UiWindow : HeadlessWindow
{
    /// <param name="language">Of the player, by its English name.</param>
    public UiWindow(Func<Element>? page = null, string language = "English")
    {
        Stage.Services.Preferences.Set("lang", language == "Thai" ? "TH" : "EN");
        Stage.Scenes.Register(nameof(PageScene), () => new PageScene(page));
        Stage.Scenes.Load(nameof(PageScene));
        Frames(1);
    }

    public UIManager Popups => UIManager.inst!;

    private sealed class PageScene : GameScene
    {
        public PageScene(Func<Element>? page)
        {
            if (page is not null) Add(page());
        }
    }
}
