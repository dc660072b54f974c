namespace Quendrix.Model.Social;

public enum ReferralProgressionType
{
    HaveTrainees,
    TraineeReachesLevel5,
    TraineeReachesLevel10,
    TraineeGraduates,
    TraineePurchasesTokens,
    HaveMentor,
    ReachLevel,
    None,
}
