using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Fixtures;

/// <summary>One side of a match that is to come.</summary>
internal static class ClubPreview
{
    /// <param name="squad">Who plays for it.</param>
    public static MatchPreviewClubData Describe(Work work, Guid clubId, SquadData squad, float netRunRate, List<MatchResult> form)
    {
        var (club, season) = (work.Look<ClubData>(clubId), work.LookOrNew<SeasonFigures>(clubId));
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
            ClubNetRR = netRunRate,
            AverageCAFromBatsmans = lineUp.Average(player => QualityUtil.AttributeGrouping(player.Attributes).batting),
            AverageCAFromFielders = lineUp.Average(player => QualityUtil.AttributeGrouping(player.Attributes).fielding),
            Nationality = club.Country,
            ManagerLevel = Career.LevelOf(work, club),
            ManagerName = club.ManagerName,
            ManagerFacebookID = work.ManagerOf(clubId)?.Facebook ?? "",
            BestBowlerStrikeRate = bestBowler is null ? 0 : season.Players.GetValueOrDefault(bestBowler.ID)?.Figures.BallsForWicket ?? 0,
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
