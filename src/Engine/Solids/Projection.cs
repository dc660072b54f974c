using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Quendrix.Engine.Solids;

/// <summary>What a view shows of a mesh: its faces that look at the eye, as shapes on the screen.</summary>
internal sealed class Projection
{
    /// <summary>What is nearer than this is left out.</summary>
    private const float Nearest = 2;

    private float[] x = [];
    private float[] y = [];
    private float[] nearness = [];

    public Shape[] Shapes { get; private set; } = [];

    /// <summary>From which row to which each shape reaches, apart from the shapes, as most are passed over by that alone.</summary>
    public (short Top, short Bottom)[] Rows { get; private set; } = [];

    public int Count { get; private set; }

    public ReadOnlySpan<float> X => x;

    public ReadOnlySpan<float> Y => y;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Take(Mesh mesh, in View view)
    {
        Count = 0;
        if (x.Length < mesh.X.Length) (x, y, nearness) = (new float[mesh.X.Length], new float[mesh.X.Length], new float[mesh.X.Length]);
        if (Shapes.Length < mesh.Faces.Length) (Shapes, Rows) = (new Shape[mesh.Faces.Length], new (short, short)[mesh.Faces.Length]);
        PlaceCorners(mesh, view);
        var (width, height) = (view.Size.X, view.Size.Y);
        var faces = mesh.Faces;
        for (var i = 0; i < faces.Length; i++)
        {
            ref readonly var face = ref faces[i];
            var facing = Vector3.Dot(face.Normal, view.Eye) - face.Offset;
            if (facing <= 0) continue;
            float left = float.MaxValue, right = float.MinValue, top = float.MaxValue, bottom = float.MinValue, least = float.MaxValue;
            for (var c = face.First; c < face.First + face.Count; c++)
            {
                (left, right) = (Math.Min(left, x[c]), Math.Max(right, x[c]));
                (top, bottom) = (Math.Min(top, y[c]), Math.Max(bottom, y[c]));
                least = Math.Min(least, nearness[c]);
            }
            if (least <= 0 || right <= 0 || left >= width || bottom <= 0 || top >= height) continue;
            var (first, end) = ((int)(Math.Max(0, top) + 0.5f), (int)(Math.Min(height, bottom) + 0.5f));
            if (first >= end || (int)(left + 0.5f) >= (int)(right + 0.5f) && left >= 0) continue;
            Rows[Count] = ((short)first, (short)end);
            Shapes[Count++] = new Shape(face, view, facing, x, y);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void PlaceCorners(Mesh mesh, in View view)
    {
        var (right, up, ahead) = (view.Right * view.Focus, view.Up * -view.Focus, view.Ahead);
        for (var i = 0; i < mesh.X.Length; i += Mesh.Lanes)
        {
            var wx = Vector256.Create(mesh.X, i) - Vector256.Create(view.Eye.X);
            var wy = Vector256.Create(mesh.Y, i) - Vector256.Create(view.Eye.Y);
            var wz = Vector256.Create(mesh.Z, i) - Vector256.Create(view.Eye.Z);
            var distance = wx * ahead.X + wy * ahead.Y + wz * ahead.Z;
            var near = Vector256.ConditionalSelect(Vector256.GreaterThan(distance, Vector256.Create(Nearest)),
                Vector256<float>.One / distance, Vector256<float>.Zero);
            ((wx * right.X + wy * right.Y + wz * right.Z) * near + Vector256.Create(view.Center.X)).CopyTo(x, i);
            ((wx * up.X + wy * up.Y + wz * up.Z) * near + Vector256.Create(view.Center.Y)).CopyTo(y, i);
            near.CopyTo(nearness, i);
        }
    }
}
