using System.Diagnostics;
using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Platform;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Ui.Style;
using Quendrix.Showcase;
using static Quendrix.Model.Live.MatchRecordEvent.Event;

namespace Quendrix.Bench;

/// <summary>Plays ball after ball beside a full page in a real window, and tells how smooth that is and what it costs.</summary>
internal static class FieldInPlay
{
    private static readonly TimeSpan Span = TimeSpan.FromSeconds(30);

    public static int Run() => GameProgram.Run("Quendrix Bench", static stage =>
    {
        var match = new Match();
        stage.Kept.Add(new Element { Place = Place.Fill, Children = [new PageGround(), new Page(), match] });
        Task.Run(() => Measure(stage, match));
    });

    private static async Task Measure(Stage stage, Match match)
    {
        using var process = Process.GetCurrentProcess();
        await Task.Delay(3000);
        process.Refresh();
        var (frames, busy) = (match.Frames, process.TotalProcessorTime);
        await Task.Delay(Span);
        process.Refresh();
        Console.WriteLine($"{(match.Frames - frames) / Span.TotalSeconds:0} frames a second, {(process.TotalProcessorTime - busy) / Span:P1} of a core");
        stage.Post(stage.Quit);
    }

    private sealed class Match : Element, IEachFrame
    {
        private readonly LiveMatch2DContent field = new();
        private int balls;

        public Match()
        {
            Place = Place.Left(1000, margin: 40, x: 40);
            Add(field);
        }

        public int Frames { get; private set; }

        public void EachFrame(float seconds)
        {
            Frames++;
            if (field.IsPlaying) return;
            field.Play((balls++ % 4) switch
            {
                0 => SampleBall.Of(FILDER_CATCH_BALL_ON_GROUND, 2),
                1 => SampleBall.Of(BALL_HIT_BOUNDARY),
                2 => SampleBall.Of(BATSMAN_OUT_CAUGHT),
                _ => SampleBall.Of(BALL_OUT_OF_FIELD),
            });
        }
    }
}
