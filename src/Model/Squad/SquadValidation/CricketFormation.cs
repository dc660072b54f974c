namespace Quendrix.Model.Squad.SquadValidation;

/// <summary>The names of the two formations.</summary>
public static class CricketFormation
{
    public const string REGULAR = "Regular";
    public const string POWER_PLAY = "PowerPlay";
}
