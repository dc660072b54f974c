using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Fixtures;

/// <summary>Who comes, and how good they are.</summary>
public sealed class PreviewActions : Feature
{
    /// <summary>Of any match in the manager's league, of one that a friend plays, or of one for his alliance.</summary>
    public MatchPreviewReply GetMatchPreview(Guid matchID)
    {
        foreach (var others in Implementations<IPreviewsMatches>.All)
            if (others.Preview(Work, ClubId, matchID) is { } preview) return new MatchPreviewReply(preview);

        var matches = Club.FriendList.Prepend(ClubId).Select(GetMatches).FirstOrDefault(league => league.Exists(match => match.ID == matchID))
            ?? throw new Refusal("error_match_gone");
        var match = matches.Find(match => match.ID == matchID)!;
        var table = Table.Make(Work.Look<League>(Work.Look<ClubData>(match.Home).LeagueID), matches);
        return new MatchPreviewReply(new MatchPreviewData
        {
            MatchID = match.ID,
            MatchType = CompetitiveType.League,
            Time = match.Time,
            HomeClub = Describe(match.Home),
            AwayClub = Describe(match.Away),
        });

        MatchPreviewClubData Describe(Guid id)
        {
            BotSeason.Settle(Work, id);
            return ClubPreview.Describe(Work, id, Work.Look<SquadData>(id), table.Find(row => row.ClubID == id)!.NetRunRate,
                Table.GetForm(Work.Look<ClubData>(id), matches));
        }
    }
}
