using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Opens a page, in the tutorial one of the practice club.</summary>
internal sealed class OpenPage : TutorialAction
{
    public string Page { get; init; } = "";

    protected override void OnEnter()
    {
        var menu = Scene?.Menu ?? TopMenu.Instance!.Menu;
        menu.OpenPage(Page, MainMenu.OpenPageFrom.Else, checkLeagueStatusAndPageButtonActive: Scene is null);
        Finish();
    }
}
