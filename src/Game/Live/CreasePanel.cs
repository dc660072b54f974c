using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live;

/// <summary>Players on the field whom one watches: the two batsmen, or the bowler. Whoever stays keeps his line.</summary>
internal sealed class CreasePanel : Panel
{
    private readonly CreaseLine[] lines;

    public CreasePanel(int lines)
    {
        Fill = BoardSide.Ground;
        Radius = BoardSide.Corner;
        Flow = new ColumnFlow { Padding = new Insets(12, 8), Spacing = 6 };
        this.lines = [.. Enumerable.Range(0, lines).Select(_ => Add(new CreaseLine()))];
    }

    public void ShowBatsmen(LivePlayerScore? striker, LivePlayerScore? other)
    {
        var isTurned = lines[0].Player is { } first && first == other?.Player.ID || lines[1].Player is { } second && second == striker?.Player.ID;
        ShowBatsman(lines[isTurned ? 1 : 0], striker, icon: "roles_bt");
        ShowBatsman(lines[isTurned ? 0 : 1], other);
        Active = striker is not null || other is not null;
    }

    public void ShowBowler(LivePlayerScore? bowler)
    {
        lines[0].Show(bowler, static bowler => ($"{bowler.Wickets}–{bowler.RunsLost}", ""), icon: "roles_bw");
        Active = bowler is not null;
    }

    private static void ShowBatsman(CreaseLine line, LivePlayerScore? batsman, string? icon = null) =>
        line.Show(batsman, static batsman => ($"{batsman.Runs}", $"({batsman.Balls})"), icon, isOut: batsman?.IsOut == true);
}
