using Quendrix.Game.Cup.Play;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Plays the last balls of a match that the club wins.</summary>
internal sealed class LoadTutorialMatch : TutorialAction
{
    public int Balls { get; init; }

    /// <summary>The player only wants to know who won.</summary>
    public bool IsSkipLiveMatch { get; init; }

    protected override void OnEnter()
    {
        var match = Scene!.Club.FindMatch();
        CupMatchEnd.Report(Scene.Club.FindCup().Name, IsSkipLiveMatch, skipsTiredPlayers: false, match.Report);
        if (IsSkipLiveMatch) Finish();
        else
        {
            var ending = match with { LastBalls = Balls, WaitsForAnswers = true, Ended = Finish };
            Scene.Menu.OpenPage(Page.Live, MainMenu.OpenPageFrom.Else, subPageName: null, ending, checkLeagueStatusAndPageButtonActive: false);
        }
    }
}
