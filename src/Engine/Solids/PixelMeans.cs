using System.Runtime.CompilerServices;

namespace Quendrix.Engine.Solids;

/// <summary>Makes one pixel out of each square of four.</summary>
internal static unsafe class PixelMeans
{
    private const uint Even = 0x00FF00FF;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Halve(uint* upper, uint* lower, uint* target, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var (a, b, c, d) = (upper[2 * i], upper[2 * i + 1], lower[2 * i], lower[2 * i + 1]);
            var even = (a & Even) + (b & Even) + (c & Even) + (d & Even) + 0x00020002;
            var odd = (a >> 8 & Even) + (b >> 8 & Even) + (c >> 8 & Even) + (d >> 8 & Even) + 0x00020002;
            target[i] = even >> 2 & Even | (odd >> 2 & Even) << 8;
        }
    }
}
