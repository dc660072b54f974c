using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Training;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Cup.Play;

/// <summary>Some of the eleven are tired. They get some rest, or play as they are.</summary>
public sealed class CupTiredPlayerPopup : BasePopup, IShowsModel
{
    private const float conditionMustNotBeBelowToProceed = 15;

    private readonly CupPlay play;
    private readonly Label descriptionText = new() { Text = Localize("cup_tired_player_info"), Style = Lettering.Body, Wraps = true };
    private readonly PlayerTable table = new(Columns.Place, Columns.Number, Columns.Name, Columns.Role, Columns.Quality, Columns.Condition)
    {
        Height = 520, RowClicked = PlayerViewPopup.Open, WhenEmpty = new EmptyNote(Localize("you_are_all_set"), picture: "good"),
    };
    private readonly TextButton proceedButton;
    private readonly TextButton hireButton;

    internal CupTiredPlayerPopup(CupPlay play)
    {
        this.play = play;
        Frame = new PopupFrame(Localize("tired_players"), width: 1200)
        {
            Padding = new(0),
            Body = [new Column(padding: new(36, 24)) { Children = [descriptionText] }, table],
            Foot =
            [
                new Gap(), proceedButton = new TextButton(Localize("play_anyway"), PlayAnyway) { Weight = ButtonWeight.Outlined },
                hireButton = new TextButton(Localize("recover_tired_players"), RecoverPlayers) { Cost = new Amount(UIManager.IconType.Rest) },
            ],
        };
        table.SortBy(SortButtonType.Condition);
    }

    private static Dictionary<Guid, int> RestPacks => CupPlay.TiredPlayers.ToDictionary(static player => player.ID,
        static player => DataManager.Instance.InAppItemSettings.GetRequiredRestPackToRecover(TrainingRules.ConditionNeededToTrain - player.ConditionInt));

    public void ShowModel()
    {
        table.Items = CupPlay.TiredPlayers;
        hireButton.Cost!.Number = RestPacks.Values.Sum();
        proceedButton.Interactable = CupPlay.Team.Average(static player => player.Condition) >= conditionMustNotBeBelowToProceed;
        if (!proceedButton.Interactable) descriptionText.Text = Localize("cannot_force_play");
    }

    private void PlayAnyway()
    {
        play.SkipsTiredPlayers = true;
        GoOn();
    }

    private void RecoverPlayers()
    {
        play.SkipsTiredPlayers = false;
        if (RestPacks.Count == 0) GoOn();
        else TrainingManager.Instance.UseRestPacks(RestPacks, GoOn);
    }

    private void GoOn()
    {
        if (!IsOpen) return;
        Dismiss();
        play.CheckInjured();
    }
}
