using Quendrix.Model.Club;

namespace Quendrix.Model.Players;

/// <summary>Who has signed a player of the transfer market.</summary>
public sealed class TransferPlayerData
{
    public Guid PlayerID { get; set; }
    public string ClubName { get; set; } = "";
    public ClubJerseyData? Jersey { get; set; }
}
