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
    private readonly SquadContent lineUp;

    public SquadTeam()
    {
        HighestHeight = float.PositiveInfinity;
        var squad = UserManager.Instance.SquadManager;
        var saving = Add(new LeagueSquadSaving());
        lineUp = new SquadContent(new SquadEditor(squad), saving, () => OpenPage("tactics"));
        pageNames = ["lineup", "tactics"];
        contentScrollSnap = Add(new ScrollRectSnap
        {
            Place = Place.Inside(new Insets(0, 112, 0, 0)),
            Pages = [lineUp, new TacticPage(squad, saving)],
        });
    }

    public override void ShowSubject(object subject)
    {
        if (subject is LineUpTab tab) lineUp.Open(tab);
        else if (subject is NodeType view) lineUp.Open(view);
    }

    protected override void OnShown()
    {
        base.OnShown();
        lineUp.Open(TutorialManager.Instance.IsTutorialCompleted ? LineUpTab.Players : LineUpTab.Bench);
    }
}
