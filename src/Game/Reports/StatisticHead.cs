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
        Children = [new ClubEmblem(52, home.GetClubInfoData()), NameOf(home, Align.Start), NameOf(away, Align.End), new ClubEmblem(52, away.GetClubInfoData())];
    }

    private static Label NameOf(ClubData club, Align side) => new()
    {
        Text = club.Name, Style = Lettering.Strong with { LineHeight = 0.9f }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
        Width = 0, Grow = 1, TextAlign = side,
    };
}
