using Quendrix.Model.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>Experienced managers who bring new ones.</summary>
internal static class Mentors
{
    /// <summary>Invitations travel as links that anybody can write, so one to nobody, or to a beginner, is passed over.</summary>
    public static void Join(Work work, ClubData trainee, Guid mentorClub)
    {
        if (Find(work, mentorClub) is not { } mentor) return;
        trainee.MentorClubID = mentor.ID;
        work.Tell(new TraineeCame(mentor.ID, trainee.ID));
    }

    /// <summary>Null for somebody who can't be one.</summary>
    public static ClubData? Find(Work work, Guid club) =>
        work.TryGet<ClubData>(club, out var mentor) && mentor.ManagerLevel >= Balance.Rewards.Friends.MinimumMentorLevel ? mentor : null;
}
