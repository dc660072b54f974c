using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;

namespace Quendrix.Game.Ground.Flat;

/// <summary>The first ground that the game had: a button for each building. The chosen one comes closer and shows its card.</summary>
public sealed class OverviewGroundContent : Element, IShowsModel
{
    private const float Closeness = 2;

    private readonly ZoomedPicture overViewContent = new();
    private readonly ToggleGroup group = new() { AllowsNone = true };
    private readonly UpgradeBuildingPopup popup;
    private readonly BuildingButtonNode[] nodes;

    public OverviewGroundContent()
    {
        Place = Place.Fill;
        Add(overViewContent);
        nodes = [.. GroundState.Facilities.Select((facility, i) => new BuildingButtonNode(facility, new Vector2(-450 + i % 4 * 300, 150 - i / 4 * 300)))];
        foreach (var node in nodes)
        {
            overViewContent.Add(node).Group = group;
            node.Changed.Add(_ => SetSwitchToggle());
        }
        Add(popup = new UpgradeBuildingPopup(() => group.Chosen?.IsOn = false) { Place = ZoomedPicture.CardPlace });
    }

    public void ShowModel()
    {
        foreach (var node in nodes) node.SetButtonNode(GroundState.Own);
    }

    private void SetSwitchToggle()
    {
        var chosen = Array.Find(nodes, static node => node.IsOn);
        popup.Active = chosen is not null;
        if (chosen is null)
        {
            overViewContent.ZoomOut();
            return;
        }
        overViewContent.ZoomTo(chosen.Offset, Closeness, makesRoom: true);
        popup.SetDetails(chosen.Facility);
    }
}
