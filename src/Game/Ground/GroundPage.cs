using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>The club's own ground. A press on a building shows what it gives, and raises it.</summary>
[Page(Page.Ground)]
public sealed class GroundPage : BaseContentCanvas, IShowsModel
{
    private readonly ControlLandscape landscape = new();
    private readonly UpgradeBuildingPopup popup;
    private readonly BarLine stadiumName;
    private GroundState? ground;

    public GroundPage()
    {
        HighestHeight = float.PositiveInfinity;
        Add(landscape).StateChanged.Add(ShowPopup);
        landscape.Appeared.Add(CelebrateRaised);
        Add(popup = new UpgradeBuildingPopup(landscape.ZoomOut));
        Add(stadiumName = new BarLine { Edit = static () => UIManager.inst!.Show(new StadiumNameEditPopup()) });
        Add(new ConstructionWatch());
        ShowPopup();
    }

    public void ShowModel()
    {
        stadiumName.Text = UserManager.Instance.ClubData!.StadiumName;
        ground = GroundState.Own;
        landscape.Show(ground);
        CelebrateRaised();
    }

    /// <summary>Leads to a building at once.</summary>
    public override void ShowSubject(object subject)
    {
        if (subject is FacilityType.None) landscape.GoToHome();
        else if (subject is FacilityType facility) landscape.GotoBuildingArea(facility);
    }

    /// <summary>One step back, as with the button that zooms out.</summary>
    public override bool LeaveSubPage()
    {
        if (landscape.State == ControlLandscape.STATE.HOME) return false;
        landscape.ZoomOut();
        return true;
    }

    protected override void OnHidden()
    {
        landscape.GoToHome();
        base.OnHidden();
    }

    private void ShowPopup()
    {
        popup.Active = landscape.CurrentFacility != FacilityType.None && landscape.IsShowPopup;
        if (popup.Active) popup.SetDetails(landscape.CurrentFacility);
        landscape.MakeRoom(new Insets(0, 112, popup.Active ? BuildingCard.CardWidth + 32 : 0, 0));
    }

    /// <summary>Not before there is something to be seen of it.</summary>
    private void CelebrateRaised()
    {
        if (landscape.HasAppeared) SeenLevels.TakeRaised(ground!).ForEach(Celebrate);
    }

    /// <summary>The new level is told with what it brings.</summary>
    private void Celebrate(FacilityType facility)
    {
        var effect = FacilityEffect.Of(ground!.RowOf(facility)!);
        IPageMenu.Current?.ShowBackDropPopup(Localize("build_finished", Localize($"{facility}"), ground.LevelOf(facility), effect.Name, effect.Value));
        Add(new Confetti { Place = Place.Fill }).PlayOnce();
    }
}
