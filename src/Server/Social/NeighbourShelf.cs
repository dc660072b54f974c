using Quendrix.Model.Club;
using Quendrix.Model.Rewards;
using Quendrix.Server.Balance;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>What a computer's club has in its cabinet. It follows from what its manager has come to.</summary>
internal static class NeighbourShelf
{
    public static List<Trophy> GetTrophies(Career career, int clubLevel)
    {
        var trophies = new List<Trophy>();
        // The best go up, so they have won it one level below.
        var level = clubLevel < Leagues.HighestLevel ? Math.Max(clubLevel - 1, 1) : clubLevel;
        if (career.Titles > 0) trophies.Add(new Trophy { Kind = TrophyKind.League, Place = 1, Count = career.Titles, Level = level });
        else if (career.GetLastPlace(clubLevel) is <= Club.Trophies.LastPlaceInLeague and var place)
            trophies.Add(new Trophy { Kind = TrophyKind.League, Place = place, Count = 1, Level = level });
        if (career.CupTitles > 0) trophies.Add(new Trophy { Kind = TrophyKind.Cup, Place = 1, Count = career.CupTitles });
        return trophies;
    }

    /// <summary>Place on the shelf to achievement: the highest that he has reached in each family, the dearest in the middle.</summary>
    public static Dictionary<int, int> GetStickers(Career career) =>
        new (AchievementType Family, long Reached)[]
        {
            (AchievementType.WorldFamous, career.Fame), (AchievementType.Winner, career.CupsWon), (AchievementType.Competitive, career.CupsPlayed),
        }
        .Select(static feat => Achievements.Of(feat.Family).LastOrDefault(goal => goal.Target <= feat.Reached))
        .OfType<AchievementData>().OrderByDescending(static goal => goal.Reward).Index()
        .ToDictionary(static place => place.Index + 1, static place => place.Item.ID);
}
