using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Visits;

/// <summary>What a building of another club gives there. The card grows as it opens, and shrinks away.</summary>
internal sealed class BuildingInfoPopup : BuildingCard
{
    private const float Seconds = 0.3f;
    private const float SmallestScale = 0.8f;

    public BuildingInfoPopup(Action close) : base(close) => Active = false;

    public bool IsOpen
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) Active = true;
            Grow(value ? 0 : 1);
            Animate(Seconds, progress => Grow(value ? progress : 1 - progress), EaseType.easeInOutSine, end: () => Active = value, property: nameof(IsOpen));

            void Grow(float shown) => (Opacity, Scale) = (shown, new(float.Lerp(SmallestScale, 1, shown)));
        }
    }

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
