using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Assignments;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Alliance.Assignments;

/// <summary>What the alliance asks of the manager today, and of all its members this week.</summary>
internal sealed class AllianceAssignmentUI : SharedTab
{
    private readonly InnerTabs groups = new([Localize("individual"), Localize("group")]);
    private readonly Column list = new(8, new Insets(20, 12));
    private readonly Amount favour = new(UIManager.IconType.Favour) { Style = Lettering.Strong };
    private readonly Amount fund = new(UIManager.IconType.Fund) { Style = Lettering.Strong };
    private AllianceAssignmentContent? data;

    public AllianceAssignmentUI()
    {
        groups.SetSilently(0);
        groups.Changed.Add(_ => ShowTasks());
        Add(new ScrollView { Height = 0, Grow = 1, Content = list });
        Add(new Panel
        {
            Height = 92, Fill = Surface.Foot, Flow = new RowFlow { Spacing = 18, Padding = new Insets(20, 0) },
            Children = [groups, new Gap(), favour, fund],
        });
    }

    protected override void Load() => NetworkController.Instance.GetAllianceAssignmentContent(Alliance).Quietly().Then(PopulateData);

    private void PopulateData(AllianceAssignmentReply reply)
    {
        data = reply.Content;
        // It may have been paid for assignments meanwhile.
        if (AllianceManager.Instance.AllianceData is { } alliance) alliance.Fund = data.AllianceFund;
        // What has just been claimed is on its way.
        if (!UIManager.inst!.FloatFly.IsFlying) SetAllianceFundAndTotalFavour();
        UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with { TotalFavor = data.TotalFavour };
        AllianceManager.Instance.TakeRewards(data.CanClaimAny(), AllianceManager.Instance.HasSponsorReward);
        ShowTasks();
    }

    private void SetAllianceFundAndTotalFavour()
    {
        favour.Text = $"{data!.TotalFavour}";
        fund.Text = ((decimal)data.AllianceFund).FormatNumberToMillions(isPositiveOnly: false);
    }

    private void ShowTasks()
    {
        list.DestroyChildren();
        if (data is null) return;
        (groups.Choices[0].HasNotice, groups.Choices[1].HasNotice) = (data.IndividualAssignments.Any(data.CanClaim), data.GroupAssignments.Any(data.CanClaim));
        foreach (var task in groups.Chosen == 1 ? data.GroupAssignments : data.IndividualAssignments)
            list.Add(new AssignmentNode(task, data, Claim));
    }

    private void Claim(AssignmentNode row)
    {
        var task = row.Data;
        NetworkController.Instance.ClaimAllianceAssignmentReward(Alliance, task.Type, task.ID).WithLoader().Otherwise(Refuse).Then(reply =>
        {
            Fly(task.Reward, row);
            PopulateData(reply);
            Report(task);
            AllianceManager.Instance.Refresh();
        });
    }

    /// <summary>Another leader was faster, or its time is over and the server has paid it by itself.</summary>
    private void Refuse(string error)
    {
        AllianceManager.Instance.LookAgain(error);
        Load();
    }

    private static void Report(AllianceAssignmentContentItem task)
    {
        var (id, name) = task.Type == AllianceAssignmentType.Group
            ? (AnalyticEventID.Claim_Assignment_Group, $"{(GroupAllianceAssignmentType)task.ID}")
            : (AnalyticEventID.Claim_Assignment_Individual, $"{(IndividualAllianceAssignmentType)task.ID}");
        AnalyticManager.Instance.Report(id, ("allianceLevel", UserManager.Instance.AllianceCompactInfo.Level), ("assignmType", name));
    }

    private void Fly(RewardModel reward, AssignmentNode row)
    {
        var isFund = reward.reward == "Fund";
        var flight = UIManager.inst!.FloatFly;
        flight.SetType(isFund ? UIManager.IconType.Fund : UIManager.IconType.Favour);
        flight.FlyToTarget(isFund ? fund : favour, row, (int)Math.Ceiling(isFund ? reward.amount / 5 : reward.amount));
        After(FloatFlying.ArrivalSeconds, SetAllianceFundAndTotalFavour);
    }
}
