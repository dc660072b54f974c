using Quendrix.Engine.Layout;

namespace Quendrix.Game.Debug;

/// <summary>How fast the game runs here, on what, and how much memory it takes.</summary>
internal sealed class TestSystemInfo : InfoLine
{
    private const double Frequency = 0.5;

    private int frames;
    private long since;
    private double sumOfRates;
    private int rates;

    public TestSystemInfo() => (Place, Text) = (Place.BottomLeft(84, 0, 1300, 44), "-");

    public override void EachFrame(float seconds)
    {
        frames++;
        if (since == 0) since = Stage!.Time.GetTimestamp();
        var passed = Stage!.Time.GetElapsedTime(since).TotalSeconds;
        if (passed < Frequency) return;
        var rate = frames / passed;
        (sumOfRates, rates) = (sumOfRates + rate, rates + 1);
        Text = $"{rate:0} fps, {1000 / rate:0.0} ms each, {sumOfRates / rates:0} on average, " +
            $"{GC.GetTotalMemory(forceFullCollection: false) >> 20} of {Environment.WorkingSet >> 20} MB, {Stage.Services.Desktop.Hardware}";
        (frames, since) = (0, Stage.Time.GetTimestamp());
    }
}
