using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Report;

/// <summary>What a training has brought: whether it was a good one, and player by player what he has learnt.</summary>
public sealed class TrainingReportContentNew : TrainingSubPage, IEachFrame
{
    /// <summary>In a narrower window drills have only their signs. Whoever rests on one reads its name.</summary>
    private const float RoomForNames = 1700;

    private readonly TrainingReport training;
    private readonly List<Label> drillNames = [];

    public TrainingReportContentNew(TrainingReport training) : base(Localize("training_report_header"), Transition.FADE)
    {
        this.training = training;
        var players = training.PlayerGains.OrderByDescending(TrainingReport.GetResultScore).Select(result => new TrainingReportNodeNew(result));
        Add(new Column(24)
        {
            Place = Place.Inside(BaseContentCanvas.Room),
            Children =
            [
                MakeSummary(),
                new Card { Grow = 1, Body = [new ScrollView { Grow = 1, Content = new Column { Children = [.. players] } }] },
            ],
        });
    }

    public void EachFrame(float seconds)
    {
        foreach (var name in drillNames) name.Active = ActualSize.X >= RoomForNames;
    }

    protected override void GoBack()
    {
        base.GoBack();
        TrainingManager.ShowPlayersStarUp(training);
    }

    private Card MakeSummary()
    {
        var ability = UserManager.Instance.SquadData.AverageCAForAllPlayers;
        var percent = DataManager.Instance.Quality.GetCAPercentValue(ability);
        return new Card
        {
            Height = 190, Padding = new Insets(28, 0),
            Body =
            [
                new Row(24)
                {
                    Grow = 1,
                    Children =
                    [
                        new Image { Width = 96, Height = 96, SpriteName = training.IsGoodTraining ? "good" : "bad" },
                        new Column(14)
                        {
                            Width = 0, Grow = 1,
                            Children =
                            [
                                new Label
                                {
                                    Text = training.PickSummary(), Style = Lettering.Heading, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
                                },
                                new Row(28) { Children = [.. training.Drills.Distinct().Select(MakeDrill)] },
                            ],
                        },
                        MakeBonuses(),
                        new DoubledMark(56) { Active = training.IsDoubled },
                        new Explained(Localize("hint_average_quality"), new Column(2, horizontal: Align.Center)
                        {
                            Children =
                            [
                                new Label { Text = Localize("average_quality"), Style = Lettering.Note },
                                new Label { Text = FormattableString.Invariant($"{percent:##.0}% ({ability:##.0})"), Style = Lettering.Title },
                            ],
                        }),
                        new TextButton(Localize("done"), GoBack),
                    ],
                },
            ],
        };
    }

    private Row MakeDrill(Drill drill)
    {
        var name = new Label { Text = Localize(drill.Name), Style = Lettering.Note, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2 };
        drillNames.Add(name);
        return new Row(10) { Children = [new Explained(name.Text, new DrillPicture(52, drill)), name] };
    }

    /// <summary>What matches will be like from now on.</summary>
    private Column MakeBonuses() => new(4, horizontal: Align.Center)
    {
        Active = training.BonusGains.Count > 0,
        Children =
        [
            new Label { Text = Localize("bonus_gains"), Style = Lettering.Note },
            new Row(18) { Children = [.. training.BonusGains.Select(static bonus => MakeBonus(bonus.Key, bonus.Value))] },
        ],
    };

    private static Row MakeBonus(string name, int gain) => new(8)
    {
        Children =
        [
            new Image { Width = 40, Height = 40, SpriteName = $"bonus_{name}".ToLowerInvariant() },
            new Label { Text = $"+{gain}%", Style = Lettering.Strong },
        ],
    };
}
