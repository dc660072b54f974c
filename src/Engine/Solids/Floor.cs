using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>
/// The flat floor that solids stand on, with its middle at the origin. It is painted once from above; as a camera never leans, every row
/// of the screen runs evenly over that picture. For a view that rests it is painted anew, as sharp as the screen.
/// </summary>
public sealed unsafe class Floor : IDisposable
{
    private const int FractionBits = 16;
    private const int BlendBits = 7;

    private readonly Action<SKCanvas> paint;
    private readonly SKColor beyond;
    private readonly SKBitmap[] levels;
    private readonly float pixelsPerMetre;

    /// <param name="paint">Draws in metres: x to the right, and what lies ahead as y.</param>
    /// <param name="reach">How far it goes to each side; the rest has one colour, which it has to end in.</param>
    public Floor(Action<SKCanvas> paint, float reach, float pixelsPerMetre, SKColor beyond)
    {
        (this.paint, this.pixelsPerMetre, this.beyond) = (paint, pixelsPerMetre, beyond);
        var size = (int)(2 * reach * pixelsPerMetre);
        var picture = NewPicture(size, size);
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Clear(beyond);
            canvas.SetMatrix(new SKMatrix(pixelsPerMetre, 0, size / 2f, 0, -pixelsPerMetre, size / 2f, 0, 0, 1));
            paint(canvas);
        }
        levels = [picture, .. SmallerOnes(picture)];
    }

    private uint Beyond => (uint)beyond;

    public void Dispose()
    {
        foreach (var level in levels) level.Dispose();
    }

    /// <summary>Draws what a view shows of it with all edges sharp.</summary>
    internal SKBitmap Draw(in View view)
    {
        var picture = NewPicture((int)view.Size.X, (int)view.Size.Y);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(beyond);
        var (right, down) = (view.Right * view.Focus + view.Ahead * view.Center.X, view.Ahead * view.Center.Y - view.Up * view.Focus);
        canvas.SetMatrix(new SKMatrix(right.X, right.Z, -Vector3.Dot(right, view.Eye), down.X, down.Z, -Vector3.Dot(down, view.Eye),
            view.Ahead.X, view.Ahead.Z, -Vector3.Dot(view.Ahead, view.Eye)));
        paint(canvas);
        return picture;
    }

    /// <summary>Paints what a view shows of the floor in one row of its screen.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void PaintRow(in View view, int y, uint* row, int width)
    {
        var down = view.Ahead.Y * view.Focus + view.Up.Y * (view.Center.Y - y - 0.5f);
        if (down >= 0)
        {
            new Span<uint>(row, width).Fill(Beyond);
            return;
        }
        var reach = -view.Eye.Y / down;
        var start = view.Eye + (view.Ahead * view.Focus + view.Up * (view.Center.Y - y - 0.5f) + view.Right * (0.5f - view.Center.X)) * reach;
        var step = new Vector2(view.Right.X, -view.Right.Z) * reach * pixelsPerMetre;
        var level = Math.Clamp((int)MathF.Round(MathF.Log2(step.Length() * 1.2f)), 0, levels.Length - 1);
        var shrink = 1f / (1 << level);
        var picture = levels[level];
        var at = new Vector2(start.X, -start.Z) * pixelsPerMetre * shrink + new Vector2(picture.Width, picture.Height) / 2 - new Vector2(0.5f);
        step *= shrink;
        var (from, to) = Inside(at.X, step.X, picture.Width - 2, 0, width);
        (from, to) = Inside(at.Y, step.Y, picture.Height - 2, from, to);
        new Span<uint>(row, from).Fill(Beyond);
        Sample(picture, at + step * from, step, row + from, to - from);
        new Span<uint>(row + to, width - to).Fill(Beyond);
    }

    /// <summary>From which pixel to which a coordinate stays within the picture.</summary>
    private static (int From, int To) Inside(float at, float step, float limit, int from, int to)
    {
        if (Math.Abs(step) < 1e-6f) return at >= 0 && at < limit ? (from, to) : (from, from);
        var (enters, leaves) = step > 0 ? (-at / step, (limit - at) / step) : ((limit - at) / step, -at / step);
        if (enters > 0) from = Math.Clamp((int)MathF.Ceiling(Math.Min(enters, to) + 0.01f), from, to);
        return (from, Math.Clamp((int)Math.Clamp(leaves - 0.01f, 0, to), from, to));
    }

    /// <summary>Blends the four pixels around each place.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Sample(SKBitmap picture, Vector2 at, Vector2 step, uint* row, int count)
    {
        const float one = 1 << FractionBits;
        const int mask = (1 << BlendBits) - 1;
        var pixels = (byte*)picture.GetPixels();
        var stride = picture.RowBytes;
        var (u, v) = ((int)(at.X * one), (int)(at.Y * one));
        var (du, dv) = ((int)(step.X * one), (int)(step.Y * one));
        for (var i = 0; i < count; i++, u += du, v += dv)
        {
            var place = pixels + (long)(v >> FractionBits) * stride + (u >> FractionBits) * 4;
            var upper = Vector128.WidenLower(Vector128.CreateScalarUnsafe(*(ulong*)place).AsByte()).AsInt16();
            var lower = Vector128.WidenLower(Vector128.CreateScalarUnsafe(*(ulong*)(place + stride)).AsByte()).AsInt16();
            var across = Vector128.Create((short)(v >> FractionBits - BlendBits & mask));
            var mixed = upper + ((lower - upper) * across >> BlendBits);
            var along = Vector128.Create((short)(u >> FractionBits - BlendBits & mask));
            var right = Vector128.Shuffle(mixed.AsInt64(), Vector128.Create(1L, 1L)).AsInt16();
            mixed += (right - mixed) * along >> BlendBits;
            row[i] = Vector128.Narrow(mixed.AsUInt16(), mixed.AsUInt16()).AsUInt32().ToScalar();
        }
    }

    private static SKBitmap NewPicture(int width, int height) =>
        new(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));

    private static IEnumerable<SKBitmap> SmallerOnes(SKBitmap picture)
    {
        while (picture.Width > 64)
        {
            var half = NewPicture(picture.Width / 2, picture.Height / 2);
            Halve(picture, half);
            yield return picture = half;
        }
    }

    private static void Halve(SKBitmap from, SKBitmap to)
    {
        var source = (uint*)from.GetPixels();
        var target = (uint*)to.GetPixels();
        for (var y = 0; y < to.Height; y++)
            PixelMeans.Halve(source + 2 * y * from.Width, source + (2 * y + 1) * from.Width, target + y * to.Width, to.Width);
    }
}
