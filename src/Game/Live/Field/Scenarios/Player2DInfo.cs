using System.Numerics;
using Quendrix.Game.Live.Field.Timelines;
using Quendrix.Model.Squad.Fielding;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>A player of the ball that is being shown.</summary>
internal sealed record Player2DInfo(Guid playerId, POSNAME posName, PlayerSprite playerSprite, AnimLiveTimeline animTimeline)
{
    public PlayerType Type => posName switch
    {
        POSNAME.Wicket_Keeper => PlayerType.WicketKeeper,
        POSNAME.Bowler_A_Left => PlayerType.Bowler,
        POSNAME.Batsman_A => PlayerType.BatsmanA,
        POSNAME.Batsman_B => PlayerType.BatsmanB,
        _ => PlayerType.Fielder,
    };

    /// <summary>Where he stands before the ball.</summary>
    public Vector2 Home => Type == PlayerType.Bowler ? FieldAreaSprite.bowler_StartRun : FieldAreaSprite.GetWorldPos(posName);

    /// <summary>Where he stands when the ball is hit.</summary>
    public Vector2 PlaceAtHit => Type == PlayerType.Bowler ? FieldAreaSprite.bowler_EndRun : Home;

    /// <summary>The point of a player's edge in some direction when he stands at a place.</summary>
    public static Vector2 GetBoundaryPos(Vector2 player2DPos, float angleInDegree)
    {
        var (sin, cos) = MathF.SinCos(angleInDegree * MathF.PI / 180);
        return player2DPos + new Vector2(cos, sin) * PlayerSprite.Radius;
    }
}
