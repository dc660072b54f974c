namespace Quendrix.Server.Finance;

/// <summary>What something is spent on.</summary>
public enum Expense
{
    PlayerWage,
    WinBonus,
    ContractFee,
    TransferIn,
    AgencyFee,
    Ground,

    /// <summary>Names, colours and everything else that shows who a club is.</summary>
    Identity,

    /// <summary>Packs, and everything else that is bought for tokens.</summary>
    Shop,

    /// <summary>Packs that players have used.</summary>
    Care,
    AllianceDonation,
    AllianceItemGiven,
    MatchTime,
}
