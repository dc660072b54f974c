using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quendrix.Engine.Solids;

/// <summary>A mesh as a far light sees it: tells which places the light reaches.</summary>
internal sealed unsafe class DepthMap : IDisposable
{
    private const float Away = 5000;
    private const int Lanes = 8;

    /// <summary>Not the garbage collector's, which would keep the room: a building needs 45 MB for a moment.</summary>
    private readonly float* nearness;
    private readonly View view;
    private readonly int size;
    private readonly int stride;
    private readonly float slack;

    public DepthMap(Mesh mesh, Vector3 towardsLight, int size)
    {
        this.size = size;
        stride = size + Lanes;
        var radius = (mesh.Bounds.Max - mesh.Bounds.Min).Length() / 2 + 0.5f;
        slack = 0.1f + 2 * radius / size;
        var middle = mesh.Bounds.Center;
        var camera = new Camera(middle + towardsLight * Away, middle, float.RadiansToDegrees(2 * MathF.Atan(radius / Away)));
        view = new View(camera, new Vector2(size));
        nearness = (float*)NativeMemory.AllocZeroed((nuint)(stride * size), sizeof(float));
        var projection = new Projection();
        projection.Take(mesh, view);
        new Band(null, nearness, stride, size, 0, size).Fill(projection);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool IsLit(Vector3 point)
    {
        var place = view.Project(point);
        if (!(place.X >= 0 && place.X < size && place.Y >= 0 && place.Y < size)) return true;
        return nearness[(int)place.Y * stride + (int)place.X] * (place.Z - slack) <= 1;
    }

    public void Dispose() => NativeMemory.Free(nearness);
}
