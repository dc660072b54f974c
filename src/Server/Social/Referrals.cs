using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Rewards;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>Counts how far mentors and trainees have come, and leaves them the rewards that are due.</summary>
internal sealed class Referrals : IHearsOf<TraineeCame>, IHearsOf<ManagerCame>, IHearsOf<ManagerLevelReached>
{
    /// <summary>Of the computer's young managers one looks for a mentor every few days.</summary>
    private const double AskingPerDay = 0.15;
    private const int MostDays = 30;

    private static FriendConfig Rules => Balance.Rewards.Friends;

    public void Hear(Work work, TraineeCame came)
    {
        Count(work, came.Trainee);
        List(work, work.Look<ClubData>(came.Trainee));
    }

    public void Hear(Work work, ManagerCame came) => List(work, work.Look<ClubData>(came.Club));

    public void Hear(Work work, ManagerLevelReached reached)
    {
        Count(work, reached.Club);
        if (work.Look<ClubData>(reached.Club) is { HasMentor: true } club) Count(work, club.MentorClubID);
    }

    public static void Count(Work work, Guid id)
    {
        if (work.ManagerOf(id) is not { } manager) return;
        // A trainee's request has brought it, or a day that went by: the mentor's game learns it from the next answer that it gets.
        manager.HasClubNews = true;
        var club = work.Get<ClubData>(id);
        var clubs = club.TraineeClubsID.Where(trainee => work.TryLook<ClubData>(trainee, out _)).Select(work.Look<ClubData>).ToList();
        var trainees = clubs.ConvertAll(trainee => Career.LevelOf(work, trainee));
        Raise(club, ReferralProgressionType.HaveTrainees, clubs.Count(trainee => HasStayed(work, trainee)));
        Raise(club, ReferralProgressionType.TraineeReachesLevel5, trainees.Count(static level => level >= 5));
        Raise(club, ReferralProgressionType.TraineeReachesLevel10, trainees.Count(static level => level >= 10));
        Raise(club, ReferralProgressionType.TraineeGraduates, trainees.Count(static level => level >= Balance.Rewards.GraduationLevel));
        Raise(club, ReferralProgressionType.HaveMentor, club.HasMentor ? 1 : 0);
        Raise(club, ReferralProgressionType.ReachLevel, club.ManagerLevel);
        club.GraduatesCount = club.ReferralProgress[ReferralProgressionType.TraineeGraduates];
        foreach (var goal in Rules.ReferralGoals.Where(goal => IsReached(club, goal))) club.ReferralRewards.TryAdd(goal.ReferralID, false);
    }

    /// <summary>A mentor sees his trainee once that one has stayed: anybody can make clubs by the hundred, and never come back.</summary>
    private static void List(Work work, ClubData trainee)
    {
        if (!trainee.HasMentor || !HasStayed(work, trainee) || !work.TryLook<ClubData>(trainee.MentorClubID, out var mentor)) return;
        if (mentor.TraineeClubsID.Contains(trainee.ID)) return;
        work.Get<ClubData>(mentor.ID).TraineeClubsID.Add(trainee.ID);
        Count(work, mentor.ID);
    }

    private static bool HasStayed(Work work, ClubData trainee) =>
        work.ManagerOf(trainee.ID) is not { } manager || manager.LastVisit.Date >= trainee.FoundedDate.Date.AddDays(Balance.Rewards.TraineeStays);

    /// <summary>A manager who has no mentor gets nothing for being a trainee.</summary>
    public static bool IsReached(ClubData club, ReferralGoal goal) =>
        (goal.Role == ReferralRole.Mentor || club.HasMentor) && club.ReferralProgress.GetValueOrDefault(goal.Type) >= goal.Target;

    /// <summary>An experienced manager is asked for advice by beginners, one after the other.</summary>
    public static void FindTrainees(Work work, Guid id, DateTime since)
    {
        if (work.Look<ClubData>(id).ManagerLevel < Rules.MinimumMentorLevel) return;
        for (var day = since.Date.AddDays(1); day <= work.Now.Date; day = day.AddDays(1))
        {
            if (day < work.Now.Date.AddDays(-MostDays)) continue;
            var random = Fate.Of(id, $"trainee {day:yyyyMMdd}");
            if (random.NextDouble() >= AskingPerDay || work.Look<ClubData>(id).TraineeClubsID.Count >= Rules.MaximumTraineeSendToClient)
                continue;
            var beginners = Neighbours.GetCareers(work).FindAll(static career => career.ManagerLevel < Rules.MinimumMentorLevel);
            if (beginners.Count == 0 || work.Get<ClubData>(random.Pick(beginners).Club) is not { HasMentor: false } trainee) continue;
            trainee.MentorClubID = id;
            work.Get<ClubData>(id).TraineeClubsID.Add(trainee.ID);
        }
        Count(work, id);
    }

    private static void Raise(ClubData club, ReferralProgressionType type, int count) =>
        club.ReferralProgress[type] = Math.Max(count, club.ReferralProgress.GetValueOrDefault(type));
}
