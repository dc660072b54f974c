namespace Quendrix.Game.Club.Trophies;

/// <summary>The place that an alliance won in a season of its league.</summary>
public enum AllianceTrophy
{
    None,
    FirstPriceTrophy,
    SeacondPriceTrophy,
    ThirdPriceTrophy,
    FourthPriceTrophy,
}
