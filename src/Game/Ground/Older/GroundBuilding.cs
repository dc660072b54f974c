using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Older;

/// <summary>
/// The ground as a flat picture, as it was before it had three dimensions. The stadium is entered first; a building in front
/// shows its card.
/// </summary>
public sealed class GroundBuilding : Element, IShowsModel, IEachFrame
{
    private const float Closeness = 2;

    private readonly ZoomedPicture picture = new();
    private readonly BuildingArea2D[] buildings;
    private readonly BuildingArea2D[] objectsInStadiam;
    private readonly UpgradeBuildingPopup popup;
    private readonly IconButton zoomOutButton;
    private readonly IconButton fullViewButton;
    private bool isInsideStadiam;

    public GroundBuilding()
    {
        Place = Place.Fill;
        buildings =
        [
            new(FacilityType.ParkingLot, new(-420, 240), SeeBuilding), new(FacilityType.ClubUtilities, new(430, 220), SeeBuilding),
            new(FacilityType.Therapy, new(-440, -200), SeeBuilding), new(FacilityType.HealthCare, new(420, -220), SeeBuilding),
            new(FacilityType.Stadium, default, GoInside),
        ];
        objectsInStadiam =
        [
            new(FacilityType.Stadium, new(0, 130), SeeBuilding), new(FacilityType.Field, new(-130, -60), SeeBuilding),
            new(FacilityType.Broadcasting, new(130, -60), SeeBuilding),
        ];
        Add(picture);
        foreach (var area in buildings.Concat(objectsInStadiam)) picture.Add(area);
        Add(popup = new UpgradeBuildingPopup(OnClickZoomOut) { Place = ZoomedPicture.CardPlace });
        Add(zoomOutButton = new IconButton("zoom_out", OnClickZoomOut, 72) { Place = Place.BottomLeft(32, 32, 72, 72) });
        Add(fullViewButton = new IconButton("panel", () => popup.Active = !popup.Active, 72) { Place = Place.BottomLeft(124, 32, 72, 72) });
        Add(new ConstructionWatch());
        GoToHome();
    }

    public void ShowModel()
    {
        var ground = GroundState.Own;
        foreach (var area in buildings.Concat(objectsInStadiam)) area.UpdateLV(ground);
    }

    public void EachFrame(float seconds)
    {
        var ground = GroundState.Own;
        foreach (var area in buildings.Concat(objectsInStadiam)) area.UpdateTime(ground);
    }

    private void SeeBuilding(BuildingArea2D area)
    {
        picture.ZoomTo(area.Offset, Closeness, makesRoom: true);
        popup.Active = zoomOutButton.Active = fullViewButton.Active = true;
        popup.SetDetails(area.Facility);
    }

    private void GoInside(BuildingArea2D stadium)
    {
        picture.ZoomTo(stadium.Offset, Closeness, makesRoom: false);
        ShowInside(true);
    }

    private void OnClickZoomOut()
    {
        if (isInsideStadiam && fullViewButton.Active) GoInside(buildings[^1]);
        else GoToHome();
    }

    private void GoToHome()
    {
        if (IsShown) picture.ZoomOut();
        ShowInside(false);
    }

    private void ShowInside(bool isInside)
    {
        (isInsideStadiam, popup.Active, fullViewButton.Active, zoomOutButton.Active) = (isInside, false, false, isInside);
        foreach (var area in buildings) area.Active = !isInside;
        foreach (var area in objectsInStadiam) area.Active = isInside;
    }
}
