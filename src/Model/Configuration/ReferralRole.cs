namespace Quendrix.Model.Configuration;

public enum ReferralRole
{
    Mentor,
    Trainee,
}
