using Quendrix.Game.Core;
using Quendrix.Model.Club;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground;

/// <summary>A club's ground as it stands: its buildings, and the one that is being raised.</summary>
/// <param name="End">When it will be finished.</param>
public sealed record GroundState(IReadOnlyDictionary<FacilityType, int> Levels, FacilityType Construction, DateTime End, SKColor Colour)
{
    private static readonly SKColor UsualColour = 0xFF1F5FBF;

    private static HomeGroundConfig Config => DataManager.Instance.GroundConfig;

    /// <summary>The buildings that the game has, in the order in which one goes round them.</summary>
    public static IEnumerable<FacilityType> Facilities =>
        Enum.GetValues<FacilityType>().Where(static type => type != FacilityType.None && !Config.IsFacilityDisabled(type));

    /// <summary>Of the manager's own club.</summary>
    public static GroundState Own
    {
        get
        {
            var club = UserManager.Instance.ClubData!;
            return new GroundState(
                new Dictionary<FacilityType, int>(club.Ground), club.CurrentFacilityUpgrade, club.FacilityUpgradeDoneDate,
                    ColourOf(club.GetActiveJerseyData()));
        }
    }

    public TimeSpan Left => End - DataManager.Instance.ServerTime;

    public bool IsOver => Construction != FacilityType.None && Left <= TimeSpan.Zero;

    /// <summary>How much of the building stands, from 0 to 1.</summary>
    public float Progress =>
        RowOf(Construction) is { MinuteToUpgrade: > 0 } row ? Math.Clamp(1 - (float)(Left.TotalMinutes / row.MinuteToUpgrade), 0, 1) : 1;

    public int LevelOf(FacilityType facility) => Levels.GetValueOrDefault(facility);

    public HomeGroundConfig.FacilityModel? RowOf(FacilityType facility) => Config.GetFacilityConfig(facility, LevelOf(facility));

    /// <summary>Each building at this level, or as far as it can be raised.</summary>
    public static Dictionary<FacilityType, int> AllAt(int level) =>
        Facilities.ToDictionary(static facility => facility, facility => Math.Min(level, Config.GetMaxLevel(facility)));

    public bool LooksLike(GroundState other) =>
        (Construction, Colour) == (other.Construction, other.Colour) && Facilities.All(facility => LevelOf(facility) == other.LevelOf(facility));

    /// <summary>The jersey's first colour, or the second where the first is so dark that seats would look like holes.</summary>
    public static SKColor ColourOf(ClubJerseyData? jersey)
    {
        if (!SKColor.TryParse(jersey?.TeamPrimaryColor, out var first)) return UsualColour;
        return IsBlackish(first) && SKColor.TryParse(jersey!.TeamSecondaryColer, out var second) && !IsBlackish(second) ? second : first;

        static bool IsBlackish(SKColor colour) => Math.Max(colour.Red, Math.Max(colour.Green, colour.Blue)) < 80;
    }
}
