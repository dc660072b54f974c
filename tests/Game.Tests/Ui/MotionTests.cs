using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Ui;

public sealed class MotionTests : IDisposable
{
    private readonly UiWindow window;
    private readonly Panel tip = new() { Place = Place.TopLeft(300, 300, 200, 100), Fill = Surface.Card };
    private readonly Panel exception = new() { Place = Place.TopLeft(600, 300, 200, 100), Fill = Surface.Card };

    public MotionTests() => window = new UiWindow(() => new Element { Place = Place.Fill, Children = [tip, exception] });

    public void Dispose() => window.Dispose();

    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(0.2f, 0)]
    [InlineData(0.4f, 0.5f)]
    [InlineData(0.6f, 1)]
    [InlineData(0.7f, 1)]
    public void A_phase_runs_from_0_to_1_within_its_own_time(float time, float phase) =>
        Assert.Equal(phase, AnimTween.SliceOneTime(0.2f, 0.6f, time), 0.001f);

    [Fact]
    public void A_move_begins_where_the_element_is_by_then()
    {
        var (target, hasArrived) = (new Vector2(100, -50), false);
        AnimTween.MoveTo(tip, target, 1, EaseType.linear, () => hasArrived = true, delay: 0.5f);
        tip.WorldPosition = new Vector2(0, -50);
        window.Pass(1);
        Assert.InRange(tip.WorldPosition.X, 40, 60);
        window.Pass(0.6f);
        Assert.Equal((target, true), (tip.WorldPosition, hasArrived));
    }

    [Theory]
    [InlineData(350, true)]
    [InlineData(650, true)]
    [InlineData(900, false)]
    public void A_tip_goes_away_with_a_press_elsewhere(float x, bool stays)
    {
        tip.Add(new CloseAllButThis { exceptionRect = exception });
        window.Press(x, 350);
        Assert.Equal(stays, tip.Active);
    }
}
