using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live;

/// <summary>
/// The score in the corners that a round field leaves free. The hosts keep the left side and the guests the right one, whoever bats.
/// </summary>
internal sealed class LiveMatchScoreBoard : Element
{
    /// <summary>Of the board's width. Any wider, and fielders would stand behind it.</summary>
    private const float SideWidth = 0.19f;
    private const float Margin = 12;

    private readonly (BoardSide Score, CreasePanel Bowler, CreasePanel Batsmen) home, away;

    public LiveMatchScoreBoard()
    {
        IgnoresPointer = true;
        (home, away) = (AddSide(0), AddSide(1));
    }

    /// <param name="extras">Wides and no-balls that have been seen and aren't counted yet.</param>
    public void Show(LiveMatchScore score, int extras = 0)
    {
        var (batting, bowling) = score.HostsBat ? (home, away) : (away, home);
        batting.Score.Show(score.Batting, score.Bowling.Club, isBatting: true, extras: extras, toReach: score.Target);
        bowling.Score.Show(score.Bowling, score.Batting.Club, isBatting: false, hasBatted: score.Target is not null);
        batting.Batsmen.ShowBatsmen(score.BatsmanA, score.BatsmanB);
        bowling.Bowler.ShowBowler(score.Bowler);
        bowling.Batsmen.Active = batting.Bowler.Active = false;
    }

    /// <param name="x">0 for the left side, 1 for the right one.</param>
    private (BoardSide, CreasePanel, CreasePanel) AddSide(int x)
    {
        var (score, bowler) = (new BoardSide(), new CreasePanel(lines: 1));
        Add(new Column(8) { Place = At(new(x, 1), Margin), Children = [score, bowler] });
        return (score, bowler, Add(new CreasePanel(lines: 2) { Place = At(new(x, 0), LiveMatchScoreBar.BarHeight + 2 * Margin) }));
    }

    private static Place At(Vector2 corner, float y)
    {
        var left = corner.X * (1 - SideWidth);
        return new Place(new(left, corner.Y), new(left + SideWidth, corner.Y), corner, new((1 - 2 * corner.X) * Margin, (1 - 2 * corner.Y) * y),
            new(0, float.NaN));
    }
}
