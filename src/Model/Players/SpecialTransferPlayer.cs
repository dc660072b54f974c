namespace Quendrix.Model.Players;

/// <summary>The club's own pool of premium players on offer.</summary>
public class SpecialTransferPlayer
{
    public Guid ClubID;
    public List<PlayerData> Players = [];

    /// <summary>How often the pool was refreshed in this period; picks the price of the next refresh.</summary>
    public int ResetCount;

    /// <summary>How many of the pool were bought; raises the price of all others.</summary>
    public int BoughtCount;
    public DateTime LastResetDate;

    /// <summary>How many videos can still bring others in this period.</summary>
    public int VideosLeft;
}
