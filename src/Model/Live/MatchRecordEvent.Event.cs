namespace Quendrix.Model.Live;

partial record struct MatchRecordEvent
{
    /// <summary>
    /// What happened. The notes tell what the event's raw detail holds, with its parts separated by "|"; "-" is a part that
    /// nobody reads. Players and clubs are given by their ids.
    /// </summary>
    public enum Event
    {
        UNDEFIND = 0,
        ASSIGN_WICKETKEEPER = 1,
        ASSIGN_BOWLER = 2,
        ASSIGN_BATSMAN_B = 3,

        /// <summary>The one who faces the ball.</summary>
        ASSIGN_BATSMAN_A = 4,

        /// <summary>The name of a <see cref="MatchResult"/>. The actor is the club.</summary>
        TEAM_RESULT = 5,

        /// <summary>The actor is the club.</summary>
        TEAM_BATS_FIRST = 6,
        ILLEGAL_BOWLED_BALL_DEF_EXTRA = 7,

        /// <summary>One run for the batting side.</summary>
        ILLEGAL_BOWLED_BALL_ATK_EXTRA = 8,
        BATSMAN_LEAVE = 10,
        FILDER_MISSED_BALL = 14,
        PLAYER_EXCHANGE = 16,

        /// <summary>bowler</summary>
        BATSMAN_BATS = 17,

        /// <summary>substitute; the actor leaves the field</summary>
        PLAYER_OUT = 18,
        PLAYER_IN = 19,
        BATSMAN_NOT_HIT_BALL = 21,
        BATSMAN_HIT_BALL = 22,

        /// <summary>fielder</summary>
        FILDER_CATCH_BALL_ON_GROUND = 23,
        FIELDER_THROW_BALL_BACK = 25,
        WICKETKEEPER_CATCH_BALL = 26,
        BOWLER_THROW_BALL = 30,

        /// <summary>-|bowler</summary>
        BATSMAN_DO_0_RUN = 31,

        /// <summary>-|bowler, then |milestone if he reached one: "{thirty}", "{fifty}" or "{century}"</summary>
        BATSMAN_DO_1_RUN = 33,

        /// <summary>As after one run.</summary>
        BATSMAN_DO_2_RUN = 35,

        /// <summary>A wide.</summary>
        ILLEGAL_BOWLED_BALL_WD = 40,

        /// <summary>A no-ball.</summary>
        ILLEGAL_BOWLED_BALL_NB = 45,

        /// <summary>As after one run.</summary>
        BATSMAN_DO_3_RUN = 50,

        /// <summary>runs|bowler; no longer sent</summary>
        BATSMAN_DO_MORE_THAN_3_RUN = 60,

        /// <summary>A four; as after one run.</summary>
        BALL_HIT_BOUNDARY = 70,

        /// <summary>A six; as after one run.</summary>
        BALL_OUT_OF_FIELD = 80,

        /// <summary>club|replacement, both optional</summary>
        FIELDER_INJURIES = 90,
        BOWLER_INJURIES = 91,
        BATSMAN_INJURIES = 92,
        WICKETKEEPER_INJURIES = 93,

        /// <summary>Who stands where in this over.</summary>
        CURRENT_LINEUP = 99,

        /// <summary>-|bowler|keeper</summary>
        BATSMAN_OUT_STUMPED = 100,

        /// <summary>-|fielder|bowler|runs completed before</summary>
        BATSMAN_OUT_RUN = 101,

        /// <summary>-|catcher|bowler</summary>
        BATSMAN_OUT_CAUGHT = 102,

        /// <summary>-|bowler</summary>
        BATSMAN_OUT_BOWL = 103,

        /// <summary>-|bowler</summary>
        BATSMAN_OUT_LBW = 104,
        TIE_BREAKER = 111,
        END_GAME_PLAYED_ALL_OVER = 112,
        END_GAME_BATSMEN_OUT = 113,
        END_GAME_MORE_SCORE = 114,
    }
}
