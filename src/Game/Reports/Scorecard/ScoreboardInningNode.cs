using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>Says which innings one looks at.</summary>
internal sealed class ScoreboardInningNode : Panel
{
    private readonly ClubEmblem emblem = new(44);
    private readonly Label clubName = new() { Style = Lettering.Strong, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 };
    private readonly Label inning = new() { Style = Lettering.Note };

    public ScoreboardInningNode()
    {
        Height = 60;
        Fill = Surface.Head;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(24, 0) };
        Children = [emblem, clubName, inning];
    }

    /// <param name="inning">1 or 2.</param>
    public void SetData(IMatchReportDataProvider match, int inning)
    {
        var club = match.GetBattingTeam(inning).Club;
        emblem.Club = club.GetClubInfoData();
        clubName.Text = club.Name;
        this.inning.Text = Localize($"inning_{inning}");
    }
}
