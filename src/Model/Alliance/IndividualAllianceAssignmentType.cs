namespace Quendrix.Model.Alliance;

public enum IndividualAllianceAssignmentType
{
    Undefined = -1,
    Donate10000Fund,
    FinishACupMatchWithBallHitBoundaryMorethan30Time,
    Donate20000Fund,
    FinishACupMatchWithBallOutOfFieldMorethan15Time,
    Donate40000Fund,
    FinishACupMatchWithLessthan3WicketLost,
}
