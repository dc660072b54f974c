using System.Diagnostics;
using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>
/// Shows solids on a floor. While anything moves each frame is painted anew; as soon as it rests, a picture with fine edges is made
/// beside the game, and kept until something changes.
/// </summary>
public abstract class SolidView : Element, IEachFrame
{
    private const float SecondsToRest = 0.1f;
    private const int FineAtRest = 4;
    private const int FineInMotion = 2;

    /// <summary>Where painting a frame takes longer, as many milliseconds, edges are rough while things move.</summary>
    private const double LongestPainting = 5;

    private readonly SolidPainter painter = new();
    private readonly PixelPage page = new();
    private PixelPage? finePage;
    private View shown;
    private float stillFor;
    private int version;
    private int paintedVersion = -1;
    private int fineVersion = -1;
    private Floor? floorInWork;
    private bool isHasty;

    protected SolidView() => CatchesPointer = true;

    /// <summary>What is on the screen has its fine edges.</summary>
    public virtual bool IsFine => fineVersion == version && floorInWork is null;

    /// <summary>What the camera shows in this element's own units, from its upper left corner.</summary>
    protected View View => new(Camera, ActualSize) { Center = Center };

    protected abstract Camera Camera { get; }

    /// <summary>The place that the camera looks at, from the upper left corner.</summary>
    protected virtual Vector2 Center => ActualSize / 2;

    protected Floor? Floor { get; private set; }

    protected IReadOnlyList<Mesh> Meshes { get; private set; } = [];

    public virtual void EachFrame(float seconds)
    {
        stillFor = version == paintedVersion ? stillFor + seconds : 0;
        if (stillFor >= SecondsToRest && fineVersion != version && floorInWork is null && Floor is not null) PaintFine();
    }

    /// <summary>Without a floor nothing is seen. The one before is disposed of.</summary>
    protected void Show(Floor? floor, IReadOnlyList<Mesh> meshes)
    {
        if (Floor != floor && Floor != floorInWork) Floor?.Dispose();
        (Floor, Meshes) = (floor, meshes);
        Changed();
        if (floor is null) finePage?.Dispose();
    }

    /// <summary>The camera moved, or what it shows did.</summary>
    protected void Changed()
    {
        version++;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (Floor is null) return;
        var matrix = canvas.TotalMatrix;
        var scale = Stage!.PixelsPerUnit;
        var view = View.Magnified(scale) with { Size = new Vector2(MathF.Ceiling(size.X * scale), MathF.Ceiling(size.Y * scale)) };
        if (shown != view) (shown, version) = (view, version + 1);
        if (fineVersion != version && paintedVersion != version) PaintMoving(view, Floor);
        canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(matrix.TransX), MathF.Round(matrix.TransY)));
        (fineVersion == version ? finePage! : page).Draw(canvas);
        canvas.SetMatrix(matrix);
    }

    /// <summary>Pixels take much memory. Those with fine edges stay, or edges would be rough for a moment when this is shown again.</summary>
    protected override void OnHidden()
    {
        paintedVersion = -1;
        page.Dispose();
        base.OnHidden();
    }

    protected override void OnDestroyed()
    {
        painter.Dispose();
        base.OnDestroyed();
    }

    private void PaintMoving(in View view, Floor floor)
    {
        var start = Stopwatch.GetTimestamp();
        page.Paint(painter, view, floor, Meshes, isHasty ? 1 : FineInMotion, isStill: false);
        isHasty |= Stopwatch.GetElapsedTime(start).TotalMilliseconds > LongestPainting;
        paintedVersion = version;
    }

    private void PaintFine()
    {
        var (view, floor, meshes, now) = (shown, Floor!, Meshes, version);
        floorInWork = floor;
        isHasty = false;
        WorkOut(() =>
        {
            using var own = new SolidPainter();
            var fine = new PixelPage();
            fine.Paint(own, view, floor, meshes, FineAtRest, isStill: true);
            return fine;
        }, fine =>
        {
            floorInWork = null;
            if (floor != Floor) floor.Dispose();
            if (now != version)
            {
                fine.Dispose();
                return;
            }
            finePage?.Dispose();
            (finePage, fineVersion) = (fine, now);
            Redraw();
        });
    }
}
