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

    public AssignmentNode(AllianceAssignmentContentItem task, AllianceAssignmentContent content, Action<AssignmentNode> claim)
    {
        Data = task;
        Name = $"assignment_{task.ID}";
        Height = 76;
        Radius = 14;
        Fill = content.CanClaim(task) ? Surface.Selected : Surface.Head;
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(20, 6) };
        Children =
        [
            new Label
            {
                Text = GetTaskName(), Style = Lettering.Medium with { Size = 23 }, Width = 0, Grow = 1, SmallestSize = Lettering.Smallest,
                Wraps = true, MaxLines = 2,
            },
            new Column(4, horizontal: Align.Center)
            {
                Width = 170, Children =
                [
                    new Label { Text = $"{Math.Min(task.Number, task.RequiredNum)}/{task.RequiredNum}{Unit}", Style = Lettering.Small },
                    new Meter(10) { Width = 170, Value = (float)task.Number / task.RequiredNum },
                ],
            },
            new Amount(task.Reward.reward == "Fund" ? UIManager.IconType.Fund : UIManager.IconType.Favour, Reward) { Style = Lettering.Strong, Width = 110 },
            Way(content, claim),
        ];
    }

    public AllianceAssignmentContentItem Data { get; }

    private bool IsDonation =>
        Data.Type == AllianceAssignmentType.Individual && (IndividualAllianceAssignmentType)Data.ID is Donate10000Fund or Donate20000Fund or Donate40000Fund;

    private string Unit => IsDonation ? "K" : "";

    private string Reward =>
        Data.Reward.reward == "Fund" ? ((decimal)Data.Reward.amount).FormatNumberToMillions(isPositiveOnly: true) : $"{(int)Data.Reward.amount}";

    private string GetTaskName() => Localize(Data.Type == AllianceAssignmentType.Group
        ? (GroupAllianceAssignmentType)Data.ID switch { <= Train400Time => "al_task_train", <= Win240Cup => "al_task_cups", _ => "al_task_league" }
        : (IndividualAllianceAssignmentType)Data.ID switch
        {
            FinishACupMatchWithBallHitBoundaryMorethan30Time => "al_task_boundaries",
            FinishACupMatchWithBallOutOfFieldMorethan15Time => "al_task_sixes",
            FinishACupMatchWithLessthan3WicketLost => "al_task_wickets",
            _ => "al_task_donate",
        }, Data.RequiredNum);

    private Element Way(AllianceAssignmentContent content, Action<AssignmentNode> claim)
    {
        if (Data.IsClaimed)
            return new Badge(44) { Text = Localize("al_done"), Color = Surface.Good, TextColor = Ink.Green, Width = ButtonWidth };
        if (Data.UnlockedLevel > content.Level)
            return new Badge(44) { Text = Localize("al_from_level", Data.UnlockedLevel), Color = Surface.Tab, TextColor = Ink.Soft, Width = ButtonWidth };
        if (Data.IsFinished)
            return new TextButton(Localize("claim"), () => claim(this))
            {
                Weight = ButtonWeight.Gold, Width = ButtonWidth, Height = 54, Interactable = content.CanClaim(Data),
            };
        // League matches come by themselves.
        var isLeague = Data.Type == AllianceAssignmentType.Group && (GroupAllianceAssignmentType)Data.ID > Win240Cup;
        return new TextButton(Localize("GO"), Go) { Weight = ButtonWeight.Outlined, Width = ButtonWidth, Height = 54, Interactable = !isLeague };
    }

    private void Go()
    {
        if (IsDonation)
        {
            AllianceManager.Instance.DonationPreset = Data.RequiredNum - Data.Number;
            AlliancePage.Instance?.OpenTab(DonationTab.Key);
        }
        else
        {
            var isTraining = Data.Type == AllianceAssignmentType.Group && (GroupAllianceAssignmentType)Data.ID <= Train400Time;
            IPageMenu.Current!.OpenPage(isTraining ? Page.Training : Page.Cup);
        }
    }
}
