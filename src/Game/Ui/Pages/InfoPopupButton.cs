using Quendrix.Engine;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Pages;

/// <summary>Explains the page on the screen. It is there on pages that have a help text.</summary>
public sealed class InfoPopupButton : IconButton
{
    private BaseContentCanvas? page;

    public InfoPopupButton() : base("help") => Clicked.Add(open);

    internal void ShowFor(BaseContentCanvas page)
    {
        this.page = page;
        Active = InfoPopup.Has(page.HelpTopic);
    }

    private void open()
    {
        Log.Info($"Open:{page?.PageKey}");
        if (page is not null) UIManager.inst!.SpawnPopup<InfoPopup>().Show(page.HelpTopic);
    }
}
