using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;
using static Quendrix.Model.Ground.FacilityType;

namespace Quendrix.Game.Ground.Older;

/// <summary>
/// The first ground that the game had: a button for each building. The chosen one comes closer and shows its card; the stadium is entered
/// first, and shows what there is in it.
/// </summary>
public sealed class OverviewGroundContent : Element, IShowsModel, IEachFrame
{
    private const float Closeness = 2;

    private readonly ZoomedPicture overViewContent = new();
    private readonly ToggleGroup group = new() { AllowsNone = true };
    private readonly UpgradeBuildingPopup popup;
    private readonly BuildingButtonNode[] outside;
    private readonly BuildingButtonNode[] inside;
    private readonly TextButton insideStadium;
    private readonly IconButton zoomOutButton;
    private readonly IconButton hideButton;
    private bool isInside;

    public OverviewGroundContent()
    {
        Place = Place.Fill;
        Add(overViewContent);
        FacilityType[] around = [ParkingLot, ClubUtilities, HealthCare, Youth, Therapy, TrainingCentre, AdministrationOffice];
        outside = [.. around.Select((facility, i) => MakeNode(facility, new Vector2(-450 + i % 4 * 300, i < 4 ? 250 : -250)))];
        inside = [MakeNode(Stadium, new(0, 100)), MakeNode(FacilityType.Field, new(-110, -90)), MakeNode(Broadcasting, new(110, -90))];
        insideStadium = new TextButton(Localize("Stadium"), () => GoInside(true)) { Place = Place.Center(300, 120), Name = "InsideStadium" };
        overViewContent.Add(insideStadium);
        Add(popup = new UpgradeBuildingPopup(() => group.Chosen?.IsOn = false) { Place = ZoomedPicture.CardPlace });
        Add(zoomOutButton = new IconButton("zoom_out", ZoomOut, 72) { Place = Place.BottomLeft(32, 32, 72, 72) });
        Add(hideButton = new IconButton("panel", () => popup.Active = !popup.Active, 72) { Place = Place.BottomLeft(124, 32, 72, 72) });
        Add(new ConstructionWatch());
        ShowButtons();
    }

    public void ShowModel()
    {
        var ground = GroundState.Own;
        foreach (var node in outside.Concat(inside)) node.SetButtonNode(ground);
    }

    public void EachFrame(float seconds)
    {
        var ground = GroundState.Own;
        foreach (var node in outside.Concat(inside)) node.UpdateTime(ground);
    }

    private BuildingButtonNode MakeNode(FacilityType facility, Vector2 place)
    {
        var node = overViewContent.Add(new BuildingButtonNode(facility, place) { IsClosed = !GroundState.Facilities.Contains(facility), Group = group });
        node.Changed.Add(_ => SetSwitchToggle());
        return node;
    }

    private void SetSwitchToggle()
    {
        var chosen = group.Chosen as BuildingButtonNode;
        popup.Active = chosen is not null;
        ShowButtons();
        if (chosen is not null)
        {
            overViewContent.ZoomTo(chosen.Offset, Closeness, makesRoom: true);
            popup.SetDetails(chosen.Facility);
        }
        else if (isInside) overViewContent.ZoomTo(Vector2.Zero, Closeness, makesRoom: false);
        else overViewContent.ZoomOut();
    }

    /// <summary>Also closes the card of a building.</summary>
    private void GoInside(bool enters)
    {
        isInside = enters;
        if (group.Chosen is { } chosen) chosen.IsOn = false;
        else SetSwitchToggle();
    }

    private void ZoomOut() => GoInside(enters: false);

    private void ShowButtons()
    {
        foreach (var node in outside) node.Active = !isInside;
        foreach (var node in inside) node.Active = isInside;
        insideStadium.Active = !isInside;
        hideButton.Active = group.Chosen is not null;
        zoomOutButton.Active = isInside || hideButton.Active;
    }
}
