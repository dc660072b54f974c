using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Widgets;

public sealed class SliderTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<float> told = [];

    public void Dispose() => window.Dispose();

    [Fact]
    public void The_knob_follows_pointer_and_keys_in_whole_steps_and_each_is_told_once()
    {
        var slider = Add(new Slider { Value = 1, Max = 4, WholeNumbers = true });
        window.Grab(420, 30);
        window.Hover(900, 300);
        window.Release();
        Assert.Equal([4], told);
        window.Key(Key.Left);
        window.Key(Key.Home);
        window.Key(Key.Left);
        slider.Value = 0.4f;
        slider.SetSilently(2);
        slider.Value = 2.3f;
        Assert.Equal([4, 3, 0], told);
        Assert.Equal(2, slider.Value);
    }

    [Fact]
    public void A_slider_that_cannot_be_used_is_still_set_by_code()
    {
        var slider = Add(new Slider { Interactable = false });
        window.Hover(slider);
        window.Stage.Pointer.Press();
        window.Stage.Pointer.Release();
        Assert.Empty(told);
        slider.Value = 7;
        Assert.Equal([1], told);
    }

    /// <summary>Its knob's middle moves from 20 to 420.</summary>
    private Slider Add(Slider slider)
    {
        slider.Place = Place.TopLeft(0, 0, 440, 60);
        slider.Changed.Add(told.Add);
        return window.Stage.Kept.Add(slider);
    }
}
