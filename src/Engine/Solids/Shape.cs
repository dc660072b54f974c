using System.Numerics;

namespace Quendrix.Engine.Solids;

/// <summary>A face on the screen: how near it is and what colour it has, at any pixel.</summary>
internal readonly struct Shape
{
    /// <summary>What has fewer pixels is too small to blend colours.</summary>
    private const float Speck = 2;

    public readonly int First;
    public readonly int Count;

    /// <summary>The reciprocal of the distance at the middle of the screen's first pixel, and its change to the right and down.</summary>
    public readonly float Near;
    public readonly float NearX;
    public readonly float NearY;

    public readonly bool IsBlended;

    /// <summary>The colour at the first corner, and its change to the right and down.</summary>
    public readonly Vector3 Color;
    public readonly Vector3 ColorX;
    public readonly Vector3 ColorY;

    public Shape(in MeshFace face, in View view, float facing, float[] x, float[] y)
    {
        (First, Count) = (face.First, face.Count);
        // Along a flat face the reciprocal of the distance changes evenly on the screen.
        var scale = -1 / (facing * view.Focus);
        NearX = Vector3.Dot(face.Normal, view.Right) * scale;
        NearY = -Vector3.Dot(face.Normal, view.Up) * scale;
        Near = Vector3.Dot(face.Normal, view.Ahead) * scale * view.Focus - NearX * (view.Center.X - 0.5f) - NearY * (view.Center.Y - 0.5f);
        Color = face.Color;
        if (!face.IsBlended) return;
        var (a, b, c) = (First, First + face.Second, First + face.Third);
        var (bx, by, cx, cy) = (x[b] - x[a], y[b] - y[a], x[c] - x[a], y[c] - y[a]);
        var size = bx * cy - by * cx;
        if (Math.Abs(size) < Speck) return;
        IsBlended = true;
        var (toB, toC) = ((face.Color1 - Color) / size, (face.Color2 - Color) / size);
        ColorX = toB * cy - toC * by;
        ColorY = toC * bx - toB * cx;
    }
}
