namespace Quendrix.Model.Alliance;

/// <summary>How an alliance's action went. It travels beside the reason in words, for those who go on differently.</summary>
public enum AllianceError
{
    UndefinedError,
    ChannelFull,
    DupplicateName,
    AllianceFull,
    AlreadyJoined,
    UserIsNotInAlliance,
    AlreadyRequestedItem,
    ExceedGiveItemPerDayLimit,
    JoinAllianceWaitForApprove,
    Success,
}
