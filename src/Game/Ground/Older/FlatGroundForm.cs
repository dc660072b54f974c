using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Ground.Older;

/// <summary>The ground as a flat picture.</summary>
internal sealed class FlatGroundForm : IOlderForm
{
    public string Name => "Ground: flat picture";

    public void Open() => UIManager.inst!.Show(new FlatGroundPopup(new GroundBuilding()));
}
