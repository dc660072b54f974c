using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Social;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Social.Comparison;

/// <summary>The other club's eleven, and where they stand in the field.</summary>
internal sealed class SquadClubCompareContent : Row
{
    private const float FieldHeight = 484;
    private const float SecondsOfNote = 1.5f;

    private readonly SquadData squad;
    private readonly ClubCompareCricketField field;
    private readonly FormationChoice mode = new() { IsPowerPlay = true };
    private readonly Panel statusPopup;
    private readonly Label status = new() { Style = Lettering.Strong with { Color = Ink.White } };

    public SquadClubCompareContent(Guid clubID, ClubCompareData club) : base(28, new Insets(28, 20), vertical: Align.Stretch)
    {
        squad = SquadData.Clone(club.Squad);
        squad.AutoFillOrders();
        field = new ClubCompareCricketField(club.ActiveJersey) { Width = FieldHeight * CricketField.Proportion, Height = FieldHeight };
        statusPopup = field.Add(new Panel
        {
            Fill = Surface.Deep, Radius = 26, Active = false, Place = Place.Center(330, 52), IgnoresPointer = true,
            Flow = new RowFlow { Horizontal = Align.Center }, Children = [status],
        });
        mode.Changed.Add(_ => SwitchMode());
        var table = new PlayerTable(PlaceOf(squad), Columns.Number, Columns.ShortName, Columns.Age, Columns.Role, Columns.Speciality, Columns.Quality)
        {
            Squad = squad, Items = [.. squad.LineUpPlayers], RowHeight = 46, Width = 0, RowClicked = player => PlayerViewPopup.Open(player.ID, clubID),
        };
        table.SortBy(SortButtonType.Batting);
        Children = [table, new Column(16, horizontal: Align.Center) { Children = [mode, field] }];
        SetFieldPositions();
    }

    /// <summary>In the batting order, else on the field.</summary>
    private static TableColumn<PlayerData> PlaceOf(SquadData squad) =>
        new(Localize("column_place"), 64, player => PlaceText.Of(player, squad))
        {
            SortBy = SortButtonType.Batting, Style = Lettering.Note,
        };

    private void SwitchMode()
    {
        SetFieldPositions();
        status.Text = Localize(mode.IsPowerPlay ? "in_mode_powerplay" : "in_mode_regular");
        statusPopup.Active = true;
        statusPopup.MoveToFront();
        After(SecondsOfNote, () => statusPopup.Active = false, nameof(statusPopup));
    }

    private void SetFieldPositions() => field.SetData(squad.LineUp
        .Where(static slot => slot.Role == SquadRole.Lineup)
        .Select(slot => (Position: slot.PositionIn(mode.IsPowerPlay), Player: squad.GetPlayerData(slot.PlayerID)))
        .Where(static slot => slot.Position is not null && slot.Player is not null)
        .Select(static slot => (slot.Position!, slot.Player!.ShirtNumber)));
}
