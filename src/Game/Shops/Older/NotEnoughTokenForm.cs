using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Shops.Older;

internal sealed class NotEnoughTokenForm : IOlderForm
{
    public string Name => "Shop: too few tokens";

    public void Open() => UIManager.inst!.Show(new NotEnoughTokenPopup());
}
