using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;

namespace Quendrix.Game.Social.Friends;

/// <summary>Requests, friends and trainees that the manager hasn't seen, and rewards that wait on the friends page.</summary>
internal sealed class FriendsMark : IPageMark
{
    public string Page => Ui.Pages.Page.Friends;

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    private static bool HasTraineeNews =>
        Preferences.GetNumber(KeyOf("ViewedTrainee")) != Club.TraineeClubsID.Count || Preferences.GetNumber(KeyOf("ViewedGraduation")) != Club.GraduatesCount;

    public static bool HasMentorNews => HasTraineeNews || Club.HasUncliamedReferralReward;

    public static void SaveLatestViewFriendCount() => Preferences.Set(KeyOf("ViewedFriend"), Club.FriendList.Count);

    public static void SaveViewedTrainees()
    {
        Preferences.Set(KeyOf("ViewedTrainee"), Club.TraineeClubsID.Count);
        Preferences.Set(KeyOf("ViewedGraduation"), Club.GraduatesCount);
    }

    public PageNews? Find(DateTime now)
    {
        if (Club.PendingFriendList.Count > 0) return PageNews.Of(Club.PendingFriendList.Count);
        return Preferences.GetNumber(KeyOf("ViewedFriend")) != Club.FriendList.Count || HasMentorNews ? PageNews.Warning : null;
    }

    private static string KeyOf(string what) => $"{Club.ID}|{what}";
}
