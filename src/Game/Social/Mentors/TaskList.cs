using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Mentors;

/// <summary>The goals of mentors and trainees, with those that pay first.</summary>
internal sealed class TaskList : ScrollView
{
    private readonly Column rows = new(12, new Insets(28, 20));

    public TaskList()
    {
        Grow = 1;
        Content = rows;
    }

    public required Action<ReferralGoal> Claimed { get; init; }

    /// <param name="isMentor">Beginners have none but a trainee's goals.</param>
    public void Show(ClubData club, bool isMentor)
    {
        rows.DestroyChildren();
        var goals = DataManager.Instance.FriendSettings.ReferralGoals;
        if (isMentor) Add(ReferralDisplayData.CreateReferralPopulatingList(club, goals, ReferralRole.Mentor));
        if (!club.HasMentor) return;
        rows.Add(new Label { Text = Localize("trainee_rewards"), Style = Lettering.Heading });
        Add(ReferralDisplayData.CreateReferralPopulatingList(club, goals, ReferralRole.Trainee));
    }

    private void Add(List<ReferralDisplayData> goals)
    {
        foreach (var goal in goals) rows.Add(new TaskNode(goal, () => Claimed(goal.Goal)));
    }
}
