using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.Assignments;

namespace Quendrix.Game.Alliance.Shop;

/// <summary>The manager's favour, and what he can do for the others to get more.</summary>
internal sealed class FavourPanel : Sunburst, IShowsModel
{
    private const string Favour = "Favour";

    private readonly Label favour = new() { Style = Lettering.Hero with { Size = 92, Color = Ink.White, LineHeight = 0.9f }, TextAlign = Align.Center };
    private readonly Column ways = new(12);

    public FavourPanel()
    {
        Source = new(0.5f, 0.26f);
        Flow = new ColumnFlow { Spacing = 8, Padding = new Insets(28, 26) };
        Children =
        [
            new Gap(),
            new Row(align: Align.Center)
            {
                Children = [new Image { SpriteName = UIManager.IconType.Favour.SpriteName(isOutlined: true), Width = 170, Height = 170 }],
            },
            favour, new Label { Text = Localize("al_your_favour"), Style = Lettering.Body with { Color = Ink.Mint }, TextAlign = Align.Center }, new Gap(),
            new Label { Text = Localize("al_help_for_favour"), Style = Lettering.Strong with { Color = Ink.White }, SmallestSize = Lettering.Smallest }, ways,
        ];
    }

    public void ShowModel() => favour.Text = $"{UserManager.Instance.AllianceCompactInfo.TotalFavor}";

    protected override void OnShown()
    {
        base.OnShown();
        ShowWays([]);
        NetworkController.Instance.GetAllianceAssignmentContent(UserManager.Instance.ClubData!.AllianceID).Quietly()
            .Then(reply => ShowWays([.. reply.Content.IndividualAssignments.Where(task => task.UnlockedLevel <= reply.Content.Level)]));
    }

    private void ShowWays(List<AllianceAssignmentContentItem> tasks)
    {
        var (now, own) = (DataManager.Instance.ServerTime, UserManager.Instance.ClubData!.ID);
        var waiting = PackRequests.Instance.Requests.Count(request => request.Key != own && request.Value.IsOpen(now));
        var left = tasks.Where(static task => !task.IsClaimed && task.Reward.reward == Favour).Sum(static task => (int)task.Reward.amount);
        ways.DestroyChildren();
        ways.Add(new FavourWay(UIManager.IconType.Health.SpriteName(), "al_give_packs", tab: "al_members")
        {
            Note = Localize(waiting == 1 ? "al_one_waits" : "al_some_wait", waiting),
            Favour = waiting == 0 ? 0 : DataManager.Instance.AllianceConfigHelper.GetDefaultFavourEarnByItemGiven(),
        });
        ways.Add(new FavourWay("clipboard", "al_assignments", tab: "al_assignments")
        {
            Note = Localize("al_done_today", tasks.Count(static task => task.IsFinished), tasks.Count), Favour = left,
        });
    }
}
