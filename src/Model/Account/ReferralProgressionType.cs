namespace Quendrix.Model.Account;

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
