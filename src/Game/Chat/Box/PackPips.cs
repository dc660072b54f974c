using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Chat.Box;

/// <summary>How many of the packs that a member has asked for have come, one mark for each.</summary>
public sealed class PackPips : Row
{
    public PackPips(int has, int of) : base(6)
    {
        Name = $"{has}/{of}";
        (Width, Grow) = (0, 1);
        for (var i = 0; i < of; i++)
            Add(new Panel { Width = 0, Grow = 1, Height = 14, Radius = 7, Fill = i < has ? Surface.Progress : Surface.Track });
        Add(new Gap { Width = 4, Grow = 0 });
        Add(new Label { Text = Localize("al_so_many_of", has, of), Style = Lettering.Note with { Size = 20 }, SmallestSize = Lettering.Smallest });
    }
}
