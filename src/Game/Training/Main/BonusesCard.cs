using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Training.Bonuses;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Main;

/// <summary>What training has earned the club for its matches.</summary>
internal sealed class BonusesCard : Card, IShowsModel
{
    private readonly Row bonuses = new(align: Align.Center) { Grow = 1 };

    public BonusesCard()
    {
        Title = Localize("training_bonuses");
        Padding = new Insets(20, 16);
        Body = [bonuses];
        Foot = [new Gap(), new TextButton(Localize("open"), Open) { Name = "training_bonuses", Weight = ButtonWeight.Outlined }];
    }

    public void ShowModel()
    {
        bonuses.DestroyChildren();
        foreach (var (name, bonus) in TrainingManager.Instance.TrainingBonuses) bonuses.Add(new Column(6, horizontal: Align.Center)
        {
            Width = 0, Grow = 1,
            Children =
            [
                new Image { Width = 60, Height = 60, SpriteName = $"bonus_{name}".ToLowerInvariant() },
                new Label { Text = $"+{bonus.Bonus}%", Style = Lettering.Strong },
            ],
        });
    }

    private void Open() => Nearest<TrainingPage>()!.Show(new TrainingBonusesContent(), Transition.MOVE_FROM_RIGHT);
}
