using Quendrix.Model.Live;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Reports;
using Quendrix.Server.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Live;

/// <summary>A manager's own match while it is played.</summary>
public sealed class LiveActions : Feature
{
    /// <summary>The whole match, from its start on.</summary>
    public LiveMatchReply GetLiveMatchResult(Guid matchID)
    {
        if (PlayedMatch.FindOfAlliances(Work, matchID) is { } guest)
            return new LiveMatchReply(MatchStory.Write(guest), ReportWriter.Write(guest), MatchRewardData: null);
        var match = GetMatches(ClubId).Find(match => match.ID == matchID && match.IsOf(ClubId));
        Refusal.If(match is not { IsRecorded: true } || match.Time > Now + MatchDays.Ahead, "This match isn't played now.");
        if (!Work.TryLook<PlayedMatch>(matchID, out var played)) throw new Refusal("Nobody remembers this match.");
        return new LiveMatchReply(MatchStory.Write(played), ReportWriter.Write(played), played.Incomes.GetValueOrDefault(ClubId)?.Reward);
    }

    /// <summary>The first match that the manager has played.</summary>
    public LiveMatchReply GetTutorialMatchResult() =>
        GetLiveMatchResult(GetMatches(ClubId).Find(match => match.IsRecorded && match.IsOf(ClubId))?.ID ?? throw new Refusal("error_match_gone"));

    /// <summary>
    /// The manager has seen his match, perhaps before it is over. The request doesn't say which: it is the last that has begun.
    /// </summary>
    public ServerReply ConfirmLiveMatch(Guid squadID, bool isTutorialMatch)
    {
        CheckSquad(squadID);
        var begun = GetMatches(ClubId).Where(match => match.IsOf(ClubId) && match.Time <= Now + MatchDays.Ahead);
        var last = begun.MaxBy(static match => match.Time);
        if (last is { IsRecorded: true } && !isTutorialMatch && Work.TryGet<PlayedMatch>(last.ID, out var played)) Confirm(played);
        return new ServerReply { CricketSquadData = Squad, ClubData = Club, CurrentInAppItem = User.ItemCounts };
    }

    private void Confirm(PlayedMatch match)
    {
        if (!match.Incomes.TryGetValue(ClubId, out var income)) return;
        new Aftermath(Work, match, ClubId).Book(Now);
        if (income.IsWatched) return;
        Fame.Add(Work, ClubId, Balance.Squads.Fame.FameAddForManagerWatchLiveMatch);
        income.IsWatched = true;
        Work.Tell(new MatchWatched(ClubId, match));
    }
}
