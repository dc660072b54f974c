namespace Quendrix.Model.Accounts;

public enum SponsorshipOption
{
    None,
    Seasonal,
    Biweekly,
    Weekly,
    Daily,
}
