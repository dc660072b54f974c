namespace Quendrix.Model.Ground;

/// <summary>How many videos a day help to build.</summary>
public static class GroundVideos
{
    public const int SpeedupsPerDay = 10;
    public const int PlansPerDay = 5;
}
