using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quendrix.Engine.Solids;

/// <summary>Paints meshes on a floor into pixels, some rows at a time and on several processors, without a graphics card.</summary>
public sealed unsafe class SolidPainter : IDisposable
{
    /// <summary>So many rows of a large screen fit into a processor's own memory.</summary>
    private const int BandRows = 32;

    private readonly List<Projection> projections = [];
    private readonly ConcurrentBag<Scratch> scratches = [];

    /// <param name="pixels">Blue, green, red and a byte that says opaque, row by row.</param>
    /// <param name="stride">Pixels from one row to the next.</param>
    /// <param name="fineness">1, or with fine edges 2 or 4: so many pixels across and down are worked out for each.</param>
    public void Paint(in View view, Floor floor, IReadOnlyList<Mesh> meshes, uint* pixels, int stride, int fineness = 1)
    {
        while (projections.Count < meshes.Count) projections.Add(new Projection());
        var (fine, width, height) = (view.Magnified(fineness), (int)view.Size.X, (int)view.Size.Y);
        var rows = BandRows / fineness;
        Parallel.For(0, meshes.Count, i => projections[i].Take(meshes[i], fine));
        Parallel.For(0, (height + rows - 1) / rows, band =>
        {
            var (top, bottom) = (band * rows, Math.Min(height, (band + 1) * rows));
            if (!scratches.TryTake(out var scratch)) scratch = new Scratch();
            PaintBand(fine, floor, meshes.Count, scratch, top * fineness, bottom * fineness);
            for (var y = top; y < bottom; y++) scratch.CopyRow((y - top) * fineness, fineness, pixels + y * stride, width);
            scratches.Add(scratch);
        });
    }

    public void Dispose()
    {
        while (scratches.TryTake(out var scratch)) scratch.Dispose();
    }

    private void PaintBand(in View view, Floor floor, int count, Scratch scratch, int top, int bottom)
    {
        var width = (int)view.Size.X;
        scratch.Begin(width, bottom - top);
        for (var y = top; y < bottom; y++) floor.PaintRow(view, y, scratch.Pixels + (y - top) * scratch.Stride, width);
        var band = new Band(scratch.Pixels, scratch.Nearness, scratch.Stride, width, top, bottom);
        for (var i = 0; i < count; i++) band.Fill(projections[i]);
    }

    /// <summary>The memory that one processor works in.</summary>
    private sealed class Scratch : IDisposable
    {
        private const int Lanes = 8;

        private int room;

        public uint* Pixels { get; private set; }

        public float* Nearness { get; private set; }

        public int Stride { get; private set; }

        public void Begin(int width, int rows)
        {
            Stride = (width + Lanes - 1) / Lanes * Lanes + Lanes;
            if (room < Stride * rows)
            {
                Dispose();
                room = Stride * rows;
                Pixels = (uint*)NativeMemory.AlignedAlloc((nuint)room * 4, 64);
                Nearness = (float*)NativeMemory.AlignedAlloc((nuint)room * 4, 64);
            }
            new Span<float>(Nearness, Stride * rows).Clear();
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
            Pixels = null;
            Nearness = null;
            room = 0;
        }
    }
}
