/*
 * Shows the score with a short list of sentences over it. Show is called once for each ball: it
 * refreshes the board, asks Commentary for a sentence about each action and adds those it gets as
 * coloured lines. The labels in the column are the only store of what was said, and both the limit
 * on lines and the fading are worked out from them.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using SkiaSharp;

namespace Quendrix.Game.Live.Older;

/// <summary>The score, who bats and bowls, and what happened last. What is older fades.</summary>
internal sealed class LiveMatchContent : Panel
{
    private static readonly SKColor RedColor = 0xFFFF8A80;
    private static readonly SKColor GreenColor = 0xFF7BE495;
    /// <summary>
    /// Opacity by age, the newest line first; lines older than the fourth keep the last value.
    /// </summary>
    private static readonly float[] fading = [1, 0.7f, 0.5f, 0.35f];

    /// <summary>There is no room for more.</summary>
    private const int MostLines = 9;

    private readonly LiveMatchData match;
    private readonly Commentary commentary;
    private readonly LiveMatchScoreBoard board = new() { Place = Place.Fill };
    private readonly Column textStatusContent = new(14, align: Align.End)
    {
        Place = new Place(new Vector2(0.24f, 0), new Vector2(0.76f, 1), new Vector2(0.5f), Vector2.Zero, new Vector2(0, -56)),
    };

    public LiveMatchContent(LiveMatchData match)
    {
        (this.match, commentary) = (match, new Commentary(match, Random.Shared));
        Fill = Surface.DarkFoot;
        Children = [board, textStatusContent];
    }

    /// <summary>
    /// Oldest first. The list is built anew from the column at each reading, so it shows lines that
    /// were added or removed in between.
    /// </summary>
    public IReadOnlyList<Label> Lines => [.. textStatusContent.Children.OfType<Label>()];

    /// <param name="ball">The one that was played last.</param>
    public void Show(LiveMatchScore score, LiveBallData ball)
    {
        board.Show(score);
        // An entry with ball number 0 changes the board but is given no sentences.
        if (ball.Timeline.Ball == 0) return;
        foreach (var action in ball.Actions)
            if (commentary.Tell(action) is { } text)
                AddLiveMessage($"{ball.Timeline.Overs()}   {text}", GetColorForCommentary(action));
    }

    /// <summary>Green is good for the manager's club, red is bad.</summary>
    internal SKColor GetColorForCommentary(LiveActionData action)
    {
        // Judged by the action's actor alone: one found in the squad of the manager's team makes
        // it the club's own.
        var isOwn = match.PlayerTeam.Squad.GetPlayerData(action.Actor) is not null;
        // Comes before the runs, so an action with an out or an injury is coloured by that even if
        // runs were made too.
        if (action.IsOut || action.IsInjury) return isOwn ? RedColor : GreenColor;
        // Fewer than 4 runs stay white for either side; a four is green when the club's own player
        // made it and red when a rival did.
        return action.Runs >= 4 ? isOwn ? GreenColor : RedColor : Ink.White;
    }

    private void AddLiveMessage(string text, SKColor color)
    {
        // Makes room before the new line is added, so there are never more than nine.
        if (Lines.Count == MostLines) Lines[0].Destroy();
        textStatusContent.Add(new Label { Text = text, Style = Lettering.Heading with { Color = color }, SmallestSize = Lettering.Smallest, Wraps = true });
        // Reversed so that the newest has age 0: from the bottom up the lines get 1, 0.7, 0.5 and
        // then 0.35 for the rest.
        foreach (var (age, line) in Lines.Reverse().Index()) line.Opacity = fading[Math.Min(age, fading.Length - 1)];
    }
}
