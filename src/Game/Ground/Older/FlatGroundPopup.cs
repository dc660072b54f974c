using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ground.Older;

/// <summary>
/// Shows one of the older grounds to a developer: <c>UIManager.inst!.Show(new FlatGroundPopup(new GroundBuilding()))</c>.
/// </summary>
public sealed class FlatGroundPopup : BasePopup
{
    public FlatGroundPopup(Element ground) =>
        Frame = new PopupFrame(Localize("ground"))
        {
            Place = Place.Inside(new Insets(30, 20)), Padding = new Insets(0), Body =
            [
                new Panel { Grow = 1, ClipsChildren = true, Fill = Surface.DarkFoot, Children = [ground] },
            ],
        };
}
