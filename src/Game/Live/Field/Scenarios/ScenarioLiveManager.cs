using Quendrix.Engine;
using Quendrix.Game.Live.Field.Signals;
using Quendrix.Game.Live.Field.Timelines;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.Fielding;
using SkiaSharp;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>
/// Writes the play of one ball: who stands where, how the ball flies and who runs. All chance is drawn here, so that the same ball
/// looks different each time, and each step knows when and where the one before it ended.
/// </summary>
internal sealed partial class ScenarioLiveManager(FieldAreaSprite field2D, AnimLiveManager animLiveManager, Random random)
{
    private readonly List<Player2DInfo> players = [];
    private AnimLiveTimeline ballTimeline = new();

    /// <summary>When everybody has seen what the ball came to.</summary>
    private float decision;

    private BallSprite Ball => field2D.ball;

    /// <returns>When everybody has seen what the ball came to. The players leave later.</returns>
    public float PopulateData(LiveMatch2DAnimationData data)
    {
        if (Begin(data) is not { } scenario) return 0;
        FadeInStart();
        ShowNames();
        AssignPlayers(data);
        BowlerRunToThrowBall();
        FadeOutEnd(scenario());
        return decision;
    }

    public void ClearData()
    {
        animLiveManager.ClearAll();
        decision = 0;
        players.Clear();
        field2D.Clear();
    }

    /// <summary>Brings those on the field who play this ball.</summary>
    private Func<float>? Begin(LiveMatch2DAnimationData data)
    {
        ClearData();
        PopulateBowlerTeam(data);
        RegisterPlayer2D(data.batsManA, data.batsTeam.Squad, FieldPosRefUI.LineUp.Batsman_A, data.batsTeamColor);
        RegisterPlayer2D(data.batsManB, data.batsTeam.Squad, FieldPosRefUI.LineUp.Batsman_B, data.batsTeamColor);
        ballTimeline = animLiveManager.AddTimeline();
        Ball.Color = BallColor.For(ColorOf(data.bowlTeamColor), ColorOf(data.batsTeamColor));
        var scenario = ScenarioOf(data);
        if (scenario is null) Log.Error($"ScenarioLiveManager: unsupported event type: {data.eventType}");
        return scenario;
    }

    /// <summary>What follows the bowler's run. It answers with the time at which all is decided.</summary>
    private Func<float>? ScenarioOf(LiveMatch2DAnimationData data) => data.eventType switch
    {
        Event.BATSMAN_NOT_HIT_BALL => BatsmanNotHitBall,
        Event.FILDER_CATCH_BALL_ON_GROUND => () => FielderCatchBallOnGround(data),
        Event.BALL_HIT_BOUNDARY => BallHitBoundary,
        Event.BALL_OUT_OF_FIELD => BallOutOfField,
        Event.BATSMAN_OUT_STUMPED => BatsmanOutStumped,
        Event.BATSMAN_OUT_RUN => () => BatsmanOutRun(data),
        Event.BATSMAN_OUT_CAUGHT => () => BatsmanOutCaught(data),
        Event.BATSMAN_OUT_BOWL => BatsmanOutBowl,
        Event.BATSMAN_OUT_LBW => BatsmanOutLBW,
        _ => null,
    };

    private void PopulateBowlerTeam(LiveMatch2DAnimationData data)
    {
        foreach (var unit in data.bowlTeamLineUp.Where(static unit => unit.Role == SquadRole.Lineup))
        {
            var position = unit.PositionIn(data.isPowerPlayMode);
            RegisterPlayer2D(unit.PlayerID, data.bowlTeam.Squad, position ?? "", data.bowlTeamColor);
        }
    }

    /// <summary>Whoever has no place of his own stays away; the ball is played without him.</summary>
    private void RegisterPlayer2D(Guid playerId, SquadData squad, string position, System.Drawing.Color color)
    {
        var posName = FieldPosRefUI.NameOf(position);
        if (posName == POSNAME.None || players.Exists(player => player.posName == posName) || squad.GetPlayerData(playerId) is not { } player)
        {
            Log.Warning($"The player {playerId} can't stand at \"{position}\".");
            return;
        }
        var sprite = new PlayerSprite(player.ShirtNumber, ColorOf(color), isStriker: posName == POSNAME.Batsman_A);
        Add(playerId, posName, sprite);
        if (posName is POSNAME.Batsman_A or POSNAME.Batsman_B or POSNAME.Bowler_A_Left)
            field2D.names.Add(new NamePlate(PlayerUtils.GetShortName(player), sprite));
    }

    private static SKColor ColorOf(System.Drawing.Color color) => new(color.R, color.G, color.B);

    private void Add(Guid playerId, POSNAME posName, PlayerSprite sprite)
    {
        var player = new Player2DInfo(playerId, posName, sprite, animLiveManager.AddTimeline());
        if (player.Type == PlayerType.Fielder) player.animTimeline.Reaction = new PlayerAIEventNode(sprite, field2D, random);
        players.Add(player);
        field2D.players.Add(sprite);
    }

    private Player2DInfo GetPlayer2D(PlayerType playerType) => players.Find(player => player.Type == playerType) ?? StandIn(playerType);

    /// <summary>Somebody of the same kind takes over for one who isn't on the field.</summary>
    private Player2DInfo GetPlayer2D(Guid playerId, PlayerType playerType)
    {
        if (players.Find(player => player.playerId == playerId) is { } player) return player;
        Log.Error($"ScenarioLiveManager: unable to find Player2DInfo for playerId: {playerId}. This id is not be in the field, " +
            "will try to pick any available fielder instead.");
        return GetPlayer2D(playerType);
    }

    /// <summary>Nobody sees him, but the ball can be played.</summary>
    private Player2DInfo StandIn(PlayerType playerType)
    {
        var posName = playerType switch
        {
            PlayerType.WicketKeeper => POSNAME.Wicket_Keeper,
            PlayerType.Bowler => POSNAME.Bowler_A_Left,
            PlayerType.BatsmanA => POSNAME.Batsman_A,
            PlayerType.BatsmanB => POSNAME.Batsman_B,
            _ => POSNAME.Mid_On,
        };
        var player = new Player2DInfo(Guid.Empty, posName, new PlayerSprite(0, SKColors.Empty), animLiveManager.AddTimeline());
        player.playerSprite.Position = player.Home;
        players.Add(player);
        return player;
    }

    private void Tell(Event scenarioName, float time)
    {
        animLiveManager.RegisterScenarioPeriod(scenarioName, time);
        decision = Math.Max(decision, time);
    }

    private void Show(LiveMatch2DUmpire.SIGNAL signal, float time)
    {
        ballTimeline.Add(new TextOverlayAnimNode(field2D, time, signal));
        decision = Math.Max(decision, time);
    }
}
