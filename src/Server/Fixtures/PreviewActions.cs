using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.World;

namespace Quendrix.Server.Fixtures;

/// <summary>Who comes, and how good they are.</summary>
public sealed class PreviewActions : Feature
{
    /// <summary>Of any match in the manager's league, or of one that a friend plays.</summary>
    public MatchPreviewReply GetMatchPreview(Guid matchID)
    {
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

        MatchPreviewClubData Describe(Guid id) =>
            PreviewActions.Describe(Work.Look<ClubData>(id), Work.Look<SquadData>(id), table.Find(row => row.ClubID == id)!, Table.GetForm(id, matches));
    }

    private static MatchPreviewClubData Describe(ClubData club, SquadData squad, LeagueStadingEntry standing, List<MatchResult> form)
    {
        var lineUp = squad.LineUpPlayers.ToList();
        var bestBowler = lineUp.Where(player => player.Stats.WicketsDowned > 0).MaxBy(player => player.Stats.WicketsDowned);
        var topRated = lineUp.Where(static player => player.Stats.MVPs > 0).MaxBy(static player => (player.Stats.MVPs, player.PlayerFame));
        return new MatchPreviewClubData
        {
            ClubID = club.ID,
            ClubName = club.Name,
            EmblemData = club.GetActiveEmblemData(),
            JerseyData = club.GetActiveJerseyData(),
            FormationRegular = Formation(slot => slot.RegularLineUp),
            FormationPowerplay = Formation(slot => slot.PowerPlayLineUp),
            ClubCA = squad.AverageCAForLineup,
            ClubNetRR = standing.NetRunRate,
            AverageCAFromBatsmans = lineUp.Average(player => QualityUtil.AttributeGrouping(player.Attributes).batting),
            AverageCAFromFielders = lineUp.Average(player => QualityUtil.AttributeGrouping(player.Attributes).fielding),
            Nationality = club.Country,
            ManagerLevel = club.ManagerLevel,
            ManagerName = club.ManagerName,
            ManagerFacebookID = "",
            BestBowlerStrikeRate = bestBowler?.Stats.StrikeRate ?? 0,
            TopPlayerRating = topRated?.Stats.MVPs ?? 0,
            BestQualityPlayer = lineUp.MaxBy(player => player.CA),
            BestQualityBatsman = lineUp.MaxBy(player => QualityUtil.AttributeGrouping(player.Attributes).batting),
            TopRatedPlayer = topRated,
            MatchHistories = form,
            ClubFame = squad.ClubFame,
            WorldRanking = club.WorldRanking,
        };

        List<string> Formation(Func<UnitLineUp, string?> position) => [.. squad.LineUp.Select(position).OfType<string>().Where(name => name.Length > 0)];
    }
}
