using Quendrix.Server.World;
using static Quendrix.Server.Balance.Matches;

namespace Quendrix.Server.Live.Engine;

// What becomes of a ball: past the bat, off its edge, or hit somewhere on the field.
partial class InningsPlay
{
    private double GetExtraChance()
    {
        var attack = 1 + ExtrasOfAttack * bowling.BowlingMentality;
        // Two batsmen of different hands: each single makes the bowler aim anew.
        var aim = Striker.UsesOtherHand(Partner) ? ExtrasToMixedPair : 1;
        return ExtraChance * attack * aim / Bowler.Accuracy;
    }

    private Delivery Bowl()
    {
        var risk = GetRisk();
        var skill = GetSkill();
        // Daring costs most against those who are better, and attacking pays against those who are worse.
        var duel = Math.Clamp(Math.Pow(Bowler.Threat / Striker.Timing, DuelOfMentalities), 0.4, 2);
        var attack = 1 + duel * (WicketsOfAttack * bowling.BowlingMentality + WicketsOfDaring * batting.BattingMentality);
        if (random.NextDouble() < Math.Min(MissChance * Math.Exp(line - skill) * (1 + MissesOfRisk * risk), MostMissed))
            return Miss(skill, attack);
        if (random.NextDouble() < EdgeChance * Math.Exp(-skill) * (1 + EdgesOfRisk * risk) * attack) return Edge();
        return Hit(risk, skill - line + RunsOfAttack * bowling.BowlingMentality + HitLuck * random.NextNormal());
    }

    /// <summary>How much the striker is better than the bowler: 0 when they are equal.</summary>
    private double GetSkill()
    {
        var lead = Math.Log(Striker.Timing / Bowler.Threat);
        // Daring pays for the strong, and patience for who finds the gaps; attacking pays for the cunning. And both for who is better.
        var daring = batting.BattingMentality * (lead + Math.Log(Striker.Power / (UsualPower * Striker.Placement)));
        var attack = bowling.BowlingMentality * (Math.Log(Bowler.Threat / (UsualThreat * Bowler.Accuracy)) - lead);
        var skill = lead + day + SuitedTactics * (daring - attack);
        if (Striker.UsesOtherHand(Bowler)) skill -= OtherHand;
        // A batsman who needs a run or two from the last ball only wants to touch it.
        return BallsLeft == 1 && target - runs <= 2 ? skill + LastBallCare : skill;
    }

    /// <summary>What the batsmen dare: 0 is careful. More towards the end, with wickets in hand, or when the target runs away.</summary>
    private double GetRisk()
    {
        var usual = over < PowerPlayOvers ? PowerPlayRisk
            : over < DeathOvers ? RiskPerMiddleOver * (over - PowerPlayOvers)
            : DeathRisk + RiskPerDeathOver * (over - DeathOvers);
        var wicketsInHand = Math.Clamp(UsualWickets * over + 1 - wickets, -4, 3);
        // A bowler who has taken wickets already is seen off, and others are hit.
        var respect = RespectPerWicket * Math.Max(0, taken[bowler] - WicketsBeforeRespect);
        var risk = usual + RiskPerWicket * wicketsInHand + RiskPerMentality * batting.BattingMentality - respect;
        if (target is not { } runsToWin) return risk;
        var rate = (double)BallsInOver * (runsToWin - runs) / BallsLeft;
        return risk + RiskPerRunBehind * Math.Clamp(rate - UsualRate, -MostAhead, 8);
    }

    private Delivery Miss(double skill, double attack)
    {
        // A line past everything beats the stumps too.
        var luck = random.NextDouble() * Math.Exp(line + WicketsBySkill * skill) / attack;
        var stumped = (Bowler.IsSpinner ? StumpedBySpinner : Stumped) * Keeper.Gloves;
        if (luck < Bowled) return Make(Outcome.Bowled);
        if (luck < Bowled + LegBefore) return Make(Outcome.LegBefore);
        return luck < Bowled + LegBefore + stumped ? Make(Outcome.Stumped, fielder: bowling.Keeper) : Make(Outcome.Missed);
    }

    /// <summary>Behind the wicket: to the keeper, past the slips or to them, mostly on the off side.</summary>
    private Delivery Edge()
    {
        if (random.NextDouble() < CaughtByKeeper * Keeper.Gloves) return Make(Outcome.Caught, fielder: bowling.Keeper);
        var angle = (2.5 + 0.3 * random.NextNormal()) * (random.NextDouble() < 0.75 ? -1 : 1);
        var roll = random.Between(25.0, 75);
        return Play(random.Next(2) == 0 ? new Shot(angle, Carry: 24, Hang: 0.8, roll) : new Shot(angle, 0, 0, roll));
    }

    /// <param name="quality">0 for a usual hit.</param>
    private Delivery Hit(double risk, double quality)
    {
        var side = random.NextDouble();
        var angle = side < OffSide ? -1.4 : side < OffSide + LegSide ? 1.4 : 0;
        angle += 0.7 * random.NextNormal();
        if (random.NextDouble() < Math.Max(LeastLofted, Lofted + LoftedByRisk * risk))
        {
            var carry = Math.Max(12, FlyingWay + WayByPower * (Striker.Power - 1) + WayByQuality * quality + WayByRisk * risk);
            return Play(new Shot(angle, carry, Hang: 1.8 + 0.025 * carry, Roll: 0.3 * carry));
        }
        var roll = RollingWay * Math.Exp(RollByQuality * quality + RollByRisk * risk + RollByPlacement * (Striker.Placement - 1));
        return Play(new Shot(angle, 0, 0, roll));
    }

    private Delivery Play(Shot shot)
    {
        if (shot.Carry >= Boundary) return Make(Outcome.Six, runs: 6);
        if (shot.Carry > 0 && field.FindCatcher(shot) is (>= 0 and var catcher, var difficulty))
        {
            var chance = (EasyCatch - HardCatch * difficulty * difficulty) * bowling.Players[catcher].Hands;
            if (random.NextDouble() < chance * bowling.Fielding.Catches) return Make(Outcome.Caught, fielder: catcher);
        }
        var (fielder, time) = field.FindStop(shot);
        return fielder < 0 ? Make(Outcome.Four, runs: 4) : Run(fielder, time);
    }

    /// <summary>They run as long as they think that there is time.</summary>
    /// <param name="time">When the ball is back at the wicket.</param>
    private Delivery Run(int fielder, double time)
    {
        var pace = Math.Sqrt((Striker.Pace + Partner.Pace) / 2);
        var seen = time + Misjudgement * random.NextNormal();
        var tries = 0;
        while (tries < 3 && TimeFor(tries + 1) < seen) tries++;
        // A side that would lose by a run tries another, if it isn't hopeless.
        if (BallsLeft == 1 && tries < 2 && target - runs == tries + 1 && TimeFor(tries + 1) < time + 1.5) tries++;
        if (tries == 0 || random.NextDouble() >= RunOutBySecond * (TimeFor(tries) - time)) return Make(Outcome.Fielded, tries, fielder);
        // At the other end only on the first run: then nobody has scored.
        return Make(Outcome.RunOut, tries - 1, fielder) with { IsPartnerOut = tries == 1 && random.Next(2) == 0 };

        double TimeFor(int count) => (FirstRun + NextRun * (count - 1)) / pace;
    }
}
