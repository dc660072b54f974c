using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Live.Field.Signals;
using Quendrix.Game.Tests.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;
using Quendrix.Model.Live;
using Quendrix.Model.Squad;
using Quendrix.Showcase;
using SkiaSharp;
using static Quendrix.Game.Live.Field.Signals.LiveMatch2DUmpire;
using static Quendrix.Model.Live.MatchRecordEvent.Event;

namespace Quendrix.Game.Tests.Live.Field;

/// <summary>Balls played on the field.</summary>
public sealed class BallTests : IDisposable
{
    private const float Frame = 1 / 60f;
    private const float Leaving = 1.5f;

    private readonly UiWindow window;
    private readonly LiveMatch2DContent content = new(new Random(1)) { Place = Place.Center(980, 900) };
    private readonly List<(MatchRecordEvent.Event Event, float Time)> reached = [];
    private float time;

    public BallTests()
    {
        window = new UiWindow(() => new Element { Place = Place.Fill, Children = [new PageGround(), content] });
        content.EventReached = happened => reached.Add((happened, time));
    }

    /// <summary>What a ball comes to, when that is decided at the soonest and the latest, and who tells it how.</summary>
    public static TheoryData<MatchRecordEvent.Event, int, MatchRecordEvent.Event, float, float, string, SIGNAL> Kinds => new()
    {
        { BATSMAN_NOT_HIT_BALL, 0, BATSMAN_NOT_HIT_BALL, 3.85f, 4.05f, "", SIGNAL.NONE },
        { FILDER_CATCH_BALL_ON_GROUND, 0, BATSMAN_DO_0_RUN, 4.7f, 6.4f, "", SIGNAL.NONE },
        { FILDER_CATCH_BALL_ON_GROUND, 1, BATSMAN_DO_1_RUN, 5.5f, 6.7f, "", SIGNAL.NONE },
        { FILDER_CATCH_BALL_ON_GROUND, 2, BATSMAN_DO_2_RUN, 6.8f, 8.4f, "", SIGNAL.NONE },
        { FILDER_CATCH_BALL_ON_GROUND, 3, BATSMAN_DO_3_RUN, 8.1f, 10.1f, "", SIGNAL.NONE },
        { BALL_HIT_BOUNDARY, 4, BALL_HIT_BOUNDARY, 5.1f, 7, "4", SIGNAL.B4 },
        { BALL_OUT_OF_FIELD, 6, BALL_OUT_OF_FIELD, 6.15f, 6.25f, "6", SIGNAL.B6 },
        { BATSMAN_OUT_STUMPED, 0, BATSMAN_OUT_STUMPED, 4.65f, 4.75f, "W", SIGNAL.OUT },
        { BATSMAN_OUT_RUN, 1, BATSMAN_OUT_RUN, 5.9f, 7.2f, "W", SIGNAL.OUT },
        { BATSMAN_OUT_CAUGHT, 0, BATSMAN_OUT_CAUGHT, 4.6f, 6.9f, "W", SIGNAL.OUT },
        { BATSMAN_OUT_BOWL, 0, BATSMAN_OUT_BOWL, 3.8f, 4, "W", SIGNAL.OUT },
        { BATSMAN_OUT_LBW, 0, BATSMAN_OUT_LBW, 3.95f, 4.05f, "W", SIGNAL.OUT },
    };

    private FieldAreaSprite Area => content.First<FieldAreaSprite>()!;

    public void Dispose() => window.Dispose();

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_ball_is_played_to_its_end_and_everybody_is_told_what_it_came_to(
        MatchRecordEvent.Event kind, int runs, MatchRecordEvent.Event decision, float soonest, float latest, string letter, SIGNAL signal)
    {
        using var strip = new Strip(window, new SKRectI(460, 60, 1460, 1020), columns: 3);
        var isDecided = float.PositiveInfinity;
        Play(SampleBall.Of(kind, runs), () =>
        {
            if (content.IsDecided) isDecided = Math.Min(isDecided, time);
            if (time > 3.5f && (int)(time / Frame) % 24 == 0) strip.Add();
        });
        strip.Save($"ball-{kind}-{runs}");

        Assert.Equal((BOWLER_THROW_BALL, 3.2f), (reached[0].Event, MathF.Round(reached[0].Time, 1)));
        Assert.InRange(reached.Single(happened => happened.Event == decision).Time, soonest, latest);
        // The score may change as soon as all have seen why.
        Assert.InRange(isDecided, reached[^1].Time, reached[^1].Time + 1);
        Assert.InRange(time, reached[^1].Time + Leaving, reached[^1].Time + 2 * Leaving);
        Assert.Equal(letter, content.First<LiveMatchFieldScreen>()!.Text);
        Assert.Equal(signal, content.First<LiveMatch2DUmpire>()!.Signal);
    }

    [Fact]
    public void Nothing_jumps_and_nobody_leaves_the_field()
    {
        const float fastestPlayer = 2.5f, fastestBall = 14;
        foreach (var kind in Kinds)
            for (var fielder = 0; fielder < 11; fielder++)
            {
                var (ball, players) = (Vector2.Zero, Array.Empty<Vector2>());
                var data = SampleBall.Of(kind.Data.Item1, kind.Data.Item2, isPowerPlay: fielder % 2 == 1);
                data.catcher = data.bowlTeamLineUp[fielder].PlayerID;
                Play(data, () =>
                {
                    var (nextBall, next) = (Area.ball.Position, Area.players.Select(static player => player.Position).ToArray());
                    if (players.Length > 0)
                    {
                        Assert.InRange(Vector2.Distance(ball, nextBall) / Frame, 0, fastestBall);
                        Assert.All(players.Zip(next), static step => Assert.InRange(Vector2.Distance(step.First, step.Second) / Frame, 0, fastestPlayer));
                    }
                    Assert.All(next, static place => Assert.True((place / new Vector2(4.7f, 5)).Length() < 1));
                    (ball, players) = (nextBall, next);
                });
            }
    }

    [Fact]
    public void Balls_in_short_follow_each_other_without_a_jump()
    {
        const float speed = 2.5f, fastestPlayer = 6;
        const int pause = 21;
        Vector2[] players = [];
        foreach (var kind in Kinds)
        {
            content.PlayInShort(SampleBall.Of(kind.Data.Item1, kind.Data.Item2), speed);
            for (var rest = pause; rest > 0; rest -= content.IsDecided ? 1 : 0)
            {
                window.Frames(1);
                var next = Area.players.Select(static player => player.Position).ToArray();
                Assert.All(players.Zip(next), static step => Assert.InRange(Vector2.Distance(step.First, step.Second) / Frame, 0, fastestPlayer));
                players = next;
            }
        }
    }

    [Fact]
    public void The_ball_goes_to_the_one_who_fields_it()
    {
        var (wrong, count) = (0, 0);
        content.EventReached = happened =>
        {
            if (happened == BATSMAN_HIT_BALL) reached.Add((happened, time));
        };
        for (var number = 0; number < 11 * 4 * 2; number++)
        {
            var data = SampleBall.Of(FILDER_CATCH_BALL_ON_GROUND, number / 11 % 4, isPowerPlay: number >= 44);
            var catcher = number % 11;
            data.catcher = data.bowlTeamLineUp[catcher].PlayerID;
            Vector2[] places = [];
            reached.Clear();
            var isFetched = false;
            Play(data, () =>
            {
                if (places.Length == 0 && reached.Count > 0) places = [.. Area.players.Take(11).Select(static player => player.Position)];
                if (isFetched || places.Length == 0 || Area.ball.Holder is null) return;
                isFetched = true;
                var nearest = Enumerable.Range(0, 11).MinBy(other => Vector2.Distance(places[other], Area.ball.Position));
                (wrong, count) = (wrong + (nearest == catcher ? 0 : 1), count + 1);
            });
        }
        Assert.Equal(88, count);
        Assert.InRange(wrong, 0, 4);
    }

    [Fact]
    public void The_next_bowler_comes_without_a_flight_over_the_pitch()
    {
        const float speed = 2.5f, fastestPlayer = 6;
        var ball = SampleBall.Of(BATSMAN_NOT_HIT_BALL);
        ball.bowlTeamLineUp = ball.bowlTeamLineUp.ConvertAll(static slot => new UnitLineUp
        {
            PlayerID = slot.PlayerID, Role = slot.Role, RegularLineUp = slot.RegularLineUp,
        });
        var bowlers = ball.bowlTeamLineUp.Single(static slot => slot.RegularLineUp == "Bowler A-Left");
        foreach (var other in ball.bowlTeamLineUp.Where(slot => slot != bowlers && slot.Role == SquadRole.Lineup))
        {
            content.PlayInShort(ball, speed);
            window.Pass(2);
            (bowlers.PlayerID, other.PlayerID) = (other.PlayerID, bowlers.PlayerID);
            ball.bowler = bowlers.PlayerID;
            content.PlayInShort(ball, speed);
            window.Frames(1);
            while (!content.IsDecided)
            {
                var before = Area.players.Select(static player => player.Position).ToArray();
                window.Frames(1);
                Assert.All(before.Zip(Area.players),
                    static step => Assert.InRange(Vector2.Distance(step.First, step.Second.Position) / Frame, 0, fastestPlayer));
            }
        }
    }

    [Theory]
    [InlineData("Wicket Keeper")]
    [InlineData("Third Man")]
    [InlineData("Leg Gully")]
    public void Whoever_catches_the_ball_has_it_in_his_hands(string position)
    {
        var data = SampleBall.Of(BATSMAN_OUT_CAUGHT, catcher: position);
        var catcher = data.bowlTeamLineUp.FindIndex(unit => unit.PlayerID == data.catcher);
        content.EventReached = happened =>
        {
            if (happened == BATSMAN_OUT_CAUGHT) reached.Add((happened, time));
        };
        Play(data, () =>
        {
            if (reached.Count == 1)
                Assert.Equal(PlayerSprite.Radius, Vector2.Distance(Area.players[catcher].Position, Area.ball.Position), 0.01f);
        });
        Assert.Single(reached);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void The_stumps_break_where_the_batsman_runs_who_is_out(int completed)
    {
        foreach (var fielder in new[] { "Slip 2", "Deep Point", "Long Leg", "Deep Extra Cover" })
            for (var batsman = 0; batsman < 2; batsman++)
            {
                var data = SampleBall.Of(BATSMAN_OUT_RUN, completed, fielder);
                data.outActor = batsman == 0 ? data.batsManA : data.batsManB;
                Play(data);
                Assert.Equal(MathF.Sign(Area.players[11 + batsman].Position.Y), MathF.Sign(Area.ball.Position.Y));
            }
    }

    [Fact]
    public void A_bowler_who_fields_the_ball_keeps_it()
    {
        Play(SampleBall.Of(FILDER_CATCH_BALL_ON_GROUND, catcher: "Bowler A-Left"), () =>
        {
            if (reached.Exists(static happened => happened.Event == BATSMAN_DO_0_RUN) && content.IsPlaying) Assert.Equal(Area.players[1], Area.ball.Holder);
        });
        Assert.Contains(reached, static happened => happened.Event == BATSMAN_DO_0_RUN);
    }

    [Fact]
    public void A_ball_is_played_whoever_is_missing()
    {
        ErrorLog.Expect("unable to find Player2DInfo");
        var data = SampleBall.Of(BATSMAN_OUT_CAUGHT);
        data.catcher = Guid.NewGuid();
        data.bowlTeamLineUp =
        [
            .. data.bowlTeamLineUp.Skip(2), new UnitLineUp { PlayerID = data.batsManA, RegularLineUp = "Third Man" },
            new UnitLineUp { PlayerID = data.wicketKeeper, RegularLineUp = "Nowhere" },
        ];
        Play(data);
        Assert.Equal(9 + 2, Area.players.Count);
        Assert.Equal("W", content.First<LiveMatchFieldScreen>()!.Text);
    }

    [Fact]
    public void A_skipped_ball_leaves_the_field_empty_and_the_next_one_is_played()
    {
        content.Play(SampleBall.Of(BALL_OUT_OF_FIELD));
        window.Pass(4);
        content.Stop();
        Assert.False(content.IsPlaying);
        Assert.Empty(Area.players);
        Play(SampleBall.Of(BATSMAN_NOT_HIT_BALL));
        Assert.Equal(BATSMAN_NOT_HIT_BALL, reached[^1].Event);
    }

    private void Play(LiveMatch2DAnimationData ball, Action? eachFrame = null)
    {
        content.Play(ball);
        for (time = 0; content.IsPlaying; time += Frame)
        {
            window.Frames(1);
            eachFrame?.Invoke();
        }
    }
}
