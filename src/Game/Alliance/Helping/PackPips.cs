using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>How many of the packs have come, one mark for each.</summary>
internal sealed class PackPips : Row
{
    public PackPips(int has, int of) : base(6)
    {
        Name = $"{has}/{of}";
        (Width, Grow) = (0, 1);
        for (var i = 0; i < of; i++) Add(new Panel { Width = 0, Grow = 1, Height = 14, Radius = 7, Fill = i < has ? Surface.Progress : Surface.Track });
        Add(new Gap { Width = 4, Grow = 0 });
        Add(HelpCard.Text(Localize("al_so_many_of", has, of)));
    }
}
