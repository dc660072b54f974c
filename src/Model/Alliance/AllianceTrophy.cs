namespace Quendrix.Model.Alliance;

/// <summary>A place in the alliance league, and the cup for it.</summary>
public enum AllianceTrophy
{
    None,
    FirstPriceTrophy,
    SeacondPriceTrophy,
    ThirdPriceTrophy,
    FourthPriceTrophy,
}
