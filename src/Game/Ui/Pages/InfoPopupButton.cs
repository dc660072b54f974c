using Quendrix.Engine;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Pages;

/// <summary>Explains the page on the screen. It is there on pages that have a help text, with a dot until that was opened once.</summary>
public sealed class InfoPopupButton : IconButton
{
    private readonly NoticeDot unread = new();
    private BaseContentCanvas? page;

    public InfoPopupButton() : base("help")
    {
        Active = false;
        Add(unread);
        Clicked.Add(open);
    }

    internal void ShowFor(BaseContentCanvas page)
    {
        this.page = page;
        Active = InfoPopup.Has(page.HelpTopic);
        unread.Active = !OpenedHelp.Has(page.PageKey);
    }

    private void open()
    {
        Log.Info($"Open:{page?.PageKey}");
        if (page is null) return;
        var guide = Stage!.First<IExplainsPages>();
        UIManager.inst!.Show(new InfoPopup(page.HelpTopic, guide?.Knows(page) == true ? () => guide.Explain(page) : null));
        OpenedHelp.Add(page.PageKey);
        unread.Active = false;
    }
}
