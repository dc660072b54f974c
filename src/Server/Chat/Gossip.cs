using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Chat.Wire;
using Quendrix.Model.Fixtures;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Chat;

/// <summary>What managers of the computer's say by themselves: a few words after a match day, by the scores that everybody knows.</summary>
internal static class Gossip
{
    /// <summary>After one match day.</summary>
    private const int MostRemarks = 3;
    private const double Talkative = 0.25;

    /// <summary>Whoever plays against a manager's club gladly says something about it.</summary>
    private const double TalkativeAfterHim = 0.6;
    /// <summary>In runs, for who has batted first.</summary>
    private const int ClearMargin = 35, CloseMargin = 6;

    /// <summary>For who has batted second: he wins by a run or a few, however easy it was.</summary>
    private const int FewWickets = 3, LastBalls = 6;

    /// <param name="listeners">They hear of their own leagues.</param>
    public static void Prepare(Work work, ChatChannel channel, params IReadOnlyList<Guid> listeners)
    {
        if (channel.Type == ChatChannelType.Direct) return;
        // Its members live on while others only talk.
        if (channel.Type == ChatChannelType.Alliance) Alliance.Alliances.Find(work, channel.ID);
        var history = work.GetOrAdd<ChatHistory>(channel.ID);
        foreach (var league in listeners.Select(club => work.Look<ClubData>(club).LeagueID).Distinct().Where(static league => league != Guid.Empty))
        {
            var day = work.Look<Schedule>(league).Matches.Where(static match => match.Score is not null).Select(static match => match.Time.Date)
                .DefaultIfEmpty().Max();
            if (day == default) Greet(work, channel, history, work.Look<League>(league), listeners.First());
            // What happened a week ago is old news.
            if (day <= history.TalkedAbout.GetValueOrDefault(league) || day < work.Now.Date.AddDays(-1)) continue;
            Discuss(work, channel, history, work.Look<League>(league), day);
            history.TalkedAbout[league] = day;
            foreach (var (past, last) in history.TalkedAbout) if (last < work.Now.AddDays(-League.Days)) history.TalkedAbout.Remove(past);
        }
    }

    /// <summary>Managers of the computer's who are in an alliance.</summary>
    public static List<Neighbour> MembersOf(Work work, Guid alliance) =>
        work.TryGet<AllianceData>(alliance, out var found) ? [.. found.Member.Keys.Select(member => Neighbours.Find(work, member)).OfType<Neighbour>()] : [];

    /// <summary>Those who play in a club's league.</summary>
    public static List<Neighbour> RivalsOf(Work work, Guid club) =>
        work.Look<ClubData>(club).LeagueID is var league && league != Guid.Empty ?
        [
            .. work.Look<League>(league).Bots.Select(bot => Neighbours.Find(work, bot)).OfType<Neighbour>(),
        ] : [];

    /// <summary>Before the first match there is nothing else to say.</summary>
    private static void Greet(Work work, ChatChannel channel, ChatHistory history, League league, Guid newcomer)
    {
        if (channel.Type != ChatChannelType.Global || !history.TalkedAbout.TryAdd(league.ID, league.Start.Date.AddDays(-1))) return;
        foreach (var (index, speaker) in RivalsOf(work, newcomer).OrderBy(static rival => rival.Trait("talk")).Take(2).Index())
            Speech.Plan(work, channel, history, speaker, work.Now.AddSeconds(speaker.NewRandom("first").Between(2.0, 8.0) + 9 * index), "start",
                work.Look<ClubData>(newcomer).ManagerName);
    }

    private static void Discuss(Work work, ChatChannel channel, ChatHistory history, League league, DateTime day)
    {
        var members = channel.Type == ChatChannelType.Alliance ? MembersOf(work, channel.ID) : null;
        var speakers = from match in work.Look<Schedule>(league.ID).Matches
                       where match.Score is not null && match.Time.Date == day
                       from club in new[] { match.Home, match.Away }
                       let speaker = Neighbours.Find(work, club)
                       where speaker is not null && (members is null || members.Contains(speaker))
                       let rival = match.Home == club ? match.Away : match.Home
                       where speaker.NewRandom($"{match.ID}").NextDouble() < (league.Bots.Contains(rival) ? Talkative : TalkativeAfterHim)
                       orderby league.Bots.Contains(rival), speaker.Trait("talk")
                       select (match, speaker, rival);
        foreach (var (match, speaker, rival) in speakers.Take(MostRemarks).ToList())
        {
            var end = new MatchClock(match.Time, work.Now, Balance.Squads.LiveMatch).EndTime;
            var time = end.AddMinutes(speaker.NewRandom($"{day:yyyyMMdd}").Between(1.0, 90.0));
            Speech.Plan(work, channel, history, speaker, time, TopicOf(match.Score!, match.IsWonBy(speaker.Club)), work.Look<ClubData>(rival).Name);
        }
    }

    internal static string TopicOf(Score score, bool isWon)
    {
        var (first, second) = score.HomeBatsFirst ? (score.Home, score.Away) : (score.Away, score.Home);
        var margin = first.Runs - second.Runs;
        var (isClose, isClear) = margin > 0
            ? (margin <= CloseMargin, margin >= ClearMargin)
            : (second.Balls > Balance.Matches.Balls - LastBalls, second.Wickets <= FewWickets);
        return isClose ? "close" : !isWon ? "lost" : isClear ? "triumph" : "won";
    }
}
