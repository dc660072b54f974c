using System.Numerics;
using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Bench;

/// <summary>Opens a list in a window, and scrolls it up and down.</summary>
public abstract class LongLists
{
    private const float Step = 30;

    private readonly SKCanvas canvas = new(new SKBitmap(1920, 1080));
    private HeadlessWindow window = null!;
    private Element? list;
    private float step = Step;

    [GlobalSetup]
    public void Begin()
    {
        window = new HeadlessWindow();
        Prepare();
        Open();
    }

    [Benchmark]
    public void Open()
    {
        list?.Destroy();
        list = window.Stage.Kept.Add(MakeList());
        Show();
    }

    [Benchmark]
    public void Scroll()
    {
        var view = list as ScrollView ?? list!.First<ScrollView>()!;
        if (view.VerticalPosition is <= 0 or >= 1) step = view.VerticalPosition >= 1 ? Step : -Step;
        view.Offset += new Vector2(0, step);
        Show();
    }

    [GlobalCleanup]
    public void Close() => window.Dispose();

    protected virtual void Prepare()
    {
    }

    protected abstract Element MakeList();

    private void Show()
    {
        window.Frames(1);
        window.Stage.Picture.Draw(canvas);
    }
}
