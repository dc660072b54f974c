using Quendrix.Game.Ui;

namespace Quendrix.Game.Training.Older;

internal sealed class ReportPopupForm : OlderReportForm
{
    public override string Name => "Training report: popup";

    protected override void Open(TrainingReport training) => UIManager.inst!.Show(new TrainingReportPopup(training));
}
