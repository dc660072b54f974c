using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Startup.Older;

internal sealed class StartupTimesForm : IOlderForm
{
    public string Name => "Start: times";

    public void Open() => UIManager.inst!.Show(new StartupTimesPopup());
}
