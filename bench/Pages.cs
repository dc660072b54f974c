using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Bench;

/// <summary>Frames of a full page, beside its own drawing calls played back without the game. They may cost 1.25 times as much.</summary>
[InProcess]
public class Pages
{
    private readonly SKBitmap screen = new(1920, 1080);
    private HeadlessWindow window = null!;
    private SKCanvas canvas = null!;
    private SKPicture calls = null!;
    private Element mover = null!;

    [GlobalSetup]
    public void Open()
    {
        window = new HeadlessWindow();
        var page = window.Stage.Kept.Add(new Page());
        mover = (Element)page.Children[^1];
        canvas = new SKCanvas(screen);
        Still();
        using var recorder = new SKPictureRecorder();
        window.Stage.Picture.Draw(recorder.BeginRecording(new SKRect(0, 0, 1920, 1080)));
        calls = recorder.EndRecording();
    }

    [Benchmark(Baseline = true)]
    public void DrawingCalls() => canvas.DrawPicture(calls);

    [Benchmark]
    public void Still()
    {
        window.Frames(1);
        window.Stage.Picture.Draw(canvas);
    }

    [Benchmark]
    public void InMotion()
    {
        mover.Position = mover.Position with { X = 1 - mover.Position.X };
        Still();
    }

    [GlobalCleanup]
    public void Close() => window.Dispose();
}
