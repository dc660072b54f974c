namespace Quendrix.Model.Players;

/// <summary>The promotion that raises the fame of some of the club's players.</summary>
public sealed class PromoterModel
{
    public bool Working { get; set; }
    public DateTime PromoterStartDate { get; set; }
    public DateTime PromoterEndDate { get; set; }

    /// <summary>In slot order.</summary>
    public List<PromoterPlayer> Players { get; set; } = [];

    /// <summary>The fame that the promotion gives this player.</summary>
    public int GetFameDiff(Guid playerID) => Find(playerID)?.OriginalFame ?? 0;

    public bool ContainPlayer(Guid playerID) => Find(playerID) != null;

    private PromoterPlayer? Find(Guid playerID) => Players.Find(player => player.PlayerID == playerID);
}
