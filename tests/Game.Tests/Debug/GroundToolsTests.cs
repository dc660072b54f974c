using Quendrix.Game.Ground.Scene;
using SkiaSharp;

namespace Quendrix.Game.Tests.Debug;

public sealed class GroundToolsTests
{
    [Fact]
    public void The_ground_is_seen_from_the_inside_and_photographed()
    {
        using var game = DebugGame.Open("Ground");
        game.Press("Picture of my ground");
        game.WaitUntil(static () => DebugGame.LastWords.StartsWith("1 pictures are in"));
        Assert.True(new FileInfo(Path.Combine(game.Folder, "Pictures", "Ground.png")).Length > 50_000);
        game.Press("From the inside");
        Look("inside");
        game.Press("10");
        game.Press("zoom_out");
        Look("ground");
        game.Resize(1024, 768);
        Look("ground-1024");

        void Look(string name)
        {
            game.Pass(2);
            game.WaitUntil(() =>
            {
                game.Picture($"debug-{name}");
                return game.Find<MainGround3D>().IsFine;
            });
            game.Picture($"debug-{name}");
        }
    }

    [Fact]
    public void The_screen_is_filmed_without_the_tools()
    {
        using var game = DebugGame.Open("Ground");
        game.Press("Film the screen");
        game.WaitUntil(static () => DebugGame.LastWords.StartsWith("30 frames are in"));
        using var frame = SKBitmap.Decode(Path.Combine(game.Folder, "Pictures", "Frames", "30.png"));
        using var screen = game.Snapshot();
        Assert.Equal((screen.Width, screen.Height), (frame.Width, frame.Height));
        Assert.True(screen.Pixels.Zip(frame.Pixels).Count(static pair => pair.First != pair.Second) < screen.Pixels.Length / 100);
    }
}
