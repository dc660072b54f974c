using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training.Choosing;

/// <summary>Who is to train. The ticks count once the manager is done.</summary>
public sealed class TrainingSelectPlayerContent : TrainingSubPage, IShowsModel
{
    private readonly HashSet<Guid> ticked = [.. TrainingManager.Instance.SelectedPlayers.Select(static player => player.ID)];
    private readonly (CheckBox Box, ROLES? Role)[] filters;
    private readonly PlayerTable table;
    private readonly Label count = new() { Style = Lettering.Medium };

    public TrainingSelectPlayerContent() : base(Localize("select_players"), Transition.MOVE_FROM_TOP)
    {
        filters =
        [
            (new CheckBox(Localize("everybody")), null), (new CheckBox(Localize("batsmen")), ROLES.BT),
            (new CheckBox(Localize("bowlers")), ROLES.BL), (new CheckBox(Localize("allrounder")), ROLES.AR),
        ];
        foreach (var (box, role) in filters) box.Changed.Add(isOn => SetRoleToggle(role, isOn));
        table = new PlayerTable(
            TableColumn<PlayerData>.Of("", 90, () => new PlayerTick(this), static (tick, player) => tick.Show(player)),
            Columns.Place, Columns.Number, Columns.Name, Columns.Role, Columns.Quality, Columns.Age, Columns.Condition, Columns.Status)
        {
            RowClicked = PlayerViewPopup.Open,
            IsMarked = player => ticked.Contains(player.ID),
        };
        table.SortBy(SortButtonType.Batting);
        Add(new Card
        {
            Place = Place.Inside(BaseContentCanvas.Room),
            Body = [new Row(40, new Insets(28, 8)) { Children = [.. filters.Select(static filter => filter.Box)] }, table],
            Foot = [count, new Gap(), new TextButton(Localize("done"), Finish)],
        });
    }

    private static IReadOnlyList<PlayerData> Players => UserManager.Instance.SquadData.Players;

    /// <summary>Players who left the squad meanwhile lose their ticks, and so do those who were injured.</summary>
    public void ShowModel()
    {
        ticked.IntersectWith(Players.Where(CanTrain).Select(static player => player.ID));
        table.Items = Players;
        ShowTicks();
    }

    internal static bool CanTrain(PlayerData player) => !player.IsPlayerInjured(DataManager.Instance.ServerTime);

    internal bool IsTicked(PlayerData player) => ticked.Contains(player.ID);

    internal void Turn(PlayerData player)
    {
        if (!CanTrain(player)) return;
        if (!ticked.Remove(player.ID)) ticked.Add(player.ID);
        ShowTicks();
    }

    private void SetRoleToggle(ROLES? role, bool isOn)
    {
        var players = Players.Where(player => CanTrain(player) && Has(player, role)).Select(static player => player.ID);
        if (isOn) ticked.UnionWith(players);
        else ticked.ExceptWith(players);
        ShowTicks();
    }

    private static bool Has(PlayerData player, ROLES? role) => role is null || player.GetRole() == role;

    private void ShowTicks()
    {
        foreach (var (box, role) in filters)
        {
            var players = Players.Where(player => CanTrain(player) && Has(player, role)).ToArray();
            box.SetSilently(players.Length > 0 && players.All(IsTicked));
        }
        count.Text = Localize("players_ticked", ticked.Count, Players.Count(CanTrain));
        table.Refresh();
    }

    private void Finish()
    {
        TrainingManager.Instance.SelectPlayers(Players.Where(IsTicked));
        UserManager.Instance.TellChange();
        GoBack();
    }
}
