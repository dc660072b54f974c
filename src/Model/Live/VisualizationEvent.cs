/*
 * Names what a VisualizationData entry shows, with explicit numbers grouped by tens, so reordering
 * the lines changes no value.
 */
namespace Quendrix.Model.Live;

public enum VisualizationEvent
{
    PlayerEnterField = 10,
    PlayerExitField = 11,
    PlayerMove = 12,
    BallStart = 20,
    BallMoveAir = 22,
    BallMoveGround = 24,
    BallDropLocation = 26,
    BallEnd = 28,
    WicketsReset = 30,
    TopWicketDown = 31,
    BottomWicketDown = 32,
    WicketKeeperCatchedBall = 40,
    WideBall = 41,
    NoBall = 42,
    FielderCatchAir = 50,
    FielderCatchGround = 51,
}
