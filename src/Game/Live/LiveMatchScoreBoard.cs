using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live;

/// <summary>The score in the corners that a round field leaves free: who bats on the left, who bowls on the right.</summary>
internal sealed class LiveMatchScoreBoard : Element
{
    /// <summary>Of the board's width. Any wider, and fielders would stand behind it.</summary>
    private const float SideWidth = 0.19f;
    private const float Margin = 12;

    private readonly BoardSide batting = new(Localize("side_batting"), Lettering.Score with { Size = 54, Color = Ink.White }) { Place = At(new(0, 1), Margin) };
    private readonly BoardSide bowling = new(Localize("side_bowling"), Lettering.Score with { Size = 42, Color = Ink.Mint });
    private readonly CreasePanel batsmen = new(lines: 2) { Place = At(new(0, 0), LiveMatchScoreBar.BarHeight + 2 * Margin) };
    private readonly CreasePanel bowler = new(lines: 1);

    public LiveMatchScoreBoard()
    {
        IgnoresPointer = true;
        Children = [batting, batsmen, new Column(8) { Place = At(new(1, 1), Margin), Children = [bowling, bowler] }];
    }

    /// <param name="extras">Wides and no-balls that have been seen and aren't counted yet.</param>
    public void Show(LiveMatchScore score, int extras = 0)
    {
        batting.Show(score.Batting, score.Bowling.Club, extras: extras, toReach: score.Target);
        bowling.Show(score.Bowling, score.Batting.Club, hasBatted: score.Target is not null);
        batsmen.ShowBatsmen(score.BatsmanA, score.BatsmanB);
        bowler.ShowBowler(score.Bowler);
    }

    private static Place At(Vector2 corner, float y)
    {
        var left = corner.X * (1 - SideWidth);
        return new Place(new(left, corner.Y), new(left + SideWidth, corner.Y), corner, new((1 - 2 * corner.X) * Margin, (1 - 2 * corner.Y) * y),
            new(0, float.NaN));
    }
}
