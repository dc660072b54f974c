using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Reports;

/// <summary>Says whose figures stand on which side.</summary>
public sealed class StatisticHead : Row
{
    public StatisticHead(ClubData home, ClubData away) : base(12)
    {
        Height = 72;
        Children =
        [
            new ClubEmblem(52, home.GetClubInfoData()),
            new Label { Text = home.Name, Style = Lettering.Strong, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 },
            new Label { Text = away.Name, Style = Lettering.Strong, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1, TextAlign = Align.End },
            new ClubEmblem(52, away.GetClubInfoData()),
        ];
    }
}
