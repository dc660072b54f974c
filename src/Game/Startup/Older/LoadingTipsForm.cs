using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Startup.Older;

internal sealed class LoadingTipsForm : IOlderForm
{
    public string Name => "Start: tips";

    public void Open() => UIManager.inst!.Show(new LoadingPopup());
}
