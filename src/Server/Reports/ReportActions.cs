using Quendrix.Model.Reports;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Reports;

/// <summary>What matches were like that are over.</summary>
public sealed class ReportActions : Feature
{
    /// <summary>Any match of the leagues in which the manager or a friend plays, and of alliances.</summary>
    public MatchReportReply GetMatchReport(Guid matchID)
    {
        if (PlayedMatch.FindOfAlliances(Work, matchID) is { } guest)
        {
            var isOver = guest.Time + Balance.AllianceRules.MatchLength <= Now;
            return isOver ? new MatchReportReply(Success: true, ReportWriter.Write(guest), NoReward(matchID)) : new MatchReportReply(Success: false, null,
                null);
        }
        var match = Club.FriendList.Prepend(ClubId).SelectMany(GetMatches).FirstOrDefault(match => match.ID == matchID);
        if (match?.Score == null || FindRecord(match) is not { } played) return new MatchReportReply(Success: false, null, null);

        // Somebody else's match brings the manager nothing.
        var reward = played.Incomes.GetValueOrDefault(ClubId)?.Reward ?? NoReward(matchID);
        return new MatchReportReply(Success: true, ReportWriter.Write(played), reward);
    }

    /// <summary>A manager who can't be there when his club plays reads about it within a day, and has seen the match too.</summary>
    public ServerReply ReadMatchReport(Guid matchID)
    {
        var match = GetMatches(ClubId).Find(match => match.ID == matchID && match.IsOf(ClubId));
        if (match is { Score: not null, IsRecorded: true } && Now - match.Time < TimeSpan.FromDays(1) && Work.TryLook<PlayedMatch>(matchID, out var played))
            Work.Tell(new MatchWatched(ClubId, played));
        return new ServerReply();
    }

    private MatchReward NoReward(Guid match) => new() { ID = match, ClubID = ClubId };

    /// <summary>The computer's clubs play their match again. It counts only if it goes as it did, as rules may have changed since.</summary>
    private PlayedMatch? FindRecord(Match match)
    {
        if (match.IsRecorded) return Work.TryLook<PlayedMatch>(match.ID, out var played) ? played : null;
        var league = Work.All<League>().First(league => Work.Look<Schedule>(league.ID).Matches.Contains(match));
        if (!league.Bots.Contains(match.Home) || !league.Bots.Contains(match.Away)) return null;
        var again = new MatchDays(Work).Meet(league, match);
        return again.Log.Score == match.Score ? again : null;
    }
}
