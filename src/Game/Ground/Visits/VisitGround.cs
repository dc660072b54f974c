using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Videos;
using Quendrix.Model.Ground;
using Quendrix.Model.Social;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ground.Visits;

/// <summary>Another club's ground. At a friend's one can help to build; the subject of the page is the id of the club.</summary>
[Page(Page.VisitGround)]
public sealed class VisitGround : BaseContentCanvas, IEachFrame
{
    private static readonly TimeSpan BetweenChecks = TimeSpan.FromSeconds(5);

    private readonly ControlLandscape landscape = new();
    private readonly BuildingInfoPopup info;
    private readonly ConstructionPlanLabel planLabel = new();
    private readonly ConstructionPlanInteract planButton;
    private readonly GeneralTag watchAdsTag;
    private readonly ConstructionUseTicket ticket = new();
    private readonly BarLine heading;
    private Guid club;
    private FriendGroundData? friend;
    private GroundState? ground;
    private DateTime nextCheck;

    public VisitGround()
    {
        HighestHeight = float.PositiveInfinity;
        Add(landscape).StateChanged.Add(ShowPopup);
        Add(planButton = new ConstructionPlanInteract(AskForPlan));
        Add(planLabel);
        Add(watchAdsTag = new GeneralTag(Localize("construction_plan"), Localize("construction_plan_watch"), WatchVideo));
        Add(info = new BuildingInfoPopup(landscape.ZoomOut));
        Add(ticket);
        Add(heading = new BarLine { Back = StepBack });
        ShowPopup();
    }

    public override object? CurrentSubject => club;

    private static FriendConfig Rules => DataManager.Instance.FriendSettings;

    /// <summary>When the game ends, the own club is gone before this page.</summary>
    private bool IsFriend => UserManager.Instance.ClubData?.FriendList.Contains(club) == true;

    private DateTime CoolDownEnd => friend!.ConstructionCoolDownStartTime.AddHours(Rules.FriendConstructionCoolDown);

    public override void ShowSubject(object subject)
    {
        if (subject is not Guid visited) return;
        (club, friend, ground) = (visited, null, null);
        landscape.Clear();
        NetworkController.Instance.GetFriendHomeGround(visited).WithLoader().Always(() =>
        {
            // There is nothing to see.
            if (IsShown && club == visited && friend is null) IPageMenu.Current?.BackToPreviousPage();
        }).Then(reply =>
        {
            if (club == visited) Populate(reply);
        });
    }

    public void EachFrame(float seconds)
    {
        if (ground is null) return;
        // The player came back to it.
        if (landscape.IsClear) landscape.Show(ground);
        ShowPlanButton();
        var now = DataManager.Instance.ServerTime;
        if (!ground.IsOver || now < nextCheck) return;
        nextCheck = now + BetweenChecks;
        var visited = club;
        NetworkController.Instance.GetFriendHomeGround(visited).Quietly().Then(reply =>
        {
            if (club == visited) Populate(reply);
        });
    }

    /// <summary>A ground takes much memory, and the next visit leads elsewhere.</summary>
    protected override void OnHidden()
    {
        landscape.Clear();
        base.OnHidden();
    }

    /// <summary>Out of a building first, as on the own ground.</summary>
    private void StepBack()
    {
        if (landscape.State == ControlLandscape.STATE.HOME) IPageMenu.Current!.BackToPreviousPage();
        else landscape.ZoomOut();
    }

    private void Populate(FriendGroundData reply)
    {
        friend = reply;
        UserManager.Instance.UserData!.ConstructionPlanTicket = reply.ConstructionPlanTicket;
        ground = new GroundState(reply.Ground, reply.CurrentFacilityUpgrade, reply.FacilityUpgradeDoneDate, GroundState.ColourOf(reply.Jersey));
        (heading.Title, heading.Text) = (reply.ClubName, reply.StadiumName);
        landscape.Show(ground);
        planLabel.Active = IsFriend;
        planLabel.Set(reply.ConstructionPlanTicket, Rules.FriendConstructionTicketPerDay);
        ShowPopup();
    }

    private void ShowPopup()
    {
        var facility = landscape.CurrentFacility;
        info.IsOpen = ground is not null && facility != FacilityType.None && landscape.IsShowPopup;
        if (info.IsOpen) info.SetCurrentDetail(facility, ground!);
        landscape.MakeRoom(new Insets(0, 112, info.IsOpen ? BuildingCard.CardWidth + 32 : 0, 0));
        if (IsFriend && landscape.State == ControlLandscape.STATE.HOME && PlanVideos.IsAvailable) watchAdsTag.ShowTag();
        else watchAdsTag.HideTag();
    }

    /// <summary>It floats beside the building, as long as there is something to help with.</summary>
    private void ShowPlanButton()
    {
        var place = IsFriend && friend!.ConstructionPlanTicket > 0 && !ground!.IsOver ? landscape.FindConstruction() : null;
        planButton.Active = place is not null;
        if (place is not { } beside) return;
        var coolDown = CoolDownEnd - DataManager.Instance.ServerTime;
        planButton.Show(beside.Place, beside.IsLabelRight, coolDown, TimeSpan.FromHours(Rules.FriendConstructionCoolDown));
    }

    private void AskForPlan() => ConfirmPopup.Ask(
        Localize("use_construction_plan_title"),
        Localize("use_construction_plan_message", Rules.FriendConstructionDeductTime, Rules.FriendConstructionRestPackReward), UsePlan);

    private void UsePlan() => NetworkController.Instance.UseConstructionPlan(club).WithLoader().Then(reply =>
    {
        if (reply.Success)
        {
            UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
            ticket.PlayFrom(planButton, () => UIManager.inst!.SetFlyObject(IconType.Rest, ticket, Rules.FriendConstructionRestPackReward));
        }
        else IPageMenu.Current?.ShowBackDropPopup(Localize("friend_upgrade_finished"));
        Populate(reply);
    });

    private void WatchVideo() => PlanVideos.Watch(planLabel, () =>
    {
        if (friend is not null) Populate(friend with { ConstructionPlanTicket = UserManager.Instance.UserData!.ConstructionPlanTicket });
    });
}
