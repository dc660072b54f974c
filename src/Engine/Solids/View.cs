using System.Numerics;
using System.Runtime.CompilerServices;

namespace Quendrix.Engine.Solids;

/// <summary>What a camera sees on a screen of some size. Places on it are pixels from the upper left corner, y down.</summary>
public readonly record struct View
{
    public View(Camera camera, Vector2 size)
    {
        Size = size;
        Eye = camera.Position;
        Ahead = Vector3.Normalize(camera.LookAt - camera.Position);
        Right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, Ahead));
        Up = Vector3.Cross(Ahead, Right);
        Center = size / 2;
        Focus = size.Y / 2 / MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2));
    }

    public Vector2 Size { get; init; }

    public Vector3 Eye { get; }

    public Vector3 Ahead { get; }

    public Vector3 Right { get; }

    public Vector3 Up { get; }

    /// <summary>Where the camera looks at.</summary>
    public Vector2 Center { get; init; }

    /// <summary>How many pixels a metre takes, a metre ahead.</summary>
    public float Focus { get; private init; }

    /// <summary>This view with several pixels in place of each.</summary>
    public View Magnified(float times) => this with { Size = Size * times, Center = Center * times, Focus = Focus * times };

    /// <summary>The place on the screen, and as z how far ahead it is; what isn't ahead can't be seen.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector3 Project(Vector3 point)
    {
        var way = point - Eye;
        var distance = Vector3.Dot(way, Ahead);
        var scale = Focus / distance;
        return new Vector3(Center.X + Vector3.Dot(way, Right) * scale, Center.Y - Vector3.Dot(way, Up) * scale, distance);
    }

    /// <summary>The direction in which a place on the screen lies from the eye.</summary>
    public Vector3 Towards(Vector2 pixel) =>
        Vector3.Normalize(Ahead * Focus + Right * (pixel.X - Center.X) + Up * (Center.Y - pixel.Y));
}
