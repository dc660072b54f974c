using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Ui;
using SkiaSharp;

namespace Quendrix.Game.Debug;

/// <summary>Keeps what the screen shows in one frame after the other, to find the one that flickers or to make a film.</summary>
internal sealed class CaptureFrameScreen : Element, IEachFrame
{
    private const int iMaxFrame = 30;

    private readonly List<SKImage> frames = [];
    private readonly TaskCompletionSource end = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly string folder = Path.Combine(PictureFolder.Path, "Frames");

    private CaptureFrameScreen()
    {
    }

    /// <summary>The tools go out of the picture first.</summary>
    public static void Start()
    {
        var film = new CaptureFrameScreen();
        if (!DebugTools.Instance.RunAlone("The film", _ => film.Save())) return;
        UIManager.inst!.GetPopup<DebugPopup>()?.Dismiss();
        var stage = Stage.Current;
        stage.Kept.After(1, () => stage.Kept.Add(film));
    }

    public void EachFrame(float seconds)
    {
        var size = Stage!.PixelSize;
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        Stage.Picture.Draw(surface.Canvas);
        // The window has yet to draw the same.
        Stage.Picture.Invalidate();
        frames.Add(surface.Snapshot());
        if (frames.Count < iMaxFrame) return;
        end.SetResult();
        Destroy();
    }

    private async Task<string> Save()
    {
        await end.Task;
        Parallel.ForEach(frames, (frame, _, i) =>
        {
            PictureFolder.Save(frame, Path.Combine(folder, $"{i + 1:00}.png"));
            frame.Dispose();
        });
        return $"{frames.Count} frames are in {folder}";
    }
}
