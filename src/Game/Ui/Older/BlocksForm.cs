using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Ui.Older;

internal sealed class BlocksForm : IOlderForm
{
    public string Name => "Blocks";

    public void Open() => UIManager.inst!.Show(new BlocksPopup());
}
