using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using static Quendrix.Model.Rewards.AssistantActivity;
using static Quendrix.Model.Rewards.AssistantActivityType;

namespace Quendrix.Server.Rewards;

/// <summary>
/// The tasks that a manager has now. New ones come with the day, the week, or as soon as the last of their kind is claimed.
/// </summary>
[Kind("AssistantTasks", CanBeLost = true)]
public sealed class AssistantTasks
{
    /// <summary>Each counts trainings, and the next one shows when the one before it is done.</summary>
    internal static readonly AssistantActivityType[] Trainings =
        [HoldTrainingSession1Time, HoldTrainingSession2Time, HoldTrainingSession3Time, HoldTrainingSession4Time];

    internal static readonly AssistantActivityType[] CupRewards = [ClaimCupReward1Time, ClaimCupReward2Time, ClaimCupReward3Time];

    /// <summary>For which the tasks were given out.</summary>
    public DateTime Day { get; set; }
    public List<AssistantTask> Tasks { get; set; } = [];

    internal static AssistantTasks Open(Work work, Guid club)
    {
        var book = work.GetOrAdd<AssistantTasks>(club);
        var today = work.Now.Date;
        if (book.Day < today) book.End(isNewWeek: Weeks.GetMonday(book.Day) < Weeks.GetMonday(today));
        book.Day = today;
        foreach (var type in Balance.Assistant.Activities.Keys.Where(type => !book.Tasks.Exists(task => task.Type == type && !IsOver(task))))
            book.Tasks.Add(new AssistantTask { Type = type, ID = Guid.NewGuid() });
        return book;
    }

    /// <summary>The manager has done what these tasks ask for.</summary>
    internal static void Count(Work work, Guid club, params AssistantActivityType[] types)
    {
        var tasks = Open(work, club).Tasks;
        foreach (var task in tasks.FindAll(task => types.Contains(task.Type) && !task.IsDone)) Count(work, club, task);
    }

    internal static void CountUpgrade(Work work, Guid club, FacilityType facility, int level) =>
        Finish(work, club, UpgradeBuilding, facility, level);

    internal static void CountLevel(Work work, Guid club, int level) => Finish(work, club, LevelUp, FacilityType.None, level);

    /// <summary>The task whose reward waits under this id is over; null when there is none.</summary>
    internal AssistantTask? Claim(Guid id)
    {
        if (Tasks.Find(task => task.ID == id && task.IsClaimable) is not { } task) return null;
        task.IsClaimed = true;
        // The others stay on the list until their time is over.
        if (task.IsOld || task.Activity.Reset == ResetType.Repeatable) Tasks.Remove(task);
        return task;
    }

    /// <summary>Nothing that was done is lost: a reward waits until it is claimed, with those of its kind that it has taken over.</summary>
    private void End(bool isNewWeek)
    {
        var ended = Tasks.FindAll(task => task.Activity.Reset == ResetType.Daily || isNewWeek && task.Activity.Reset == ResetType.Weekly);
        foreach (var task in ended)
        {
            var isLatest = ended.FindLast(other => other.Type == task.Type && other.IsClaimable) == task;
            if (isLatest) task.IsOld = true;
            else Tasks.Remove(task);
        }
    }

    /// <summary>It makes room for the next of its kind.</summary>
    private static bool IsOver(AssistantTask task) => task.IsOld || task.IsDone && task.Activity.Reset == ResetType.Repeatable;

    private static void Finish(Work work, Guid club, AssistantActivityType type, FacilityType facility, int level)
    {
        var task = Open(work, club).Tasks.First(task => task.Type == type && !task.IsDone);
        (task.Facility, task.Level) = (facility, level);
        Count(work, club, task);
    }

    private static void Count(Work work, Guid club, AssistantTask task)
    {
        task.Num++;
        if (task.IsDone) work.Get<AssistantTasks>(club).TakeOver(task);
        work.GetOrAdd<RewardNews>(club).Tasks.Add(new ManagerLevelProgressResult
        {
            rewardId = task.IsDone && task.Rewards == 1 ? task.ID : Guid.Empty, reward = task.GetReward(work.Look<ClubData>(club)).ToRewards(),
        });
    }

    /// <summary>Nobody is told of the same task twice: an older one that waits is claimed with it.</summary>
    private void TakeOver(AssistantTask task)
    {
        if (Tasks.Find(other => other.IsOld && other.Type == task.Type) is not { } last) return;
        task.Rewards += last.Rewards;
        Tasks.Remove(last);
    }
}
