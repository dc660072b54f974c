using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Scenes;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Engine.Tests.Scenes;

public sealed class SceneTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly List<string> log = [];

    public SceneTests()
    {
        window.Stage.Scenes.Register("first", () => new Scene { Children = [new Teller(log, "first")] });
        window.Stage.Scenes.Register("second", () => new Scene
        {
            Children = [new Teller(log, "second"), new Panel { Place = Place.Fill, Fill = SKColors.Green }],
        });
        window.Stage.Scenes.Load("first");
        window.Frames(1);
    }

    public void Dispose() => window.Dispose();

    [Fact]
    public void A_background_load_waits_at_nine_tenths_until_it_may_take_over()
    {
        var load = window.Stage.Scenes.LoadInBackground("second");
        Assert.Equal(0, load.Progress);
        window.Frames(3);
        Assert.Equal((SceneLoad.Held, "first"), (load.Progress, window.Stage.Scenes.ActiveName));
        load.IsAllowed = true;
        Assert.Equal("first", window.Stage.Scenes.ActiveName);
        window.Frames(1);
        Assert.Equal((1, "second"), (load.Progress, window.Stage.Scenes.ActiveName));
    }

    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_sets_up_and_kept_nodes_stay()
    {
        var kept = window.Stage.Scenes.Active!.Add(new Teller(log, "kept"));
        window.Frames(1);
        window.Stage.Kept.Add(kept);
        log.Clear();
        window.Stage.Scenes.Load("second");
        window.Frames(1);
        Assert.Equal(["first hidden", "first destroyed", "second created", "second shown", "second started"], log);
        Assert.True(kept.IsShown);
    }

    [Fact]
    public void A_new_scene_is_drawn()
    {
        window.Snapshot().Dispose();
        window.Stage.Scenes.Load("second");
        window.Frames(1);
        Assert.True(window.Stage.Picture.IsStale);
        using var picture = window.Snapshot();
        Assert.Equal(SKColors.Green, picture.GetPixel(1900, 1070));
    }
}
