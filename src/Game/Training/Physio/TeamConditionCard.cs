using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Training.Physio;

/// <summary>How fit the whole squad is, and when it gets fitter by itself. Packs bring that moment forward.</summary>
internal sealed class TeamConditionCard : Card, IShowsModel, IEachFrame
{
    private readonly ConditionMeter currentConditionBar = new(Lettering.Title);
    private readonly Label currentTeamConditionTimeText = new() { Style = Lettering.Strong, Width = 130 };
    private readonly Column nextRest;
    private readonly TextButton speedUpButton;

    public TeamConditionCard()
    {
        Height = 150;
        Padding = new Insets(28, 0);
        Body =
        [
            new Row(24)
            {
                Grow = 1,
                Children =
                [
                    new Image { Width = 84, Height = 84, SpriteName = "physio" },
                    new Column(8)
                    {
                        Width = 0, Grow = 1,
                        Children =
                        [
                            new Label { Text = Localize("overall_team_cond"), Style = Lettering.Note },
                            currentConditionBar,
                        ],
                    },
                    nextRest = new Column(4, horizontal: Align.Start)
                    {
                        Children =
                        [
                            new Label { Text = Localize("6%_cond", Settings.ConditionRegain), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
                            currentTeamConditionTimeText,
                        ],
                    },
                    speedUpButton = new TextButton(Localize("speed_up_rest"), Ask)
                    {
                        Cost = new Amount(UIManager.IconType.Rest, DataManager.Instance.InAppItemSettings.RestPackUsedPerCycle),
                    },
                ],
            },
        ];
    }

    private static SquadConfig Settings => DataManager.Instance.SquadSettings;

    public void ShowModel()
    {
        var squad = UserManager.Instance.SquadData;
        currentConditionBar.Percent = squad.AverageCondition;
        nextRest.Active = squad.Players.Exists(static player => player.Condition < 100);
        speedUpButton.Active = TrainingManager.IsRestOfAllWorthwhile;
    }

    public void EachFrame(float seconds)
    {
        var left = UserManager.Instance.TimeUntilNextConditionUpdate;
        currentTeamConditionTimeText.Text = left > TimeSpan.Zero ? left.ToString(@"hh\:mm\:ss") : "00:00:00";
    }

    private static void Ask() => ConfirmPopup.Ask(
        Localize("speed_up_rest"), Localize("speed_up_rest_text", Settings.ConditionRegain, Settings.ConditionAddForPeriod),
        static () => TrainingManager.Instance.SpeedUpRest(static () => { }));
}
