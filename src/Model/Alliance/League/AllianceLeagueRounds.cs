namespace Quendrix.Model.Alliance.League;

/// <summary>What the rounds are called, on the wire and in texts.</summary>
public static class AllianceLeagueRounds
{
    public const string Semifinal = "semifinal_round";
    public const string Final = "final_round";
}
