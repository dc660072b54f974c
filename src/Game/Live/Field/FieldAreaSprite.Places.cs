using System.Numerics;

namespace Quendrix.Game.Live.Field;

/// <summary>Places that the fielding positions don't name. Nobody stands in another's way at them.</summary>
partial class FieldAreaSprite
{
    /// <summary>From here he passes between mid-off and mid-on.</summary>
    public static readonly Vector2 bowler_StartRun = new(-0.15f, -3);

    /// <summary>For balls of which one sees just where they go.</summary>
    public static readonly Vector2 bowler_StartShortRun = new(-0.47f, -1.75f);
    public static readonly Vector2 bowler_EndRun = new(-0.62f, -1);

    /// <summary>Where the ball pitches.</summary>
    public static readonly Vector2 ball_Bounce_Pos = new(0, 0.05f);

    /// <summary>How far beside his place the keeper takes a ball that passed the bat, on either side.</summary>
    public static readonly Vector2 ball_NotHit_WK_Catch = new(0.5f, 1.3f);

    /// <summary>Where the keeper steps forward to, for a stumping.</summary>
    public static readonly Vector2 wk_Move_Catch_Ball_Front = new(0.3f, 1.2f);

    public static readonly Vector2 batsman_MoveToBat = new(-0.12f, 0.42f);

    /// <summary>Where the batsman gets his leg before the wicket.</summary>
    public static readonly Vector2 batsman_MoveToLBW = new(0.04f, 0.56f);

    /// <summary>Where the ball rolls from his leg.</summary>
    public static readonly Vector2 Ball_BounceBatsmanLeg_Left = new(-0.75f, 0.4f);
    public static readonly Vector2 Ball_BounceBatsmanLeg = new(0, -0.05f);
    public static readonly Vector2 Ball_BounceBatsmanLeg_Right = new(0.75f, 0.4f);

    /// <summary>The batsmen run side by side, and stop beside a leg slip.</summary>
    public static readonly Vector2 run_BatsmanA_UpPos = new(-0.12f, 0.65f);
    public static readonly Vector2 run_BatsmanA_DownPos = new(-0.12f, -0.65f);
    public static readonly Vector2 run_BatsmanB_UpPos = new(0.38f, 0.5f);
    public static readonly Vector2 run_BatsmanB_DownPos = new(0.44f, -0.65f);

    /// <summary>Between the two.</summary>
    public const float PitchMiddle = 0.16f;

    /// <summary>The striker's stumps.</summary>
    public static readonly Vector2 wicket1 = new(0, 0.93f);
    public static readonly Vector2 wicket2 = new(0, -0.93f);

    /// <summary>From the middle stump to the outer edge of another.</summary>
    public const float HalfWicket = 0.12f;
}
