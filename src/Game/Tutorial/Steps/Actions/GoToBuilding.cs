using Quendrix.Game.Ground;
using Quendrix.Game.Tutorial.Guiding;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Flies over the ground to one of its buildings. "none" happens where the club can raise none now.</summary>
internal sealed class GoToBuilding : TutorialAction
{
    private const float FlightSeconds = 1;

    private float left = FlightSeconds;

    /// <summary>Null: the first that the club can raise now. None: one sees the whole ground.</summary>
    public FacilityType? Building { get; init; }

    /// <summary>False: first one sees the building alone.</summary>
    public bool HasCard { get; init; } = true;

    protected override void OnUpdate(float seconds)
    {
        if ((left -= seconds) <= 0) Finish();
    }

    protected override void OnEnter()
    {
        var building = Building ?? GroundState.Facilities.FirstOrDefault(static facility => HomeGroundHelper.CanUpgrade(facility, ignoreCost: false));
        if (Building is null && building == FacilityType.None)
        {
            Send("none");
            return;
        }
        IPageMenu.Current!.OpenPage(Page.Ground, subject: building);
        if (!HasCard && new Target("panel").Element is { } card) Demonstration.Do([card]);
    }
}
