using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Training.Older;

/// <summary>Opens a report of the last training, if there was one.</summary>
internal abstract class OlderReportForm : IOlderForm
{
    public abstract string Name { get; }

    public void Open()
    {
        if (TrainingManager.Instance.LastTraining is { } training) Open(training);
        else UIManager.inst!.ShowNotification(Localize("no_training_yet"));
    }

    protected abstract void Open(TrainingReport training);
}
