/*
 * Turns a ball's timeline into calls on the field. The caller clears the field and then asks for
 * one short window after another through VisualizeBall, which picks the entries that are due and
 * hands them to Show. Nothing is remembered here between windows; what has happened so far is held
 * by the field's elements. Windows must therefore follow each other without gaps, or moments
 * between them are lost.
 */
using System.Numerics;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using SkiaSharp;
using static Quendrix.Model.Live.VisualizationEvent;

namespace Quendrix.Game.Live.Older;

/// <summary>Plays what is written down of a ball: who stood and ran where, and how the ball flew.</summary>
internal sealed class MatchVisualizer(LiveMatchData match, LiveMatchFieldArea field)
{
    private static readonly SKColor HomeColor = 0xFF3689F3;
    private static readonly SKColor AwayColor = 0xFFDC483C;

    /// <summary>
    /// The latest end of any entry, or 0 for a ball with no entries, where Max alone would throw.
    /// </summary>
    public static float GetTotalDuration(BallVisualizationData ball) => ball.Visualization.Select(EndOf).DefaultIfEmpty().Max();

    public static int Count(BallVisualizationData ball, VisualizationEvent kind) =>
        ball.Visualization.Count(entry => entry.VisualEvent == kind);

    /// <summary>Shows what happens from one time until just before another.</summary>
    public void VisualizeBall(BallVisualizationData ball, float fromTime, float toTime)
    {
        foreach (var entry in ball.Visualization)
        {
            // A moment is due in the one window that holds its start, so adjoining windows show it
            // once. A stretch is due in each window it touches: a flight from 1.1 to 2.6 is shown
            // from the window 1.1 to 1.2 onwards, as long as its end isn't before the window's
            // start.
            var isDue = entry.StartTime < toTime && (IsInterval(entry.VisualEvent) ? EndOf(entry) : entry.StartTime) >= fromTime;
            if (isDue) Show(entry, toTime);
        }
    }

    /// <summary>
    /// Only these kinds are shown again while they last; a kind left out here would be shown just
    /// in the window of its start, even if it has a duration.
    /// </summary>
    private static bool IsInterval(VisualizationEvent kind) => kind is PlayerMove or BallMoveAir or BallMoveGround or BallDropLocation;

    private static float EndOf(VisualizationData entry) => entry.StartTime + entry.Duration;

    private static Vector2 Ground(TempVector3 place) => new(place.X, place.Y);

    private void Show(VisualizationData entry, float time)
    {
        // Measured at the window's end: a flight from 1.1 to 2.6 seen at 1.3 is 0.2 / 1.5, or 0.13
        // of the way. The clamp stops it at its target, and an entry without a duration is there
        // at once, which also avoids dividing by zero.
        var progress = entry.Duration > 0 ? Math.Clamp((time - entry.StartTime) / entry.Duration, 0, 1) : 1;
        var place = Vector2.Lerp(Ground(entry.ObjectLocation), Ground(entry.TargetLocation), progress);
        // Kinds without a case, such as WideBall or FielderCatchAir, change nothing on the field;
        // Count can still count them.
        switch (entry.VisualEvent)
        {
            // An ID that the match doesn't know is passed over, since there would be no shirt
            // number to draw.
            case PlayerEnterField when match.GetPlayerFromID(entry.ObjectID) is { } player:
                // Whoever isn't in the home squad is drawn in the away colour.
                var isHome = match.HomeTeamSquad.GetPlayerData(player.ID) is not null;
                field.AddPlayer(player.ID, player.ShirtNumber, isHome ? HomeColor : AwayColor, Ground(entry.ObjectLocation));
                break;
            case PlayerExitField:
                field.RemovePlayer(entry.ObjectID);
                break;
            case PlayerMove:
                field.SetPlayerPos(entry.ObjectID, place);
                break;
            case BallStart:
                field.SetBallPos(Ground(entry.ObjectLocation), entry.ObjectLocation.Z);
                break;
            case BallMoveAir or BallMoveGround:
                field.SetBallPos(place, float.Lerp(entry.ObjectLocation.Z, entry.TargetLocation.Z, progress));
                break;
            case BallDropLocation:
                field.ShowDropLocation(Ground(entry.ObjectLocation));
                break;
            case BallEnd:
                field.HideBall();
                break;
            case WicketsReset:
                field.SetWicket(isTop: true, stands: true);
                field.SetWicket(isTop: false, stands: true);
                break;
            case TopWicketDown or BottomWicketDown:
                field.SetWicket(isTop: entry.VisualEvent == TopWicketDown, stands: false);
                break;
        }
    }
}
