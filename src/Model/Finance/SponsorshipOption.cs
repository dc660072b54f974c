namespace Quendrix.Model.Finance;

public enum SponsorshipOption
{
    None,
    Seasonal,
    Biweekly,
    Weekly,
    Daily,
}
