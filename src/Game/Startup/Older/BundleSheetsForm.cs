using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Startup.Older;

internal sealed class BundleSheetsForm : IOlderForm
{
    public string Name => "Start: sheets of bundles";

    public void Open() => UIManager.inst!.Show(new BundleSheetsPopup());
}
