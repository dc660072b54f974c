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

    private readonly SolidPainter painter = new();
    private readonly PixelPage page = new();
    private PixelPage? finePage;
    private View shown;
    private float stillFor;
    private int version;
    private int paintedVersion = -1;
    private int fineVersion = -1;
    private bool isPaintingFine;

    protected SolidView() => CatchesPointer = true;

    /// <summary>There is a first picture.</summary>
    public bool IsPainted => paintedVersion >= 0;

    /// <summary>What is on the screen has its fine edges.</summary>
    public bool IsFine => fineVersion == version && !isPaintingFine;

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
        if (stillFor >= SecondsToRest && fineVersion != version && !isPaintingFine && Floor is not null) PaintFine();
    }

    protected void Show(Floor floor, IReadOnlyList<Mesh> meshes)
    {
        (Floor, Meshes) = (floor, meshes);
        Changed();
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
        if (fineVersion != version && paintedVersion != version)
        {
            page.Paint(painter, view, Floor, Meshes, 1);
            paintedVersion = version;
        }
        canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(matrix.TransX), MathF.Round(matrix.TransY)));
        (fineVersion == version ? finePage! : page).Draw(canvas);
        canvas.SetMatrix(matrix);
    }

    protected override void OnDestroyed()
    {
        painter.Dispose();
        base.OnDestroyed();
    }

    private void PaintFine()
    {
        var (view, floor, meshes, stage, now) = (shown, Floor!, Meshes, Stage!, version);
        isPaintingFine = true;
        Task.Run(() =>
        {
            using var own = new SolidPainter();
            var fine = new PixelPage();
            fine.Paint(own, view, floor, meshes, FineAtRest);
            stage.Post(() =>
            {
                isPaintingFine = false;
                if (now != version) return;
                (finePage, fineVersion) = (fine, now);
                Redraw();
            });
        });
    }
}
