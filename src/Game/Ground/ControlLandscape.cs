using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>
/// A ground that one looks at: as a whole, from inside the stadium, or with one building in front. Labels follow their buildings, and lead
/// there.
/// </summary>
internal sealed class ControlLandscape : Element, IEachFrame
{
    private static readonly FacilityType[] stadium = [FacilityType.Stadium, FacilityType.Field, FacilityType.Broadcasting];

    private readonly MainGround3D view = new();
    private readonly Dictionary<FacilityType, BuildingTab> tabs;
    private readonly IconButton zoomOutButton;
    private readonly IconButton hidePopupButton;
    private readonly Loading loading = new() { Place = Place.Fill };
    private GroundState? ground;

    public ControlLandscape()
    {
        Place = Place.Fill;
        Add(view).Tapped.Add(ClickOnBuilding);
        view.Appeared.Add(Appear);
        Add(loading);
        tabs = GroundState.Facilities.ToDictionary(static type => type, type => Add(new BuildingTab(type, () => ClickOnBuilding(type))));
        Add(new Row(20)
        {
            Place = Place.BottomLeft(32, 32, float.NaN, float.NaN),
            Children =
            [
                zoomOutButton = new IconButton("zoom_out", ZoomOut, 72) { Weight = dark },
                hidePopupButton = new IconButton("panel", TogglePopup, 72) { Weight = dark },
            ],
        });
        ShowState();
    }

    /// <summary>Where the player stands.</summary>
    public enum STATE
    {
        HOME = 0,
        SEE_BUILDING = 5,
        AT_INSIDE_STADIAM = 6,
        SEE_BUILDING_IN_STADIAM = 7,
    }

    public STATE State { get; private set; }

    /// <summary>The building in front; none while there are several.</summary>
    public FacilityType CurrentFacility => IsAtBuilding ? view.Focus : FacilityType.None;

    /// <summary>The player has gone somewhere else, or wants to see the ground without the card.</summary>
    public Handlers<Action> StateChanged { get; } = [];

    /// <summary>What a card tells of the building may be seen.</summary>
    public bool IsShowPopup { get; private set; } = true;

    private static readonly ButtonWeight dark = ButtonWeight.Glass with { Look = new PanelLook { Fill = Surface.Deep.WithAlpha(0xD8), Radius = 36 } };

    private bool IsAtBuilding => State is STATE.SEE_BUILDING or STATE.SEE_BUILDING_IN_STADIAM;

    public void Show(GroundState ground)
    {
        // It takes a moment to build the ground anew.
        if (this.ground?.LooksLike(ground) != true)
            (view.Levels, view.Construction, view.ClubColour) = (ground.Levels, ground.Construction, ground.Colour);
        this.ground = ground;
        foreach (var (facility, tab) in tabs) tab.SetLV(ground.LevelOf(facility), DataManager.Instance.GroundConfig.GetMaxLevel(facility));
        ShowTimes();
    }

    /// <summary>The ground can be seen. At first that takes a moment.</summary>
    public bool HasAppeared => !view.IsEmpty;

    /// <summary>Told when that moment is over.</summary>
    public Handlers<Action> Appeared => view.Appeared;

    /// <summary>No ground is shown, and none is kept.</summary>
    public bool IsClear => ground is null;

    /// <summary>Another club's ground is on its way.</summary>
    public void Clear()
    {
        ground = null;
        view.Clear();
        GoToHome();
    }

    /// <summary>What the card covers; the ground makes room for it.</summary>
    public void MakeRoom(Insets covered) => view.Covered = covered;

    /// <summary>The stadium holds several buildings, so one steps into it first.</summary>
    public void ClickOnBuilding(FacilityType facility)
    {
        if (State == STATE.HOME && stadium.Contains(facility)) Go(STATE.AT_INSIDE_STADIAM, FacilityType.Stadium);
        else if (State == STATE.AT_INSIDE_STADIAM && !stadium.Contains(facility)) return;
        else GotoBuildingArea(facility);
    }

    public void GotoBuildingArea(FacilityType facility) =>
        Go(stadium.Contains(facility) ? STATE.SEE_BUILDING_IN_STADIAM : STATE.SEE_BUILDING, facility);

    /// <summary>One step back: from a building in the stadium into its middle, from everywhere else to the whole ground.</summary>
    public void ZoomOut()
    {
        if (State == STATE.SEE_BUILDING_IN_STADIAM) Go(STATE.AT_INSIDE_STADIAM, FacilityType.Stadium);
        else GoToHome();
    }

    public void GoToHome() => Go(STATE.HOME, FacilityType.None);

    public void EachFrame(float seconds)
    {
        if (ground is null) return;
        PlaceTabs();
        ShowTimes();
    }

    /// <summary>The building that is being raised, and on which side its label stands; null while it is out of sight.</summary>
    public (Vector2 Place, bool IsLabelRight)? FindConstruction()
    {
        if (ground is not { Construction: not FacilityType.None } || TabOf(ground.Construction) is not { Active: true } tab) return null;
        return (view.AnchorOf(IsSeenFromOutside(ground.Construction) ? ground.Construction : FacilityType.Stadium).Place, tab.IsSetToRight);
    }

    private bool IsSeenFromOutside(FacilityType facility) => State != STATE.HOME || !stadium.Contains(facility);

    /// <summary>From outside the stadium's label stands for all that is in it.</summary>
    private BuildingTab? TabOf(FacilityType facility) =>
        tabs.GetValueOrDefault(IsSeenFromOutside(facility) ? facility : FacilityType.Stadium);

    /// <summary>The stadium's comes last, as it has room on both sides.</summary>
    private void PlaceTabs()
    {
        var taken = new List<Rect>();
        var shown = tabs.Reverse().Where(static entry => entry.Value.Active).Select(entry => (Tab: entry.Value, Anchor: view.AnchorOf(entry.Key))).ToList();
        var buildings = shown.ConvertAll(static building => building.Anchor.Place);
        foreach (var (tab, (place, isRight)) in shown)
        {
            tab.PointAt(place, isRight, taken, buildings);
            taken.Add(tab.Label);
        }
    }

    private void ShowTimes()
    {
        var site = ground!.Construction == FacilityType.None ? null : TabOf(ground.Construction);
        foreach (var tab in tabs.Values) tab.ShowConstructionTab(tab == site ? ground : null);
    }

    private void Appear()
    {
        ShowState();
        Animate(0.3f, progress => Opacity = progress, property: nameof(Appear));
    }

    private void TogglePopup()
    {
        IsShowPopup = !IsShowPopup;
        StateChanged.Tell(this, static handler => handler());
    }

    private void Go(STATE state, FacilityType focus)
    {
        (State, view.Focus, IsShowPopup) = (state, focus, true);
        ShowState();
        StateChanged.Tell(this, static handler => handler());
    }

    /// <summary>Labels come with the buildings that they belong to.</summary>
    private void ShowState()
    {
        loading.Active = view.IsEmpty;
        foreach (var (facility, tab) in tabs)
        {
            tab.Active = !view.IsEmpty && State switch
            {
                STATE.HOME => facility == FacilityType.Stadium || !stadium.Contains(facility),
                STATE.AT_INSIDE_STADIAM => stadium.Contains(facility),
                _ => false,
            };
        }
        zoomOutButton.Active = State != STATE.HOME;
        hidePopupButton.Active = IsAtBuilding;
    }
}
