using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Training;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Cup.Play;

/// <summary>Some of the eleven are injured. They are treated, or the manager takes others.</summary>
public sealed class CupInjuredPlayerPopup : BasePopup, IShowsModel
{
    private readonly CupPlay play;
    private readonly PlayerTable table = new(Columns.Place, Columns.Number, Columns.Name, Columns.Role, Columns.Quality, Columns.Recovery)
    {
        Height = 440, RowClicked = PlayerViewPopup.Open, WhenEmpty = new EmptyNote(Localize("you_are_all_set"), picture: "good"),
    };
    private readonly TextButton treatButton;

    internal CupInjuredPlayerPopup(CupPlay play)
    {
        this.play = play;
        Frame = new PopupFrame(Localize("injured_players"), width: 1200)
        {
            Padding = new(0),
            Body =
            [
                new Column(padding: new(36, 24)) { Children = [new Label { Text = Localize("cup_injured_player_info"), Style = Lettering.Body, Wraps = true }] },
                table,
            ],
            Foot =
            [
                new Gap(), new TextButton(Localize("swap_injured_player_out"), OpenSquad) { Weight = ButtonWeight.Outlined },
                treatButton = new TextButton(Localize("treat_injured_players"), FullyHealPlayersInLineup) { Cost = new Amount(UIManager.IconType.Health) },
            ],
        };
        table.SortBy(SortButtonType.Injury);
    }

    private static Dictionary<Guid, int> HealthPacks => CupPlay.InjuredPlayers.ToDictionary(static player => player.ID,
        static player => DataManager.Instance.InAppItemSettings.GetRequiredHealthPackForInjury(player.RecoveryRemain));

    public void ShowModel()
    {
        table.Items = CupPlay.InjuredPlayers;
        treatButton.Cost!.Number = HealthPacks.Values.Sum();
    }

    private void OpenSquad()
    {
        Dismiss();
        WayBack.OpenPage(Page.Squad, subPage: null, Localize("back_to_cup"), static () => IPageMenu.Current!.OpenPage(Page.Cup));
    }

    private void FullyHealPlayersInLineup()
    {
        if (HealthPacks.Count == 0) GoOn();
        else TrainingManager.Instance.UseHealthPacks(HealthPacks, GoOn);
    }

    private void GoOn()
    {
        if (!IsOpen) return;
        Dismiss();
        play.CheckInjured();
    }
}
