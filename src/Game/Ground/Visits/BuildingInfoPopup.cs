using Quendrix.Engine.Layout;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Visits;

/// <summary>What a building of another club gives there.</summary>
internal sealed class BuildingInfoPopup : BuildingCard
{
    public BuildingInfoPopup(Action close) : base(close) => Active = false;

    public void SetCurrentDetail(FacilityType facility, GroundState ground) =>
        Show(facility, ground, ground.LevelOf(facility), Describe(facility, ground));

    private static IEnumerable<Element> Describe(FacilityType facility, GroundState ground)
    {
        if (ground.RowOf(facility) is not { } row) yield break;
        var effect = FacilityEffect.Of(row);
        yield return Figure(effect.Name, effect.Value);
        if (ground.Construction == facility) yield return new ConstructionProgress(ground);
    }
}
