using System.Diagnostics;
using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Platform;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Bench;

/// <summary>Opens a real window with a full page, and tells how soon it shows, what memory it takes and what resting costs.</summary>
internal static class WindowAtRest
{
    private static readonly TimeSpan Rest = TimeSpan.FromSeconds(10);

    public static int Run() => GameProgram.Run("Quendrix Bench", static stage =>
    {
        var pictures = new PictureCounter();
        stage.Kept.Add(new Element { Place = Place.Fill, Children = [new PageGround(), new Page(), pictures] });
        Task.Run(() => Measure(stage, pictures));
    });

    private static async Task Measure(Stage stage, PictureCounter pictures)
    {
        using var process = Process.GetCurrentProcess();
        while (pictures.Count == 0) await Task.Delay(1);
        Console.WriteLine($"first picture after {(pictures.First - process.StartTime).TotalMilliseconds:0} ms");
        await Task.Delay(2000);

        process.Refresh();
        var (drawn, busy) = (pictures.Count, process.TotalProcessorTime);
        await Task.Delay(Rest);
        process.Refresh();
        Console.WriteLine($"memory {process.WorkingSet64 >> 20} MB");
        Console.WriteLine($"at rest {pictures.Count - drawn} pictures, {(process.TotalProcessorTime - busy) / Rest:P1} of a core");
        stage.Post(stage.Quit);
    }

    private sealed class PictureCounter : Element
    {
        public int Count { get; private set; }

        public DateTime First { get; private set; }

        protected override void Draw(SKCanvas canvas, Vector2 size)
        {
            if (Count == 0) First = DateTime.Now;
            Count++;
        }
    }
}
