namespace Quendrix.Model.Alliance;

public enum AllianceSponsorRewardType
{
    Undefined = -1,
    MoraleBooster3,
    RestPack3,
    HealthPack3,
    Token5,
}
