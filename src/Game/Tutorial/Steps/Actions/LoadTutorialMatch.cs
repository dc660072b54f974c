using Quendrix.Game.Home.Menu;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Plays the last balls of a match that the club wins.</summary>
internal sealed class LoadTutorialMatch : TutorialAction
{
    public int Balls { get; init; }

    protected override void OnEnter() => Scene!.Menu.OpenPage(Page.Live, MainMenu.OpenPageFrom.Else, subPageName: null,
        Scene.Club.FindMatch() with { LastBalls = Balls, Ended = Finish }, checkLeagueStatusAndPageButtonActive: false);
}
