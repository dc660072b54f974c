using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Training.Bonuses;

/// <summary>The bonuses that the club has earned by training, and the way to the next ones.</summary>
public sealed class TrainingBonusesContent : TrainingSubPage, IShowsModel
{
    private const float LargestHeight = 1000;

    private readonly Row cards = new(28, vertical: Align.Stretch) { Place = BaseContentCanvas.TopOfRoom, HighestHeight = LargestHeight };

    public TrainingBonusesContent() : base(Localize("training_bonuses"), Transition.MOVE_FROM_LEFT) => Add(cards);

    public void ShowModel()
    {
        if (cards.Children.Count > 0) return;
        foreach (var (name, bonus) in TrainingManager.Instance.TrainingBonuses)
            cards.Add(new BonusContentSwitch(name, bonus) { Width = 0, Grow = 1 });
    }

    protected override void OnShown()
    {
        base.OnShown();
        TrainingManager.Instance.GetTrainingBonus();
    }
}
