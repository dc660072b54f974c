using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Ground.Older;

/// <summary>The ground as a set of buttons.</summary>
internal sealed class OverviewGroundForm : IOlderForm
{
    public string Name => "Ground: buttons";

    public void Open() => UIManager.inst!.Show(new FlatGroundPopup(new OverviewGroundContent()));
}
