using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training.Choosing;

/// <summary>The last look before a training: who trains, with which drills, and what it costs.</summary>
public sealed class TrainingOverviewContent : TrainingSubPage, IShowsModel
{
    private readonly PlayerTable table = new(
        Columns.Place, Columns.Number, Columns.ShortName, Columns.Role, Columns.Speciality, Columns.Quality, Columns.Age, Columns.Condition)
    {
        RowClicked = PlayerViewPopup.Open,
    };

    private readonly Column drills = new(16);
    private readonly Label conditionDropText = new() { Style = Lettering.Title };
    private readonly Label verdict = new() { Style = Lettering.Body, Wraps = true };

    public TrainingOverviewContent() : base(Localize("overview_cap"), Transition.MOVE_FROM_LEFT)
    {
        table.SortBy(SortButtonType.Batting);
        Add(new Row(28, vertical: Align.Stretch)
        {
            Place = Place.Inside(BaseContentCanvas.Room),
            Children =
            [
                new Card { Width = 0, Grow = 1180, Title = Localize("players_chosen"), Body = [table] },
                new Card
                {
                    Width = 0, Grow = 648, Title = Localize("drills_chosen"), Padding = new Insets(24), Spacing = 16,
                    Body =
                    [
                        drills,
                        new TextButton(Localize("select_drills"), () => Page.Show(new TrainingSelectDrillsContent(), Transition.MOVE_FROM_BOTTOM))
                        {
                            Weight = ButtonWeight.Outlined,
                        },
                        new Row(14)
                        {
                            Children =
                            [
                                new Label { Text = Localize("condition_required"), Style = Lettering.Body with { Color = Ink.Soft } },
                                conditionDropText,
                            ],
                        },
                        verdict,
                    ],
                    Foot = [new Gap(), new StartTrainingButton()],
                },
            ],
        });
    }

    private static TrainingManager Manager => TrainingManager.Instance;

    public void ShowModel()
    {
        table.Items = Manager.SelectedPlayers;
        drills.DestroyChildren();
        foreach (var drill in Manager.SelectedDrills) drills.Add(new TrainingSelectDrillsNode { Drill = drill });
        conditionDropText.Text = FormattableString.Invariant($"{Manager.SelectedDrills.Sum(static drill => drill.Cost):G}%");
        verdict.Text = TrainingReport.TextOf(Manager.Flaw, good: "good_mix");
    }
}
