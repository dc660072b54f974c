using Quendrix.Server.World;
using static Quendrix.Server.Balance.Matches;

namespace Quendrix.Server.Live.Engine;

/// <summary>Plays one innings, ball by ball.</summary>
/// <param name="target">What the side needs to win; null when it bats first.</param>
internal sealed partial class InningsPlay(TeamSheet batting, TeamSheet bowling, int? target, Random random)
{
    private const int BallsInOver = 6;

    /// <summary>Some days the bat finds the ball.</summary>
    private readonly double day = LuckOfTheDay * random.NextNormal();

    private readonly InningsLog log = new(bowling.Keeper, new List<Delivery>(Balls + 10), []);
    private int over, ball, runs, wickets;

    /// <summary>Wickets by bowler.</summary>
    private readonly int[] taken = new int[bowling.Players.Count];
    private int striker = batting.Batters[0], partner = batting.Batters[1], bowler;
    private Field field = null!;

    /// <summary>In a few overs the bowler finds a line that nobody can hit.</summary>
    private double line;

    /// <summary>The last ball would have left the scores level.</summary>
    public bool WasLevel { get; private set; }

    private Cricketer Striker => batting.Players[striker];

    private Cricketer Partner => batting.Players[partner];

    private Cricketer Bowler => bowling.Players[bowler];

    private Cricketer Keeper => bowling.Players[bowling.Keeper];

    /// <summary>With the one to come.</summary>
    private int BallsLeft => Balls - BallsInOver * over - ball + 1;

    private bool IsOver => wickets == Wickets || runs >= target;

    public InningsLog Play()
    {
        for (over = 0; over < Balls / BallsInOver && !IsOver; over++)
        {
            bowler = bowling.Bowlers[over];
            field = bowling.GetField(over);
            line = LuckOfTheOver * (Math.Pow(random.NextNormal(), 2) - 1);
            for (ball = 1; ball <= BallsInOver && !IsOver; ball++) PlayBall();
            (striker, partner) = (partner, striker);
            TireFielders();
        }
        return log;
    }

    /// <summary>
    /// Wides and no-balls come first. None ever wins a match, and no match ends level: then the last ball is played again.
    /// </summary>
    private void PlayBall()
    {
        while (!(runs + 1 >= target) && random.NextDouble() < GetExtraChance())
            Count(Make(random.NextDouble() < NoBallShare ? Outcome.NoBall : Outcome.Wide, runs: 1));

        var delivery = Bowl();
        for (; EndsLevel(delivery); delivery = Bowl()) WasLevel = true;
        Count(delivery);
        Bowler.Tire(BowlingEffort);
        Striker.Tire(BattingEffort);
        if (delivery.IsWicket) ComeIn(delivery);
        else if (delivery.Outcome == Outcome.Fielded) RunBetween(delivery.Runs);
        if (!IsOver) TryInjuries(delivery);
    }

    private void Count(Delivery delivery)
    {
        log.Deliveries.Add(delivery);
        runs += delivery.Runs;
        if (!delivery.IsWicket) return;
        wickets++;
        if (delivery.Outcome != Outcome.RunOut) taken[delivery.Bowler]++;
    }

    private bool EndsLevel(Delivery delivery) =>
        runs + delivery.Runs == target - 1 && (BallsLeft == 1 || (delivery.IsWicket && wickets == Wickets - 1));

    /// <summary>The next batsman takes the place of the one who is out, whoever has run how far.</summary>
    private void ComeIn(Delivery wicket)
    {
        if (wickets == Wickets) return;
        var next = batting.Batters[wickets + 1];
        if (wicket.IsPartnerOut) partner = next;
        else striker = next;
    }

    private void RunBetween(int count)
    {
        Striker.Tire(count * RunEffort);
        Partner.Tire(count * RunEffort);
        if (count % 2 == 1) (striker, partner) = (partner, striker);
    }

    private void TireFielders()
    {
        foreach (var player in field.Players) bowling.Players[player].Tire(bowling.Fielding.Effort * FieldingEffort);
    }

    /// <summary>Fielders get hurt at the end of an over, batsmen when they get out: so nobody leaves whom the next ball needs.</summary>
    private void TryInjuries(Delivery last)
    {
        if (last.IsWicket && IsHurt(batting, last.PlayerOut, BattingInjuries)) HurtBatsman(last.PlayerOut);
        if (ball < BallsInOver) return;
        var fielder = field.Players[random.Next(field.Players.Count)];
        if (!IsHurt(bowling, fielder, FieldingInjuries)) return;
        var substitute = bowling.Replace(fielder, over + 1, hasBatted: target != null);
        log.Injuries.Add(new Injury(over, ball, IsBatting: false, fielder, substitute));
    }

    /// <summary>He needs a substitute only if his side has yet to field.</summary>
    private void HurtBatsman(int player)
    {
        var substitute = target == null ? batting.Replace(player, firstOver: 0, hasBatted: true) : -1;
        log.Injuries.Add(new Injury(over, ball, IsBatting: true, player, substitute));
    }

    /// <summary>The tired get hurt more often.</summary>
    private bool IsHurt(TeamSheet side, int player, double chance) =>
        random.NextDouble() < chance * side.InjuryRisk * (1 + TiredInjuries * Math.Pow(1 - side.Players[player].Condition / 100, 2));

    private Delivery Make(Outcome outcome, int runs = 0, int fielder = -1) =>
        new(over, ball, striker, partner, bowler, outcome, runs, fielder);
}
