using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Debug;

/// <summary>How fast the game runs here, on what, and how much memory it takes.</summary>
internal sealed class SystemInfo : Panel, IEachFrame, IOneOfAKind
{
    private const double Frequency = 0.5;

    private readonly Label text = new() { Style = Lettering.Note with { Color = Ink.White }, Text = "-" };
    private int frames;
    private long since;
    private double sumOfRates;
    private int rates;

    private SystemInfo()
    {
        Place = Place.BottomLeft(84, 0, 1300, 44);
        Order = 40;
        IgnoresPointer = true;
        Fill = Surface.Deep;
        Flow = new RowFlow { Padding = new Insets(16, 6), Vertical = Align.Center };
        Add(text);
    }

    public static void Toggle()
    {
        if (Engine.Stage.Current.The<SystemInfo>() is { } shown) shown.Destroy();
        else Engine.Stage.Current.Kept.Add(new SystemInfo());
    }

    public void EachFrame(float seconds)
    {
        frames++;
        if (since == 0) since = Stage!.Time.GetTimestamp();
        var passed = Stage!.Time.GetElapsedTime(since).TotalSeconds;
        if (passed < Frequency) return;
        var rate = frames / passed;
        (sumOfRates, rates) = (sumOfRates + rate, rates + 1);
        text.Text = $"{rate:0} fps, {1000 / rate:0.0} ms each, {sumOfRates / rates:0} on average, " +
            $"{GC.GetTotalMemory(forceFullCollection: false) >> 20} of {Environment.WorkingSet >> 20} MB, {Stage.Services.Desktop.Hardware}";
        (frames, since) = (0, Stage.Time.GetTimestamp());
    }
}
