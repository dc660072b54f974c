using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;

namespace Quendrix.Server.Social;

/// <summary>All clubs by their fame. On Mondays managers learn which place theirs has in the world.</summary>
internal sealed class WorldRanking(Work work)
{
    private static readonly Guid Id = new("f1a3e000-0000-0000-0000-000000000000");

    /// <summary>The most famous first.</summary>
    public List<(Guid Club, long Fame)> Rank() =>
        new ClubOrder(work).By(new Ranking(static career => career.Fame, club => work.Look<SquadData>(club).ClubFame));

    /// <summary>Where everybody stood when this week began, or when somebody first looked in it.</summary>
    public Dictionary<Guid, int> Settle()
    {
        return RankingDay.Settle(work, Id, Weeks.GetMonday(work.Now), () => Rank().Select(static entry => entry.Club)).Places;
    }
}
