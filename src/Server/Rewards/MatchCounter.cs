using Quendrix.Model.Reports;
using Quendrix.Model.Rewards;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Rewards;

/// <summary>Counts what managers' clubs do in their matches, and notes in the match how far that has brought them.</summary>
internal sealed class MatchCounter : IHearsOf<MatchBegun>, IHearsOf<LeagueMatchPlayed>, IHearsOf<CupMatchPlayed>
{
    /// <summary>
    /// Reports are written before the end for whoever watches, so the match is counted in advance, but for the report alone.
    /// </summary>
    public void Hear(Work work, MatchBegun begun)
    {
        var before = Read(work, begun.Club);
        begun.Match.Achievements[begun.Club] = Compare(before, Foresee(work, begun.Club, begun.Match, before));
    }

    public void Hear(Work work, LeagueMatchPlayed played) => Count(work, played);

    public void Hear(Work work, CupMatchPlayed played) => Count(work, played);

    private static void Count(Work work, MatchPlayed played)
    {
        if (work.ManagerOf(played.Club) is not { } manager) return;
        var before = Read(work, played.Club);
        var after = Foresee(work, played.Club, played.Match, before);
        var book = new AchievementBook(work, manager);
        foreach (var (family, progress) in after) book.Set((AchievementType)family, progress);
        played.Match.Achievements[played.Club] = Compare(before, after);
    }

    private static Dictionary<int, int> Read(Work work, Guid club) => new(work.ManagerOf(club)?.User.AchievementProgressData ?? []);

    /// <summary>The progress after the match.</summary>
    private static Dictionary<int, int> Foresee(Work work, Guid club, PlayedMatch match, Dictionary<int, int> before)
    {
        var feats = new MatchFeats(match, club);
        var after = new Dictionary<int, int>(before);
        foreach (var (family, times) in feats.Count()) Change(family, progress => progress + times);
        Change(AchievementType.Aggressive, progress => Math.Max(progress, feats.HighestScore));
        if (match.Type != Model.Account.CompetitiveType.League) return after;

        var isWon = match.Winner.Club.ID == club;
        Change(AchievementType.Unstoppable, progress => isWon ? progress + 1 : 0);
        if (isWon && GetStreak(work, match, match.Loser.Club.ID) >= Balance.Achievements.FearedStreak)
            Change(AchievementType.StreakBuster, static progress => progress + 1);
        return after;

        void Change(AchievementType family, Func<int, int> change) => after[(int)family] = change(after.GetValueOrDefault((int)family));
    }

    /// <summary>How many matches in a row a club had won before this one.</summary>
    private static int GetStreak(Work work, PlayedMatch match, Guid club) => work.Look<Schedule>(match.Competition).Matches
        .Where(other => other.IsOf(club) && other.Day < match.Day)
        .OrderByDescending(static other => other.Day)
        .TakeWhile(other => other.IsWonBy(club))
        .Count();

    /// <summary>The next goal of each family that has moved.</summary>
    private static List<ReportAchievement> Compare(Dictionary<int, int> before, Dictionary<int, int> after) =>
    [
        .. from family in after
           let had = before.GetValueOrDefault(family.Key)
           where family.Value > had
           let goal = Balance.Achievements.Of((AchievementType)family.Key).FirstOrDefault(goal => goal.Target > had)
           where goal is not null
           select new ReportAchievement
           {
               AchievementID = goal.ID,
               Type = goal.Type,
               Status = family.Value >= goal.Target ? AchievementStatus.Unlocked : AchievementStatus.Locked,
               BeforeMatch = had,
               Progress = family.Value,
               Target = goal.Target,
           },
    ];
}
