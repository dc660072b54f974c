/*
 * Lets the manager pick one of the given players and passes him to a callback once a second popup
 * has confirmed the choice. A press on a row goes to OnSelectPlayer, which keeps the choice, the
 * row's mark and the confirm button in step. Confirm then opens the second popup and closes this
 * one only when the answer is Confirm.
 */
using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>The manager chooses one of his players to lend to the alliance.</summary>
internal sealed class NominateOneMorePlayerPopup : BasePopup, IShowsModel
{
    private readonly PlayerTable table;
    private readonly TextButton confirmButton;
    /// <summary>
    /// Null while nobody is chosen. The confirm button can be pressed only while it is set, and
    /// Confirm relies on that.
    /// </summary>
    private PlayerData? selectplayer;

    public NominateOneMorePlayerPopup(List<PlayerData> players, Action<PlayerData> chosen)
    {
        table = new PlayerTable(OwnPlace, Columns.Name, Columns.Role, Columns.Quality, Columns.Age,
            Columns.Condition with { SortBy = SortButtonType.ConditionWithOutRole })
        {
            MostRows = 7, RowClicked = OnSelectPlayer, IsMarked = player => player == selectplayer, Squad = UserManager.Instance.SquadData,
            WhenEmpty = new EmptyNote(Localize("al_nobody_to_lend")), Items = players,
        };
        Frame = new PopupFrame(Localize("al_lend"), width: 1100)
        {
            Subtitle = Localize("al_lend_info"), Padding = new Engine.Layout.Insets(0), Body = [table],
            Foot =
            [
                new Gap(), confirmButton = new TextButton(Localize("confirm"), () => Confirm(chosen)) { Interactable = false },
            ],
        };
        table.SortBy(SortButtonType.Name);
    }

    /// <summary>In the club's own team.</summary>
    private static TableColumn<PlayerData> OwnPlace => new(Localize("column_place"), 70,
        static player => ShowPlace(player.GetBattingOrder(UserManager.Instance.SquadData)))
    {
        Style = Lettering.Note, SortBy = SortButtonType.Batting,
    };

    /// <summary>The squad may be settled while he chooses, or his club no longer be in the alliance.</summary>
    public void ShowModel()
    {
        if (IsOpen && !AllianceSquadSaving.IsDrafting) Dismiss();
    }

    /// <summary>
    /// Places count from 1, so 3 reads "3", while 0 or less reads as a dash.
    /// </summary>
    private static string ShowPlace(int place) => place > 0 ? $"{place}" : "–";

    /// <summary>A manager who thinks better of it can still choose another one.</summary>
    private void Confirm(Action<PlayerData> chosen)
    {
        // Held in a local, so the answer concerns the player who was asked about, whatever the
        // field holds by then.
        var player = selectplayer!;
        UIManager.inst!.Show(new ConfirmSelectNominatePlayerPopup(player, answer =>
        {
            if (answer != ConfirmSelectNominatePlayerPopup.Result.Confirm) return;
            Dismiss();
            chosen(player);
        }));
    }

    private void OnSelectPlayer(PlayerData player)
    {
        // A second press on the chosen row takes the choice back, which also disables the button.
        selectplayer = player == selectplayer ? null : player;
        confirmButton.Interactable = selectplayer is not null;
        // Set again for the sake of its setter: the marks come from IsMarked, which reads
        // selectplayer, and nothing else here tells the table that the choice has changed.
        table.Items = table.Items;
    }
}
