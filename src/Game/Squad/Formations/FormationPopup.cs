using Quendrix.Engine.Layout;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad;
using SkiaSharp;

namespace Quendrix.Game.Squad.Formations;

/// <summary>The formations of both teams of a match on one field.</summary>
public sealed class FormationPopup : BasePopup
{
    private const float FieldHeight = 620;

    private readonly SquadData home;
    private readonly SquadData away;
    private readonly FormationField field;
    private readonly FormationChoice formations = new() { IsPowerPlay = true };

    public FormationPopup(SquadData home, SquadData away, SKColor homeColor, SKColor awayColor)
    {
        (this.home, this.away) = (home, away);
        field = new FormationField(homeColor, awayColor) { Width = FieldHeight * CricketField.Proportion, Height = FieldHeight };
        formations.Changed.Add(_ => SetFieldPositions());
        var teams = new Segments(Localize("home_team"), Localize("both"), Localize("away_team"));
        teams.SetSilently((int)PlayerTeam.Both);
        teams.Changed.Add(team => field.ShowingTeam = (PlayerTeam)team);
        Frame = new PopupFrame(Localize("formation"))
        {
            Body = [new Column(24, horizontal: Align.Center) { Children = [formations, field, teams] }],
        };
        SetFieldPositions();
    }

    private void SetFieldPositions() => field.SetData(PositionsOf(home), PositionsOf(away));

    private IEnumerable<string> PositionsOf(SquadData squad) => squad.LineUp.Where(static slot => slot.Role == SquadRole.Lineup)
        .Select(slot => slot.PositionIn(formations.IsPowerPlay)).OfType<string>();
}
