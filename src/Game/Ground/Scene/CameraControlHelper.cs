using System.Numerics;
using Quendrix.Engine.Solids;

namespace Quendrix.Game.Ground.Scene;

/// <summary>How the camera stands to what it shows.</summary>
public static class CameraControlHelper
{
    /// <summary>Where the camera has to look so that it sees the target beside its middle.</summary>
    /// <param name="shiftX">How far beside, as a share of half the screen's width; -0.5 shows the target in the middle of the left half.</param>
    /// <param name="shape">The screen's width by its height.</param>
    public static Vector3 FindCameraLookAtPosWithTargetRef(float fov, Vector3 target, Vector3 cameraPos, Vector3 cameraVecUp, float shiftX, float shape)
    {
        var way = target - cameraPos;
        var side = Vector3.Cross(way, cameraVecUp);
        if (side.Length() <= 1e-5f) return target;
        return target + Vector3.Normalize(side) * (MathF.Tan(float.DegreesToRadians(fov / 2)) * shape * shiftX * way.Length());
    }

    /// <summary>Goes a fraction of the way to the target, and round it.</summary>
    /// <param name="angel">Degrees.</param>
    public static Camera ZoomAndRotate(Camera reference, Vector3 posTarget, float zoom, float angel)
    {
        var turn = Matrix4x4.CreateRotationY(float.DegreesToRadians(angel), posTarget);
        return reference with
        {
            Position = Vector3.Transform(Vector3.Lerp(reference.Position, posTarget, zoom), turn),
            LookAt = Vector3.Transform(Vector3.Lerp(reference.LookAt, posTarget, zoom), turn),
        };
    }
}
