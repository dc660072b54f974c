using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Startup.Older;

internal sealed class AssetsForm : IOlderForm
{
    public string Name => "Start: check the files";

    public void Open() => UIManager.inst!.Show(new LoadingAssetBundlePopup());
}
