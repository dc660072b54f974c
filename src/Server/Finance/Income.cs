namespace Quendrix.Server.Finance;

/// <summary>Where something comes from.</summary>
public enum Income
{
    /// <summary>What a club had when its book was opened.</summary>
    Start,
    TicketSale,
    CompetitivePrize,
    TransferOut,
    Sponsorship,
    TrainingReward,
    ManagerLevel,
    Achievement,
    Alliance,

    /// <summary>Presents: for coming back, for videos, for friends and members of the community.</summary>
    Gift,

    /// <summary>Bought for tokens.</summary>
    Shop,

    /// <summary>Sold out of the club's collection.</summary>
    Collection,

    /// <summary>Made by the club's own buildings.</summary>
    Ground,
}
