using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Training.Older;

internal sealed class ReportPageForm : OlderReportForm
{
    public override string Name => "Training report: page";

    protected override void Open(TrainingReport training) =>
        IPageMenu.Current!.OpenPage(Page.Training, subject: new TrainingReportContent(training));
}
