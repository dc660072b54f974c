using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>What a club is about to do in cups, and has done today.</summary>
[Kind("CupCampaign")]
public sealed class CupCampaign
{
    /// <summary>Whom it has drawn in each cup and not played yet. Asked again, it gets the same: nobody chooses his opponent.</summary>
    public Dictionary<Guid, CupDraw> Draws { get; set; } = [];

    /// <summary>What is counted below is of this day.</summary>
    public DateTime Day { get; set; }

    public DateTime LastMatch { get; set; }

    /// <summary>How fit its players were before the last match; empty once they have been so again.</summary>
    public Dictionary<Guid, float> ConditionBefore { get; set; } = [];

    /// <summary>Rewards for wins.</summary>
    public int Claimed { get; set; }
}
