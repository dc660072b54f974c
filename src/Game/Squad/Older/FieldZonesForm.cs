using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Squad.Older;

internal sealed class FieldZonesForm : IOlderForm
{
    public string Name => "Squad: field zones";

    public void Open() => UIManager.inst!.Show(new FieldZonesPopup());
}
