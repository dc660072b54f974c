using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Rewards;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Mentors;

/// <summary>A beginner's mentor and goals, or an experienced manager's trainees and the rewards for them.</summary>
internal sealed class MentorContentUI : Column, IShowsModel
{
    private readonly InnerTabs view = new(Localize("trainees"), Localize("rewards"));
    private readonly TraineeList trainees = new();
    private readonly MentorCard mentor = new();
    private readonly EmptyNote nobody = new(Localize("mentor_left"), picture: "friends") { Active = false };
    private readonly TaskList tasks;
    private int askedFor;

    public MentorContentUI()
    {
        Grow = 1;
        tasks = new TaskList { Claimed = Claim };
        view.Changed.Add(_ => Switch());
        Children = [view, mentor, trainees, tasks, nobody];
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>Grows when a trainee comes or reaches a goal.</summary>
    private static int Progress => Club.TraineeClubsID.Count + Club.ReferralProgress.Values.Sum();

    /// <summary>From this level on others can learn from the manager.</summary>
    private static bool IsMentor => Club.ManagerLevel >= DataManager.Instance.FriendSettings.MinimumMentorLevel;

    public void ShowModel()
    {
        view.Choices[1].HasNotice = Club.HasUncliamedReferralReward;
        tasks.Show(Club, IsMentor);
        if (view.Active != IsMentor) Switch();
        if (IsMentor && askedFor != Progress) AskForTrainees();
    }

    protected override void OnShown()
    {
        base.OnShown();
        view.Chosen = 0;
        Switch();
        if (IsMentor) AskForTrainees();
        else NetworkController.Instance.GetMentorDetail().Quietly().Then(ShowMentor);
    }

    private void Switch()
    {
        (view.Active, nobody.Active) = (IsMentor, false);
        mentor.Active = !IsMentor && Club.HasMentor;
        trainees.Active = IsMentor && view.Chosen == 0;
        tasks.Active = !trainees.Active;
    }

    private void AskForTrainees()
    {
        askedFor = Progress;
        NetworkController.Instance.GetTraineeDetails().Quietly().Then(ShowTrainees);
    }

    private void ShowTrainees(TraineesReply reply)
    {
        FriendsMark.SaveViewedTrainees();
        trainees.Show(reply.TraineeDetails, reply.TotalTrainee, reply.GraduatesCount);
    }

    private void ShowMentor(MentorReply reply)
    {
        nobody.Active = reply.MentorDetail is null;
        mentor.Active = tasks.Active = !nobody.Active;
        if (reply.MentorDetail is not null) mentor.Show(reply.MentorDetail);
    }

    private static void Claim(ReferralGoal goal) => NetworkController.Instance.ClaimReferralReward(goal.ReferralID).WithLoader()
        .Then(static reply =>
        {
            if (((ClubItemData?)reply.Emblem ?? reply.Jersey) is { } gift) Collection.Of(gift).Celebrate(gift, isGift: true);
            else UIManager.inst!.Show(new RewardItemPopup(new Goods { Tokens = reply.TokenReward }));
        });
}
