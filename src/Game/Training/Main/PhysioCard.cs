using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Training.Physio;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Main;

/// <summary>How the squad feels, and the way to the physio centre.</summary>
internal sealed class PhysioCard : Card, IShowsModel
{
    private readonly ConditionMeter condition = new(Lettering.Heading) { Grow = 1 };
    private readonly Label notes = new() { Style = Lettering.Note, SmallestSize = Lettering.Smallest };

    public PhysioCard()
    {
        Title = Localize("physio_center");
        Padding = new Insets(28, 20);
        Spacing = 14;
        Body =
        [
            new Row(18) { Grow = 1, Children = [new Image { Width = 64, Height = 64, SpriteName = "physio" }, condition] },
            notes,
        ];
        Foot = [new Gap(), new TextButton(Localize("open"), Open) { Name = "physio_center", Weight = ButtonWeight.Outlined }];
    }

    public void ShowModel()
    {
        var (squad, now) = (UserManager.Instance.SquadData, DataManager.Instance.ServerTime);
        condition.Percent = squad.AverageCondition;
        notes.Text = Localize("tired_and_injured", squad.Players.Count(TrainingRules.IsTired), squad.Players.Count(player => player.IsPlayerInjured(now)));
    }

    private void Open() => Nearest<TrainingPage>()!.Show(new TrainingPhysioCenterContent(), Transition.FADE);
}
