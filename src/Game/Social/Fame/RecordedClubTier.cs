namespace Quendrix.Game.Social.Fame;

/// <summary>What this device has told a manager about his club's fame.</summary>
public sealed class RecordedClubTier
{
    public Guid userID;

    /// <summary>"1" to "8"; null before the first.</summary>
    public string? highestClubTier;

    /// <summary>At the last weekly ranking; 0 for none.</summary>
    public long worldRanking;
    public DateTime nextDateToCalibrateRank;
}
