using BenchmarkDotNet.Attributes;
using Quendrix.Game.Ground.Scene;
using Quendrix.Harness;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Bench;

/// <summary>Frames while a ground is turned. One may take 8 ms, and 10 with all at its highest level.</summary>
[InProcess]
public class Grounds
{
    private readonly SKBitmap screen = new(1920, 1080);
    private HeadlessWindow window = null!;
    private SKCanvas canvas = null!;
    private MainGround3D view = null!;

    [Params(5, 10)]
    public int Level { get; set; }

    [GlobalSetup]
    public void Open()
    {
        window = new HeadlessWindow();
        view = window.Stage.Kept.Add(new MainGround3D { Levels = Enum.GetValues<FacilityType>().ToDictionary(static type => type, _ => Level) });
        canvas = new SKCanvas(screen);
        for (; !view.IsFine; Thread.Sleep(5)) Frame();
    }

    [Benchmark]
    public void Turning()
    {
        view.Turn(1);
        Frame();
    }

    [GlobalCleanup]
    public void Close() => window.Dispose();

    private void Frame()
    {
        window.Frames(1);
        window.Stage.Picture.Draw(canvas);
    }
}
