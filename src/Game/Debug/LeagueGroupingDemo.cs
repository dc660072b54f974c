using System.Text;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Debug;

/// <summary>A league in words.</summary>
internal static class LeagueGroupingDemo
{
    public static string Write(LeagueData league)
    {
        var text = new StringBuilder($"League data\nleague id: {league.ID}\ntotal clubs in league: {league.Clubs.Count}\n");
        foreach (var (i, club) in league.Clubs.Index())
            text.Append($"club {i + 1} id: {club.ID} name: {club.Name} isHuman: {club.IsHuman}\n");
        return text.ToString();
    }
}
