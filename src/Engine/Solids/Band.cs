using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Quendrix.Engine.Solids;

/// <summary>Some rows of a picture while shapes are filled into them: the nearest one shows.</summary>
internal readonly unsafe ref struct Band(uint* pixels, float* nearness, int stride, int width, int top, int bottom)
{
    private const int Lanes = 8;
    private const int MostCorners = 16;

    private static readonly Vector256<float> Steps = Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7);
    private static readonly Vector256<int> Places = Vector256.Create(0, 1, 2, 3, 4, 5, 6, 7);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Fill(Projection projection)
    {
        var rows = projection.Rows;
        for (var i = 0; i < projection.Count; i++)
            if (rows[i].Top < bottom && rows[i].Bottom > top)
                Fill(projection.Shapes[i], projection, Math.Max(top, rows[i].Top), Math.Min(bottom, rows[i].Bottom));
    }

    [SkipLocalsInit]
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Fill(in Shape shape, Projection projection, int first, int end)
    {
        // The corners go round like a clock's hand: edges that go up lie at the left, the others at the right.
        var lefts = stackalloc Edge[MostCorners];
        var rights = stackalloc Edge[MostCorners];
        var (leftCount, rightCount) = (0, 0);
        var xs = projection.X;
        var ys = projection.Y;
        var last = shape.First + shape.Count - 1;
        var (fromX, fromY) = (xs[last], ys[last]);
        for (var i = shape.First; i <= last; i++)
        {
            var (toX, toY) = (xs[i], ys[i]);
            // Always counted from the upper end, so that neighbours that share the edge leave no gap.
            if (toY < fromY) lefts[leftCount++] = new Edge(toX, toY, (fromX - toX) / (fromY - toY));
            else if (toY > fromY) rights[rightCount++] = new Edge(fromX, fromY, (toX - fromX) / (toY - fromY));
            (fromX, fromY) = (toX, toY);
        }
        if (leftCount == 0 || rightCount == 0) return;
        var flat = shape.IsBlended ? default : Vector256.Create(Pack(shape.Color));
        var nearStep = Vector256.Create(shape.NearX * Lanes);
        for (var y = first; y < end; y++)
        {
            var middle = y + 0.5f;
            var left = lefts[0].At(middle);
            for (var i = 1; i < leftCount; i++) left = Math.Max(left, lefts[i].At(middle));
            var right = rights[0].At(middle);
            for (var i = 1; i < rightCount; i++) right = Math.Min(right, rights[i].At(middle));
            var from = (int)(Math.Clamp(left, 0, width) + 0.5f);
            var to = (int)(Math.Clamp(right, 0, width) + 0.5f);
            if (from >= to) continue;
            var near = Vector256.Create(shape.Near + shape.NearX * from + shape.NearY * y) + Steps * shape.NearX;
            var row = (y - top) * stride;
            if (!shape.IsBlended) FillRow(row + from, to - from, near, nearStep, flat);
            else
            {
                var color = shape.Color + shape.ColorX * (from + 0.5f - xs[shape.First]) + shape.ColorY * (middle - ys[shape.First]);
                BlendRow(row + from, to - from, near, nearStep, color, shape.ColorX);
            }
        }
    }

    private static uint Pack(Vector3 color) => 0xFF000000 | (uint)color.X << 16 | (uint)color.Y << 8 | (uint)color.Z;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void FillRow(int start, int count, Vector256<float> near, Vector256<float> step, Vector256<uint> color)
    {
        for (var i = 0; i < count; i += Lanes, near += step)
        {
            var shows = Shows(start + i, count - i, near);
            Set(start + i, shows, near, color);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void BlendRow(int start, int count, Vector256<float> near, Vector256<float> step, Vector3 color, Vector3 change)
    {
        var (red, green, blue) = (Ramp(color.X, change.X), Ramp(color.Y, change.Y), Ramp(color.Z, change.Z));
        var (redStep, greenStep, blueStep) = (Vector256.Create(change.X * Lanes), Vector256.Create(change.Y * Lanes), Vector256.Create(change.Z * Lanes));
        for (var i = 0; i < count; i += Lanes, near += step, red += redStep, green += greenStep, blue += blueStep)
        {
            var shows = Shows(start + i, count - i, near);
            var mixed = Vector256.Create(0xFF000000u) | Whole(red) << 16 | Whole(green) << 8 | Whole(blue);
            Set(start + i, shows, near, mixed);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<float> Ramp(float start, float change) => Vector256.Create(start) + Steps * change;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<uint> Whole(Vector256<float> channel) =>
        Vector256.ConvertToInt32Native(Vector256.Min(Vector256.Max(channel, Vector256<float>.Zero), Vector256.Create(255f))).AsUInt32();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Vector256<float> Shows(int place, int left, Vector256<float> near) =>
        Vector256.GreaterThan(near, Vector256.Load(nearness + place)) & Vector256.LessThan(Places, Vector256.Create(left)).AsSingle();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Set(int place, Vector256<float> shows, Vector256<float> near, Vector256<uint> color)
    {
        Vector256.ConditionalSelect(shows, near, Vector256.Load(nearness + place)).Store(nearness + place);
        if (pixels is null) return;
        Vector256.ConditionalSelect(shows.AsUInt32(), color, Vector256.Load(pixels + place)).Store(pixels + place);
    }

    private readonly struct Edge(float x, float y, float slope)
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public float At(float row) => x + (row - y) * slope;
    }
}
