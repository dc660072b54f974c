namespace Quendrix.Server.Cup;

/// <summary>What a club is about to do in cups, and has done today.</summary>
public sealed class CupCampaign
{
    /// <summary>Whom it has drawn and not played yet. Asked again, it gets the same: nobody chooses his opponent.</summary>
    public CupDraw? Draw { get; set; }

    public DateTime LastMatch { get; set; }

    /// <summary>How fit its players were before the last match; empty once they have been so again.</summary>
    public Dictionary<Guid, float> ConditionBefore { get; set; } = [];

    /// <summary>Of the rewards of the day.</summary>
    public int Claimed { get; set; }
}
