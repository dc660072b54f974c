using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Training.Choosing;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Main;

/// <summary>Where each training begins, and what training has earned.</summary>
public sealed class TrainingMainContent : Element, IShowsModel
{
    private readonly SelectedPlayersRow players = new();
    private readonly SelectedDrillsRow drills = new();
    private readonly Label startTrainingText = new()
    {
        Style = Lettering.Body, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2, Width = 0, Grow = 1,
    };

    private readonly TextButton overviewButton;
    private readonly StartTrainingButton startTrainingButton = new();

    public TrainingMainContent()
    {
        Place = Place.Fill;
        overviewButton = new TextButton(Localize("overview_cap"), () => Page.Show(new TrainingOverviewContent(), Transition.MOVE_FROM_RIGHT))
        {
            Weight = ButtonWeight.Outlined,
        };
        Children =
        [
            new BarLine(Localize("overview_cap")),
            new PageCards([(554, 2), (330, 3)], highRows: [(420, 1), (554, 1), (400, 3)])
            {
                Children =
                [
                    new QuickTrainingCard { Width = 0, Grow = 700 }, MakeOwnTraining(),
                    new PhysioCard { Width = 0, Grow = 1 }, new BonusesCard { Width = 0, Grow = 1 }, new SponsorCard { Width = 0, Grow = 1 },
                ],
            },
        ];
    }

    private TrainingPage Page => Nearest<TrainingPage>()!;

    private static TrainingManager Manager => TrainingManager.Instance;

    public void ShowModel()
    {
        players.Show(Manager.SelectedPlayers);
        drills.Show(Manager.DrillSlots);
        startTrainingText.Text = (Manager.SelectedPlayers.Count > 0, Manager.SelectedDrills.Count > 0) switch
        {
            (true, true) => TrainingReport.TextOf(Manager.Flaw, good: "ready_to_train"),
            (true, false) => Localize("select_drills_to_train"),
            (false, true) => Localize("select_player_to_train"),
            _ => Localize("select_player_drill_to_train"),
        };
        overviewButton.Interactable = Manager.CanTrain;
    }

    private Card MakeOwnTraining() => new()
    {
        Width = 0, Grow = 1100, Title = Localize("training_select_session"), Padding = new Insets(28, 20), Spacing = 12,
        Body =
        [
            new ChoiceRow(players, new TextButton(Localize("select_players"), () => Page.Show(new TrainingSelectPlayerContent(), Transition.MOVE_FROM_BOTTOM))),
            new ChoiceRow(drills, new TextButton(Localize("select_drills"), () => Page.Show(new TrainingSelectDrillsContent(), Transition.MOVE_FROM_BOTTOM))),
        ],
        Foot = [startTrainingText, overviewButton, startTrainingButton],
    };

    /// <summary>What is chosen so far, and the button to choose others.</summary>
    private sealed class ChoiceRow : Row
    {
        public ChoiceRow(Element chosen, TextButton button) : base(24)
        {
            Grow = 1;
            (chosen.Width, chosen.Grow) = (0, 1);
            (button.Weight, button.Width) = (ButtonWeight.Outlined, 250);
            Children = [chosen, button];
        }
    }
}
