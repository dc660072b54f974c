namespace Quendrix.Model.Live;

/// <summary>A place on the field.</summary>
public record struct TempVector3(float X, float Y, float Z);
