using Quendrix.Model.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>Experienced managers who bring new ones.</summary>
internal static class Mentors
{
    /// <summary>Invitations travel as links that anybody can write, so one to nobody, or to a beginner, is passed over.</summary>
    public static void Join(Work work, ClubData trainee, Guid mentorClub)
    {
        if (!work.TryGet<ClubData>(mentorClub, out var mentor)) return;
        if (mentor.ManagerLevel < Balance.Rewards.Friends.MinimumMentorLevel) return;
        trainee.MentorClubID = mentor.ID;
        mentor.TraineeClubsID.Add(trainee.ID);
        work.Tell(new TraineeCame(mentor.ID, trainee.ID));
    }
}
