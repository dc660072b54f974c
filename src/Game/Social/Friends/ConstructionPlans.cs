using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;

namespace Quendrix.Game.Social.Friends;

/// <summary>With how many plans the manager can help friends to build, and a video that brings one more.</summary>
internal sealed class ConstructionPlans : Card, IShowsModel
{
    private readonly Label total = new() { Style = Lettering.Score };

    public ConstructionPlans()
    {
        Title = Localize("construction_plan");
        Padding = new Insets(28, 18);
        Spacing = 12;
        Body =
        [
            new Row(14)
            {
                Children =
                [
                    new Image { SpriteName = UIManager.IconType.ConstructionPlan.SpriteName(), Width = 56, Height = 56 }, total, new Gap(),
                    new VideoButton(Localize("watch_for_plan"), PlanVideos.Placement, () => PlanVideos.Watch(total)),
                ],
            },
            new Label { Text = Localize("construction_plan_use"), Style = Lettering.Note, Wraps = true },
        ];
    }

    public void ShowModel()
    {
        total.Text = $"{UserManager.Instance.UserData!.ConstructionPlanTicket}";
        Note = Localize("plans_per_day", DataManager.Instance.FriendSettings.FriendConstructionTicketPerDay);
    }
}
