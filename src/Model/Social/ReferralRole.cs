namespace Quendrix.Model.Social;

public enum ReferralRole
{
    Mentor,
    Trainee,
}
