using static Quendrix.Server.Balance.Performance;

namespace Quendrix.Server.Live;

/// <summary>Marks for what players did in a match, from 5 to 10.</summary>
internal static class Ratings
{
    public static float Rate(PlayerFigures player)
    {
        var batting = RatingPerRun * player.Runs + RatingPerQuickRun * (player.Runs - UsualStrikeRate * player.BallsFaced / 100);
        if (player is { Outs: > 0, Runs: 0 }) batting -= RatingOfDuck;
        var bowling = RatingPerWicket * player.Wickets + RatingPerRunSaved * (UsualEconomy * player.BallsBowled / 6 - player.Conceded);
        return (float)Math.Round(Math.Clamp(UsualRating + batting + bowling + RatingPerCatch * player.Catches, 5, 10), 1);
    }
}
