using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Mentors;

/// <summary>One goal: what to do, how far it has come, and what it pays.</summary>
internal sealed class TaskNode : Panel
{
    public TaskNode(ReferralDisplayData task, Action claim)
    {
        (Height, Fill, Radius) = (84, task.CanClaim ? Surface.Selected : Surface.Head, 16);
        Flow = new RowFlow { Spacing = 20, Padding = new Insets(24, 0) };
        Children =
        [
            new Label { Text = Describe(task.Goal), Style = Lettering.Medium, SmallestSize = Lettering.Smallest, Wraps = true, Width = 0, Grow = 1 },
            new Label { Text = $"{task.CurrentProgress}/{task.Goal.Target}", Style = Lettering.Note },
            RewardOf(task.Goal),
            task.HasClaimed
                ? new Row(align: Align.Center) { Width = 170, Children = [new Image { SpriteName = "check", Tint = Surface.Green, Width = 40, Height = 40 }] }
                : new TextButton(Localize("claim"), claim) { Width = 170, Weight = ButtonWeight.Gold, Interactable = task.CanClaim },
        ];
    }

    /// <summary>Something to wear is seen as it looks.</summary>
    private static Element RewardOf(ReferralGoal goal) => goal switch
    {
        { EmblemReward: { Length: > 0 } emblem } => Gift(new EmblemImage { Emblem = new ClubEmblemData { ID = emblem, EmblemParts = [] } }, "mentor_emblem"),
        { JerseyReward: { Length: > 0 } jersey } => Gift(new JerseyImage { Jersey = new ClubJerseyData { ID = jersey, JerseyParts = [] } }, "mentor_jersey"),
        _ => new Amount(UIManager.IconType.Token, goal.TokenReward),
    };

    private static Row Gift(Element picture, string text)
    {
        picture.Size = new(64);
        return new Row(12) { Children = [picture, new Label { Text = Localize(text), Style = Lettering.Strong }] };
    }

    private static string Describe(ReferralGoal goal) => goal.Type switch
    {
        ReferralProgressionType.HaveTrainees => Localize("have_trainee", goal.Target),
        ReferralProgressionType.TraineeReachesLevel5 => Localize("trainee_reaches_manager_level", goal.Target, 5),
        ReferralProgressionType.TraineeReachesLevel10 => Localize("trainee_reaches_manager_level", goal.Target, 10),
        ReferralProgressionType.TraineeGraduates => Localize("trainee_graduates", goal.Target),
        ReferralProgressionType.TraineePurchasesTokens => Localize("trainee_purchases_tokens"),
        ReferralProgressionType.HaveMentor => Localize("have_a_mentor"),
        ReferralProgressionType.ReachLevel => Localize("reach_manager_level", goal.Target),
        _ => "",
    };
}
