using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Fixtures.Older;

internal sealed class ChampionLeagueForm : IOlderForm
{
    public string Name => "Champion league";

    public void Open() => IPageMenu.Current!.OpenPage(Page.ChampionLeague);
}
