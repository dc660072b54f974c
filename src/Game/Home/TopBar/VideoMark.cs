using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.TopBar;

/// <summary>Sits at the upper right of a button behind which a sponsor has something.</summary>
internal sealed class VideoMark : Panel
{
    private const float Side = 28;

    public VideoMark()
    {
        (CatchesPointer, InFlow, Place) = (false, false, Place.TopRight(-6, -6, Side, Side));
        Look = new PanelLook { Fill = new Fill(0xFF8A5CD6, 0xFF8A5CD6), Radius = Side / 2, BorderColor = Ink.White, BorderWidth = 2 };
        Add(new Image { Place = Place.Center(14, 14), SpriteName = "play", Tint = Ink.White });
    }
}
