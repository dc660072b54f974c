using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Alliance.Helping;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Assignments;
using static Quendrix.Model.Alliance.GroupAllianceAssignmentType;
using static Quendrix.Model.Alliance.IndividualAllianceAssignmentType;

namespace Quendrix.Game.Alliance.Assignments;

/// <summary>An assignment: how far it is, what it pays, and the way to do it or to be paid.</summary>
internal sealed class AssignmentNode : Panel
{
    private const float ButtonWidth = 170;

    private readonly AllianceAssignmentContentItem task;

    public AssignmentNode(AllianceAssignmentContentItem task, AllianceAssignmentContent content, Action<AllianceAssignmentContentItem> claim)
    {
        this.task = task;
        Height = 76;
        Radius = 14;
        Fill = content.CanClaim(task) ? Surface.Selected : Surface.Head;
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(20, 6) };
        Children =
        [
            new Label { Text = GetTaskName(), Style = Lettering.Medium with { Size = 23 }, Width = 0, Grow = 1, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2 },
            new Column(4, horizontal: Align.Center)
            {
                Width = 170, Children = [new Label { Text = $"{Math.Min(task.Number, task.RequiredNum)}/{task.RequiredNum}{Unit}", Style = Lettering.Small }, new Meter(10) { Width = 170, Value = (float)task.Number / task.RequiredNum }],
            },
            new Amount(task.Reward.reward == "Fund" ? UIManager.IconType.Fund : UIManager.IconType.Favour, Reward) { Style = Lettering.Strong, Width = 110 },
            Way(content, claim),
        ];
    }

    private bool IsDonation => task.Type == AllianceAssignmentType.Individual && (IndividualAllianceAssignmentType)task.ID is Donate10000Fund or Donate20000Fund or Donate40000Fund;

    private string Unit => IsDonation ? "K" : "";

    private string Reward => task.Reward.reward == "Fund" ? ((decimal)task.Reward.amount).FormatNumberToMillions(isPositiveOnly: true) : $"{(int)task.Reward.amount}";

    private string GetTaskName() => Localize(task.Type == AllianceAssignmentType.Group
        ? (GroupAllianceAssignmentType)task.ID switch { <= Train400Time => "al_task_train", <= Win240Cup => "al_task_cups", _ => "al_task_league" }
        : (IndividualAllianceAssignmentType)task.ID switch
        {
            FinishACupMatchWithBallHitBoundaryMorethan30Time => "al_task_boundaries",
            FinishACupMatchWithBallOutOfFieldMorethan15Time => "al_task_sixes",
            FinishACupMatchWithLessthan3WicketLost => "al_task_wickets",
            _ => "al_task_donate",
        }, task.RequiredNum);

    private Element Way(AllianceAssignmentContent content, Action<AllianceAssignmentContentItem> claim)
    {
        if (task.IsClaimed) return new Badge(44) { Text = Localize("al_done"), Color = Surface.Good, TextColor = Ink.Green, Width = ButtonWidth };
        if (task.UnlockedLevel > content.Level) return new Badge(44) { Text = Localize("al_from_level", task.UnlockedLevel), Color = Surface.Tab, TextColor = Ink.Soft, Width = ButtonWidth };
        if (task.IsFinished) return new TextButton(Localize("claim"), () => claim(task)) { Weight = ButtonWeight.Gold, Width = ButtonWidth, Height = 54, Interactable = content.CanClaim(task) };
        // League matches come by themselves.
        var isLeague = task.Type == AllianceAssignmentType.Group && (GroupAllianceAssignmentType)task.ID > Win240Cup;
        return new TextButton(Localize("GO"), Go) { Weight = ButtonWeight.Outlined, Width = ButtonWidth, Height = 54, Interactable = !isLeague };
    }

    private void Go()
    {
        if (IsDonation)
        {
            AllianceManager.Instance.DonationPreset = task.RequiredNum - task.Number;
            AlliancePage.Instance?.OpenTab(DonationTab.Key);
        }
        else IPageMenu.Current!.OpenPage(task.Type == AllianceAssignmentType.Group && (GroupAllianceAssignmentType)task.ID <= Train400Time ? Page.Training : Page.Cup);
    }
}
