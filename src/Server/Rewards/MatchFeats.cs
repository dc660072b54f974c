using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Server.Live;
using Quendrix.Server.Live.Engine;
using static Quendrix.Server.Balance.Achievements;

namespace Quendrix.Server.Rewards;

/// <summary>What a club has done in a match that counts for achievements.</summary>
internal sealed class MatchFeats
{
    private const int LastOver = 19;

    private readonly PlayedMatch match;
    private readonly Guid club;
    private readonly bool isHome;
    private readonly bool isWon;
    private readonly bool battedFirst;
    private readonly InningsLog batting;
    private readonly InningsLog fielding;

    public MatchFeats(PlayedMatch match, Guid club)
    {
        (this.match, this.club) = (match, club);
        isHome = match.Home.Club.ID == club;
        isWon = match.Winner.Club.ID == club;
        battedFirst = match.Log.HomeBatsFirst == isHome;
        (batting, fielding) = battedFirst ? (match.Log.First, match.Log.Second) : (match.Log.Second, match.Log.First);
    }

    /// <summary>The most runs of one batsman.</summary>
    public int HighestScore
    {
        get
        {
            var figures = PlayerFigures.Count(match.Log);
            return Side.Players.Max(player => figures[player].Runs);
        }
    }

    private SideLog Side => isHome ? match.Log.Home : match.Log.Away;

    /// <summary>How much is added to each family.</summary>
    public IEnumerable<(AchievementType Family, int Times)> Count() =>
    [
        (AchievementType.Winner, Once(isWon)),
        (AchievementType.Entertainer, batting.Deliveries.Count(static ball => ball.Outcome == Outcome.Four)),
        (AchievementType.Showstopper, batting.Deliveries.Count(static ball => ball.Outcome == Outcome.Six)),
        (AchievementType.Destroyer, fielding.Deliveries.Count(static ball => ball.Outcome == Outcome.Bowled)),
        (AchievementType.FlyAway, fielding.Deliveries.Count(static ball => ball.Outcome == Outcome.Caught)),
        (AchievementType.ArmyOfTwo, CountGreatPartnerships()),
        (AchievementType.TopForm, Once(Side.Players.Contains(match.ManOfMatch))),
        (AchievementType.Domination, Once(isWon && IsCrushing())),
        (AchievementType.Defender, Once(isWon && battedFirst)),
        (AchievementType.Hero, Once(isWon && !battedFirst && match.Log.End.Over == LastOver)),
        (AchievementType.Competitive, Once(match.Type == CompetitiveType.Cup)),
        (AchievementType.Prepared, Once(IsPrepared())),
        (AchievementType.FullHouse, Once(isHome && match.Incomes.GetValueOrDefault(club)?.Reward.Fans >= match.Home.Club.StadiumCapacity)),
    ];

    private static int Once(bool happened) => happened ? 1 : 0;

    private bool IsCrushing() => battedFirst
        ? batting.Score.Runs - fielding.Score.Runs >= CrushingRuns
        : Balance.Matches.Wickets - batting.Score.Wickets >= CrushingWickets;

    private bool IsPrepared()
    {
        var squad = (isHome ? match.Home : match.Away).Squad;
        return new Preparation(squad, Balance.Money.Items, match.Time).Level >= Prepared;
    }

    private int CountGreatPartnerships()
    {
        var (great, runs) = (0, 0);
        foreach (var ball in batting.Deliveries)
        {
            if (runs < GreatPartnership && runs + ball.Runs >= GreatPartnership) great++;
            runs = ball.IsWicket ? 0 : runs + ball.Runs;
        }
        return great;
    }
}
