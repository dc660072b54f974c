using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training;

/// <summary>Starts a training with what is selected. It is marked while a video is to make that twice as good.</summary>
internal sealed class StartTrainingButton : TextButton, IShowsModel
{
    private readonly DoubledMark mark = new(36);

    public StartTrainingButton() : base(Localize("start_training"))
    {
        Add(mark);
        Clicked.Add(() => Page.StartTrain());
    }

    private TrainingPage Page => Nearest<TrainingPage>()!;

    public void ShowModel()
    {
        mark.Active = Page.IsDoubled;
        Interactable = TrainingManager.Instance.CanTrain;
    }
}
