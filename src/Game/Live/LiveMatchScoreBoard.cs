using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using SkiaSharp;

namespace Quendrix.Game.Live;

/// <summary>The score over the field: the side that bats on the left, and what it has to reach in the middle.</summary>
internal sealed class LiveMatchScoreBoard : Panel
{
    public const float BoardHeight = 112;

    private static readonly SKColor Ground = 0xF004120E;

    private readonly BoardSide batting = new(Localize("side_batting"));
    private readonly BoardSide bowling = new(Localize("side_bowling"));
    private readonly BoardScore battingScore = new(Lettering.Score with { Size = 54, Color = Ink.White });
    private readonly BoardScore bowlingScore = new(Lettering.Score with { Size = 42, Color = Ink.Mint });
    private readonly Label target = new() { Style = Lettering.Page with { Size = 40, Color = Ink.Gold, LineHeight = 0.85f }, TextAlign = Align.Center };
    private readonly Column targetGroup;

    public LiveMatchScoreBoard()
    {
        Fill = Ground;
        Radius = 22;
        Flow = new RowFlow { Spacing = 5, Padding = new Insets(22, 0) };
        targetGroup = new Column
        {
            Children = [new Label { Text = Localize("target"), Style = Lettering.Small with { Color = Ink.Mint, Weight = FontWeight.Regular }, TextAlign = Align.Center, SmallestSize = Lettering.Smallest }, target],
        };
        Children = [batting, new Gap(), battingScore, new Gap(), targetGroup, new Gap(), bowlingScore, new Gap(), bowling];
    }

    /// <param name="extras">Wides and no-balls that have been seen and aren't counted yet.</param>
    public void Show(LiveMatchScore score, int extras = 0)
    {
        batting.Show(score.Batting);
        battingScore.Show(score.Batting, extras);
        bowling.Show(score.Bowling);
        // Before its innings a side has nothing to show.
        targetGroup.Active = bowlingScore.Active = score.Target is not null;
        if (score.Target is not { } runs) return;
        target.Text = $"{runs}";
        bowlingScore.Show(score.Bowling);
    }
}
