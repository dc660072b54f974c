using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;
using Quendrix.Server.World;

namespace Quendrix.Server.Fixtures;

/// <summary>Hosts put off their matches for tokens. Since the guests aren't asked, only developers may.</summary>
public sealed class MatchTimeActions : Feature
{
    public MatchConstraintReply GetMatchConstraint(Guid matchID) => new(GetReserved(FindComing(matchID)));

    public ServerReply ChangeMatchTime(Guid matchID, DateTime time)
    {
        CheckForDevelopers();
        var match = FindComing(matchID);
        time = time.ToUniversalTime();
        Refusal.If(!MatchTimeRange.Of(match.Time, GetReserved(match)).Contains(time), "error_match_time");
        Purse.Pay(Expense.MatchTime, Goods.Of("Token", Balance.Money.Prices(Now).TokenCostForChangeMatchTime));
        Work.Get<Schedule>(Club.LeagueID).Matches.Find(known => known.ID == matchID)!.Time = time;
        return new ServerReply();
    }

    private Match FindComing(Guid id)
    {
        var match = GetMatches(ClubId).Find(match => match.ID == id && match.IsOf(ClubId));
        Refusal.If(match is null, "This isn't a match of the club.");
        Refusal.If(match!.Home != ClubId, "error_match_of_hosts");
        Refusal.If(match.Score is not null || new MatchClock(match.Time, Now, Balance.Squads.LiveMatch).MatchLocked, "error_match_locked");
        return match;
    }

    private List<DateTime> GetReserved(Match match) =>
        [
            .. GetMatches(ClubId).Where(other => other.ID != match.ID && (other.IsOf(match.Home) || other.IsOf(match.Away)))
                .Select(static other => other.Time).Distinct().Order(),
        ];
}
