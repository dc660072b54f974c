using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Game.Ground.Scene;
using static Quendrix.Engine.Input.TouchPhase;

namespace Quendrix.Game.Tests.Ground;

public class TouchGestureTests
{
    private readonly TouchGesture gesture = new();
    private readonly List<string> heard = [];

    public TouchGestureTests()
    {
        gesture.OnTap.Add(() => heard.Add("tap"));
        gesture.OnDrag.Add(touch => heard.Add($"drag {touch.Delta.X}"));
        gesture.OnPinch.Add(distance => heard.Add($"pinch {distance}"));
        gesture.OnSpread.Add(distance => heard.Add($"spread {distance}"));
    }

    [Theory]
    [InlineData(0.2f, 0, "tap")]
    [InlineData(0.3f, 0, "")]
    [InlineData(0.1f, 9, "drag 9")]
    public void A_finger_taps_or_holds_or_drags(float seconds, float moved, string expected)
    {
        Touch(0, (0, Began));
        Touch(seconds, (moved, moved == 0 ? Stationary : Moved));
        Touch(0, (0, Ended));
        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void Two_fingers_pinch_and_spread_and_what_is_left_of_them_is_no_tap()
    {
        Touch(0, (0, Began));
        Touch(0, (0, Stationary), (0, Began));
        Touch(0, (0, Stationary), (12, Moved));
        Touch(0, (5, Moved), (0, Stationary));
        Touch(0, (3, Moved), (3, Moved));
        Touch(0, (0, Stationary), (0, Ended));
        Touch(0, (0, Ended));
        Assert.Equal(["spread 12", "pinch -5"], heard);
    }

    /// <summary>The second finger stands to the right of the first.</summary>
    private void Touch(float seconds, params (float Moved, TouchPhase Phase)[] fingers) =>
        gesture.UpdateTouch(
        [
            .. fingers.Select((finger, i) => new Touch(i, new Vector2(100 + 200 * i, 50), new Vector2(finger.Moved, 0), finger.Phase)),
        ], seconds);
}
