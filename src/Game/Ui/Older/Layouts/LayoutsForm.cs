using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Ui.Older.Layouts;

internal sealed class LayoutsForm : IOlderForm
{
    public string Name => "Layouts on other screens";

    public void Open() => UIManager.inst!.Show(new LayoutsPopup());
}
