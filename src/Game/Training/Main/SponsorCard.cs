using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Training.Sponsors;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Main;

/// <summary>How many trainings are left until the sponsors reward the day, and their reward once it is earned.</summary>
internal sealed class SponsorCard : Card, IShowsModel
{
    private readonly Row steps = new(14);
    private readonly Label text = new() { Style = Lettering.Note, Wraps = true, MaxLines = 3, Grow = 1 };
    private readonly Rays rays = new() { Place = Place.Center(170, 170) };
    private readonly TextButton rewardButton;

    public SponsorCard()
    {
        Title = Localize("training_reward");
        Padding = new Insets(28, 16);
        Body =
        [
            new Row(20)
            {
                Grow = 1,
                Children =
                [
                    new Element { Width = 96, Height = 96, Children = [rays, new Image { Place = Place.Fill, SpriteName = "gift" }] },
                    text,
                ],
            },
        ];
        Foot = [steps, new Gap(), rewardButton = new TextButton(Localize("training_reward_choose"), ShowTrainingReward) { Weight = ButtonWeight.Gold }];
    }

    public void ShowModel()
    {
        var squad = UserManager.Instance.SquadData;
        var needed = DataManager.Instance.TrainingSettings.MinimumTrainPerDay;
        var isReady = squad.TrainingRewardReadyToClaimed;
        text.Text = isReady ? Localize("training_reward_ready")
            : squad.TrainingCount == needed - 1 ? Localize("training_reward_wait_once")
            : squad.TrainingCount < needed ? Localize("training_reward_wait", needed - squad.TrainingCount)
            : Localize("training_reward_done");
        rays.IsOn = rewardButton.Active = isReady;
        steps.DestroyChildren();
        for (var i = 0; i < needed; i++) steps.Add(new Step(i < squad.TrainingCount));
    }

    private static void ShowTrainingReward() => UIManager.inst!.Show(new TrainingRewardPopup());

    /// <summary>One of the day's trainings, done or not.</summary>
    private sealed class Step : Panel
    {
        public Step(bool isDone)
        {
            Size = new(40);
            Radius = 20;
            Fill = isDone ? Surface.Green : Surface.Track;
            if (isDone) Add(new Image { Place = Place.Center(26, 26), SpriteName = "check" });
        }
    }
}
