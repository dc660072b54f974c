namespace Quendrix.Model.Players;

public sealed class PromoterPlayer
{
    public Guid PlayerID { get; set; }

    /// <summary>The fame that the promotion gives, not what the player had.</summary>
    public int OriginalFame { get; set; }
}
