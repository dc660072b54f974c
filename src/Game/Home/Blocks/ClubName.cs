using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Blocks;

/// <summary>A club's name, which leads where its emblem does: to a comparison with it.</summary>
internal sealed class ClubName : Button
{
    public ClubName(Guid club, string name)
    {
        Flow = new ColumnFlow { Vertical = Align.Center };
        CatchesPointer = IClubComparison.CanCompare(club);
        Clicked.Add(() => IClubComparison.Compare(club));
        Add(new Label
        {
            Text = name, Style = Lettering.Title with { LineHeight = 0.8f }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
            TextAlign = Align.Center, Grow = 1,
        });
    }
}
