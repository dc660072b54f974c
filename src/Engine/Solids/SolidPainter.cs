using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quendrix.Engine.Solids;

/// <summary>Paints meshes on a floor into pixels, some rows at a time and on several processors, without a graphics card.</summary>
public sealed unsafe class SolidPainter : IDisposable
{
    /// <summary>So many rows of a large screen fit into a processor's own memory.</summary>
    private const int BandRows = 32;

    private readonly List<Projection> projections = [];
    private readonly ConcurrentBag<Scratch> scratches = [];

    /// <summary>A picture with fine edges. Where the floor is transparent, it is too.</summary>
    public static SKImage Photograph(in View view, Floor floor, IReadOnlyList<Mesh> meshes)
    {
        var picture = new SKBitmap(new SKImageInfo((int)view.Size.X, (int)view.Size.Y, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var painter = new SolidPainter();
        painter.Paint(view, floor, meshes, (uint*)picture.GetPixels(), picture.Width, fineness: 4, isStill: true);
        picture.SetImmutable();
        return SKImage.FromBitmap(picture);
    }

    /// <param name="pixels">Blue, green, red and a byte that says opaque, row by row.</param>
    /// <param name="stride">Pixels from one row to the next.</param>
    /// <param name="fineness">1, or with fine edges 2 or 4: so many pixels across and down are worked out for each.</param>
    /// <param name="isStill">The floor gets its sharpest edges too, which takes longer than a frame.</param>
    public void Paint(in View view, Floor floor, IReadOnlyList<Mesh> meshes, uint* pixels, int stride, int fineness, bool isStill)
    {
        while (projections.Count < meshes.Count) projections.Add(new Projection());
        var (plain, fine, width, height) = (view, view.Magnified(fineness), (int)view.Size.X, (int)view.Size.Y);
        var rows = BandRows / fineness;
        using var still = isStill ? floor.Draw(view) : null;
        Parallel.For(0, meshes.Count, i => projections[i].Take(meshes[i], fine));
        Parallel.For(0, (height + rows - 1) / rows, band =>
        {
            var (top, bottom) = (band * rows, Math.Min(height, (band + 1) * rows));
            if (!scratches.TryTake(out var scratch)) scratch = new Scratch();
            scratch.Begin(width * fineness, (bottom - top) * fineness);
            for (var y = top; y < bottom; y++)
            {
                if (still is null) floor.PaintRow(plain, y, scratch.Line, width);
                scratch.SpreadRow(still is null ? scratch.Line : (uint*)still.GetAddress(0, y), (y - top) * fineness, fineness, width);
            }
            var shapes = new Band(scratch.Pixels, scratch.Nearness, scratch.Stride, width * fineness, top * fineness, bottom * fineness);
            for (var i = 0; i < meshes.Count; i++) shapes.Fill(projections[i]);
            for (var y = top; y < bottom; y++) scratch.CopyRow((y - top) * fineness, fineness, pixels + y * stride, width);
            scratches.Add(scratch);
        });
    }

    public void Dispose()
    {
        while (scratches.TryTake(out var scratch)) scratch.Dispose();
    }

    /// <summary>The memory that one processor works in.</summary>
    private sealed class Scratch : IDisposable
    {
        private const int Lanes = 8;

        private int room;

        public uint* Pixels { get; private set; }

        public float* Nearness { get; private set; }

        public int Stride { get; private set; }

        /// <summary>A row of the screen's own size.</summary>
        public uint* Line { get; private set; }

        public void Begin(int width, int rows)
        {
            Stride = (width + Lanes - 1) / Lanes * Lanes + Lanes;
            if (room < Stride * (rows + 1))
            {
                Dispose();
                room = Stride * (rows + 1);
                Pixels = (uint*)NativeMemory.AlignedAlloc((nuint)room * 4, 64);
                Nearness = (float*)NativeMemory.AlignedAlloc((nuint)room * 4, 64);
            }
            Line = Pixels + Stride * rows;
            new Span<float>(Nearness, Stride * rows).Clear();
        }

        /// <summary>Begins some rows with a row of the screen's own size.</summary>
        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        public void SpreadRow(uint* source, int row, int fineness, int width)
        {
            var first = Pixels + row * Stride;
            if (fineness == 1)
            {
                new Span<uint>(source, width).CopyTo(new Span<uint>(first, width));
                return;
            }
            for (var x = 0; x < width; x++)
                for (var i = 0; i < fineness; i++) first[x * fineness + i] = source[x];
            for (var i = 1; i < fineness; i++)
                new Span<uint>(first, width * fineness).CopyTo(new Span<uint>(first + i * Stride, width * fineness));
        }

        /// <summary>Brings a row to the size of the screen.</summary>
        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        public void CopyRow(int row, int fineness, uint* target, int width)
        {
            var from = Pixels + row * Stride;
            switch (fineness)
            {
                case 1:
                    new Span<uint>(from, width).CopyTo(new Span<uint>(target, width));
                    break;
                case 2:
                    PixelMeans.Halve(from, from + Stride, target, width);
                    break;
                default:
                    PixelMeans.Halve(from, from + Stride, from, 2 * width);
                    PixelMeans.Halve(from + 2 * Stride, from + 3 * Stride, from + Stride, 2 * width);
                    PixelMeans.Halve(from, from + Stride, target, width);
                    break;
            }
        }

        public void Dispose()
        {
            NativeMemory.AlignedFree(Pixels);
            NativeMemory.AlignedFree(Nearness);
            Pixels = Line = null;
            Nearness = null;
            room = 0;
        }
    }
}
