using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ground;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Debug;

/// <summary>The ground alone, to be turned and walked through, with buildings as far as one wants them.</summary>
internal sealed class TestGroundGesture : BasePopup
{
    private readonly ControlLandscape landscape = new();
    private readonly Segments levels;

    /// <param name="isInside">One begins in the middle of the stadium.</param>
    public TestGroundGesture(bool isInside)
    {
        var highest = GroundState.Facilities.Max(DataManager.Instance.GroundConfig.GetMaxLevel);
        levels = new Segments(["Mine", .. Enumerable.Range(0, highest + 1).Select(static level => $"{level}")]);
        levels.Changed.Add(_ => Populate());
        Frame = new PopupFrame("The ground")
        {
            Place = Place.Inside(new Insets(30, 20)), Padding = default, Head = [levels], Body =
            [
                new Panel { Grow = 1, ClipsChildren = true, Fill = Surface.DarkFoot, Children = [landscape] },
            ],
        };
        Populate();
        if (isInside) landscape.ClickOnBuilding(FacilityType.Stadium);
    }

    private void Populate()
    {
        var (own, level) = (GroundState.Own, levels.Chosen - 1);
        landscape.Show(level < 0 ? own : own with { Levels = GroundState.AllAt(level), Construction = FacilityType.None });
    }
}
