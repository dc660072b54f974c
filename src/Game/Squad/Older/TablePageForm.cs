using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Squad.Older;

internal sealed class TablePageForm : IOlderForm
{
    public string Name => "Squad: table";

    public void Open() => UIManager.inst!.Show(new TablePage());
}
