using Quendrix.Engine.Layout;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Tests.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Showcase;
using SkiaSharp;
using static Quendrix.Model.Live.MatchRecordEvent.Event;

namespace Quendrix.Game.Tests.Live.Field;

public sealed class BallLookTests
{
    [Theory]
    [InlineData(BATSMAN_NOT_HIT_BALL, 0)]
    [InlineData(FILDER_CATCH_BALL_ON_GROUND, 0)]
    [InlineData(FILDER_CATCH_BALL_ON_GROUND, 1)]
    [InlineData(FILDER_CATCH_BALL_ON_GROUND, 2)]
    [InlineData(FILDER_CATCH_BALL_ON_GROUND, 3)]
    [InlineData(BALL_HIT_BOUNDARY, 4)]
    [InlineData(BALL_OUT_OF_FIELD, 6)]
    [InlineData(BATSMAN_OUT_STUMPED, 0)]
    [InlineData(BATSMAN_OUT_RUN, 1)]
    [InlineData(BATSMAN_OUT_CAUGHT, 0)]
    [InlineData(BATSMAN_OUT_BOWL, 0)]
    [InlineData(BATSMAN_OUT_LBW, 0)]
    public void Moments(MatchRecordEvent.Event kind, int runs)
    {
        var field = new LiveMatch2DContent(new Random(runs)) { Place = Place.Center(980, 900) };
        using var window = new UiWindow(() => new Element { Place = Place.Fill, Children = [new PageGround(), field] });
        using var strip = new Strip(window, new SKRectI(460, 60, 1460, 1020), columns: 4);
        field.Play(SampleBall.Of(kind, runs));
        window.Pass(0.7f);
        strip.Add();
        window.Pass(2.3f);
        for (; field.IsPlaying; window.Pass(0.25f)) strip.Add();
        strip.Save($"ball-{kind}-{runs}");
    }
}
