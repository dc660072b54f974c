using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>How the manager saw his buildings last. The device remembers it, as one may be finished while he is elsewhere.</summary>
internal static class SeenLevels
{
    private static Preferences Preferences => Stage.Current.Services.Preferences;

    /// <returns>Buildings that have been raised since. They count as seen now.</returns>
    public static List<FacilityType> TakeRaised(GroundState ground) =>
        [.. GroundState.Facilities.Where(facility => See(facility, ground.LevelOf(facility)))];

    private static bool See(FacilityType facility, int level)
    {
        var key = $"SeenLevel-{UserManager.Instance.ClubData!.ID}-{facility}";
        var last = Preferences.GetNumber(key, fallback: level);
        if (last != level || !Preferences.Has(key)) Preferences.Set(key, level);
        return level > last;
    }
}
