using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using static Quendrix.Game.Live.Field.Signals.LiveMatch2DUmpire;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Live;

/// <summary>
/// The balls. Those of a match that is on now come when they are due, so that everybody sees the same score. The field takes longer for a
/// ball than others last; that is made up after.
/// </summary>
partial class LivePage
{
    private const float Speed = 2.5f, HighSpeed = 4;

    /// <summary>How long one sees the umpire tell a wide or a no-ball.</summary>
    private const float SignalSeconds = 2, ShortSignalSeconds = 0.9f;

    private const float Pause = 0.35f, InningsBreak = 3.5f;

    /// <summary>Long enough to see who is out.</summary>
    private const float WicketPause = 1.2f;

    /// <summary>The last ball is due so long before the match is over, so that there is time to show it.</summary>
    private const float Reserve = 20;

    /// <summary>So many balls behind nothing is shown on the field any more, and further behind balls are passed over.</summary>
    private const int Late = 12, TooLate = 24;

    private readonly List<HilightNodeData> highlights = [];
    private LiveMatch2DController walk = null!;
    private HashSet<MatchTimeLine> animated = [];
    private bool isSkipped;

    /// <summary>The index of the ball that is played now, wherever one watches.</summary>
    private int Due
    {
        get
        {
            if (match is not { IsLive: true }) return 0;
            var clock = DataManager.Instance.ClockOf(match.Match.matchData);
            var left = (clock.RemainingLiveTime.TotalSeconds - Reserve) / Math.Max(1, clock.Config.MatchDurationInSeconds - Reserve);
            return LivePlan.GetStart(walk.BallCount, 1 - (float)Math.Clamp(left, 0, 1));
        }
    }

    private bool IsOver => match is { IsLive: true } && DataManager.Instance.ClockOf(match.Match.matchData).MatchEnded;

    /// <summary>The computer slept meanwhile, or its clock was put forward: what is on the field happened long ago.</summary>
    private bool IsOutdated => match is { IsLive: true } && Due - walk.Position > (IsOver ? Late : TooLate);

    private bool IsHeld => match is { WaitsForAnswers: true }
        && UIManager.inst!.Popups.Any(static popup => popup is { IsOpen: true } and (ConfirmPopup or QuitConfirmationPopup));

    private bool IsTime(int ball) => isSkipped || match is not { IsLive: true } || Due >= ball;

    private IEnumerator<Wait> Play(MatchToWatch given)
    {
        Begin(given);
        while (!walk.IsEnd && !isSkipped)
        {
            if (IsOutdated) CatchUp(IsOver ? walk.BallCount : Due);
            walk.ProcessCurrentTimeLine();
            ShowScore();
            if (walk.CurrentBall is not { } ball) break;
            if (animated.Contains(ball.Timeline) && Due - walk.Position < Late) yield return Wait.For(Run(PlayOnField(ball)));
            else yield return Wait.For(Run(PlayInShort(ball)));
            yield return Wait.Seconds(Pause);
            if (walk.Inning > ball.Timeline.Inning) yield return Wait.For(Run(TakeBreak()));
            yield return Wait.Until(() => !IsHeld && IsTime(Math.Min(walk.Position, walk.BallCount - 1)));
        }
        if (given.IsLive) yield return Wait.Until(() => IsOver);
    }

    private void Begin(MatchToWatch given)
    {
        isSkipped = false;
        walk = new LiveMatch2DController(given.Match);
        animated = LivePlan.GetSelectedAnimationTimeLines(given.Match, Random.Shared);
        highlights.Clear();
        bar.Clear();
        ShowMoney(isMatchOpen: true);
        ShowMatch(given);
        if (given is { IsLive: true, Match.matchData.LeagueType: CompetitiveType.League })
            AnalyticManager.Instance.Report(AnalyticEventID.LiveLeagueMatchWatched);
        CatchUp(Math.Max(1, given.LastBalls is { } last ? walk.BallCount - last : Due));
    }

    /// <summary>Counts what happened before somebody looked.</summary>
    private void CatchUp(int ball)
    {
        while (walk.Position < ball && walk.CurrentBall is { } passed)
        {
            highlights.AddRange(HilightNodeData.Of(passed));
            bar.AddBall(passed);
            walk.MoveToNextBall();
        }
    }

    /// <summary>Time to see what the first side has made, and what the other one needs.</summary>
    private IEnumerator<Wait> TakeBreak()
    {
        ShowBreak();
        for (var waited = 0f; waited < InningsBreak && !isSkipped; waited += Pause) yield return Wait.Seconds(Pause);
    }

    private IEnumerator<Wait> PlayOnField(LiveBallData ball)
    {
        SoundManager.Instance.Play("trumpet");
        LiveBoxON();
        foreach (var wait in ShowExtras(ball, SignalSeconds)) yield return wait;
        field.Play(walk.GetCurrentAnimationData());
        yield return Wait.Until(() => field.IsDecided || isSkipped || IsOutdated);
        Count(ball);
        yield return Wait.Until(() => !field.IsPlaying || isSkipped || IsOutdated);
        field.Stop();
    }

    private IEnumerator<Wait> PlayInShort(LiveBallData ball)
    {
        LiveBoxON();
        foreach (var wait in ShowExtras(ball, ShortSignalSeconds)) yield return wait;
        field.PlayInShort(walk.GetCurrentAnimationData(), match is { IsLive: true } && Due <= walk.Position ? Speed : HighSpeed);
        yield return Wait.Until(() => field.IsDecided || isSkipped || IsOutdated);
        Count(ball);
        if (ball.Out is not null && Due - walk.Position < Late / 2) yield return Wait.Seconds(WicketPause);
    }

    /// <summary>What is heard of the ground.</summary>
    private static void MakeSound(Event happened)
    {
        if (happened == Event.BATSMAN_HIT_BALL) SoundManager.Instance.Play("training_batting");
        if (happened is Event.BALL_HIT_BOUNDARY or Event.BALL_OUT_OF_FIELD or >= Event.BATSMAN_OUT_STUMPED and <= Event.BATSMAN_OUT_LBW)
            SoundManager.Instance.Play("applause");
    }

    private IEnumerable<Wait> ShowExtras(LiveBallData ball, float seconds)
    {
        var seen = 0;
        foreach (var extra in ball.IllegalDeliveries)
        {
            field.ShowSignal(extra.EventID == Event.ILLEGAL_BOWLED_BALL_WD ? SIGNAL.WB : SIGNAL.NO_BALL);
            yield return Wait.Seconds(seconds);
            board.Show(walk.GetScore(), extras: ++seen);
            bar.AddExtra(ball);
        }
    }

    private void Count(LiveBallData ball)
    {
        walk.MoveToNextBall();
        highlights.AddRange(HilightNodeData.Of(ball));
        bar.AddBall(ball);
        ShowScore();
    }
}
