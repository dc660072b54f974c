using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Squad.Saving;
using Quendrix.Game.Squad.Tactics;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Squad;

/// <summary>The manager picks his eleven, orders batters and bowlers, and tells them how to play.</summary>
[Page(Page.Squad)]
public sealed class SquadTeam : BaseContentCanvas
{
    public SquadTeam()
    {
        var squad = UserManager.Instance.SquadManager;
        var saving = Add(new LeagueSquadSaving());
        pageNames = ["lineup", "tactics"];
        contentScrollSnap = Add(new ScrollRectSnap
        {
            Place = Place.Inside(new Insets(0, 112, 0, 0)),
            Pages = [new SquadContent(new SquadEditor(squad), saving, () => OpenPage("tactics")), new TacticPage(squad, saving)],
        });
    }
}
