using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Live.Field.Scenarios;
using Quendrix.Game.Live.Field.Signals;
using Quendrix.Game.Live.Field.Timelines;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live.Field;

/// <summary>
/// The field on which a match is played, ball by ball: <see cref="Play"/> one, wait while <see cref="IsPlaying"/>, or
/// <see cref="Stop"/> it to skip the rest.
/// </summary>
public sealed class LiveMatch2DContent : Element, IEachFrame
{
    private const float BatsmenFadeSeconds = 0.3f;
    private const float ShakeSeconds = 0.6f;

    private readonly AnimLiveManager clock = new();
    private readonly ScenarioLiveManager scenarios;
    private readonly FieldAreaSprite field2D;
    private readonly LiveMatch2DUmpire umpire = new();
    private float speed = 1;
    private float decision;
    private bool isShaking;

    /// <param name="random">Draws how balls fly; the same balls look different each time without it.</param>
    public LiveMatch2DContent(Random? random = null)
    {
        Place = Place.Fill;
        var fieldScreen = new LiveMatchFieldScreen();
        field2D = new FieldAreaSprite { umpire = umpire, fieldScreen = fieldScreen };
        scenarios = new ScenarioLiveManager(field2D, clock, random ?? Random.Shared);
        Add(field2D);
        Add(fieldScreen);
        Add(umpire);
    }

    /// <summary>A ball is on its way. It stands still while the field is hidden.</summary>
    public bool IsPlaying => clock.CurrentStatus == AnimLiveStatus.Playing;

    /// <summary>Nothing can change any more what the ball comes to.</summary>
    public bool IsDecided => !IsPlaying || clock.CurrentTime >= decision;

    /// <summary>Everybody stands still while it says so.</summary>
    public Func<bool>? IsHeld { get; set; }

    /// <summary>The score of those who bat stands on their side, and the umpire on the other.</summary>
    public bool HostsBat
    {
        set => umpire.StandsLeft = !value;
    }

    /// <summary>Told of each event of the match when the players come to it: the throw, the hit, the catch, the four.</summary>
    public Action<MatchRecordEvent.Event>? EventReached
    {
        get => clock.EventReached;
        set => clock.EventReached = value;
    }

    /// <summary>Shows a ball from the players' coming to their leaving, which takes 5 to 12 seconds.</summary>
    public void Play(LiveMatch2DAnimationData ball)
    {
        (speed, decision) = (1, scenarios.PopulateData(ball));
        clock.Play();
    }

    /// <summary>Shows only where a ball goes, so many times as fast. The players stay on the field.</summary>
    public void PlayInShort(LiveMatch2DAnimationData ball, float speed)
    {
        this.speed = speed;
        decision = scenarios.PopulateInShort(ball);
        clock.Play(ScenarioLiveManager.ShortStart);
    }

    /// <summary>Ends the ball at once; the field is empty then.</summary>
    public void Stop() => scenarios.ClearData();

    /// <summary>Somebody at each of some places, for whoever tries the field.</summary>
    public void ShowTestField()
    {
        scenarios.ShowTestField();
        field2D.ShowMoves();
    }

    /// <summary>The two come or go while the others stay.</summary>
    public void FadeBatsmen(bool isIn) => Animate(BatsmenFadeSeconds, progress =>
    {
        foreach (var batsman in scenarios.Batsmen) batsman.Opacity = isIn ? progress : 1 - progress;
        field2D.ShowMoves();
    }, EaseType.easeInOutSine, property: nameof(FadeBatsmen));

    /// <summary>The two tremble for a moment, for whoever tries the field.</summary>
    public void ShakeBatsmen()
    {
        if (isShaking) return;
        isShaking = true;
        ShakeAnimLiveNode[] shakes = [.. scenarios.Batsmen.Select(static batsman => new ShakeAnimLiveNode(batsman, 0, ShakeSeconds, strength: 1, speed: 0.5f))];
        Animate(ShakeSeconds, progress =>
        {
            foreach (var shake in shakes) shake.UpdateTime(progress * ShakeSeconds);
            field2D.ShowMoves();
        }, EaseType.linear, end: () => isShaking = false, property: nameof(ShakeBatsmen));
    }

    /// <summary>For wides and no-balls, which aren't played.</summary>
    public void ShowSignal(LiveMatch2DUmpire.SIGNAL signal) => umpire.ShowSignal(signal);

    public void EachFrame(float seconds)
    {
        if (!IsPlaying || IsHeld?.Invoke() == true) return;
        clock.EachFrame(seconds * speed);
        field2D.ball.EachFrame(clock.FrameSeconds);
        field2D.ShowMoves();
    }
}
