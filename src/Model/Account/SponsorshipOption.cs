namespace Quendrix.Model.Account;

public enum SponsorshipOption
{
    None,
    Seasonal,
    Biweekly,
    Weekly,
    Daily,
}
