using Quendrix.Game.Home.Menu;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Opens a page of the practice club.</summary>
internal sealed class OpenPage : TutorialAction
{
    public string Page { get; init; } = "";

    protected override void OnEnter()
    {
        Scene.Menu.OpenPage(Page, MainMenu.OpenPageFrom.Else, checkLeagueStatusAndPageButtonActive: false);
        Finish();
    }
}
