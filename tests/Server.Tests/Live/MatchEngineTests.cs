using Newtonsoft.Json;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Live.Engine;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Live;

public sealed class MatchEngineTests
{
    private static readonly List<MatchLog> usual = TestSide.Play(2000);

    [Fact]
    public void Equal_sides_play_matches_as_professionals_do()
    {
        var first = usual.ConvertAll(match => match.First.Score);
        Assert.InRange(first.Average(innings => innings.Runs), 150, 170);
        Assert.InRange(first.Average(innings => innings.Wickets), 6, 7.2);
        Assert.InRange(Share(first, innings => innings.Runs is >= 110 and <= 210), 0.85, 0.97);
        Assert.InRange(Share(usual, match => match.IsHomeWon), 0.47, 0.53);
        Assert.InRange(Share(usual, match => match.HomeBatsFirst == match.IsHomeWon), 0.45, 0.55);
        Assert.InRange(Share(usual, match => match.WasLevel), 0, 0.018);

        var balls = usual.SelectMany(match => match.First.Deliveries).Where(ball => !ball.IsExtra).ToList();
        var boundaries = balls.Where(ball => ball.Outcome is Outcome.Four or Outcome.Six).Sum(ball => ball.Runs);
        Assert.InRange((double)boundaries / first.Sum(innings => innings.Runs), 0.47, 0.57);
        var wickets = balls.FindAll(ball => ball.IsWicket);
        Assert.InRange(Share(wickets, ball => ball.Outcome == Outcome.Caught), 0.58, 0.68);
        Assert.InRange(Share(wickets, ball => ball.Outcome == Outcome.Bowled), 0.15, 0.22);
        Assert.InRange(Share(wickets, ball => ball.Outcome == Outcome.LegBefore), 0.05, 0.09);
        Assert.InRange(Share(wickets, ball => ball.Outcome == Outcome.RunOut), 0.05, 0.09);
        Assert.InRange(Share(wickets, ball => ball.Outcome == Outcome.Stumped), 0.02, 0.04);
    }

    [Fact]
    public void Every_match_keeps_the_laws()
    {
        Assert.All(usual, match =>
        {
            var (first, second) = (match.First.Score, match.Second.Score);
            Assert.True(first.Wickets == 10 || first.Balls == 120, $"{first} ends too early.");
            Assert.True(second.Runs > first.Runs || second.Wickets == 10 || second.Balls == 120, $"{second} gives up against {first}.");
            Assert.InRange(second.Runs - first.Runs, -first.Runs, 6);
            Assert.NotEqual(first.Runs, second.Runs);
            Assert.True(match.Second.Deliveries[^1] is { IsExtra: false }, "A match is won off the bat.");
            Assert.All([match.Home, match.Away], side =>
            {
                Assert.Equal((11, 20), (side.Batters.Distinct().Count(), side.Bowlers.Count));
                Assert.All(side.Bowlers.CountBy(bowler => bowler), overs => Assert.InRange(overs.Value, 1, 4));
            });
        });
    }

    /// <summary>Steady, and never certain.</summary>
    [Fact]
    public void The_better_the_side_the_more_it_wins()
    {
        var shares = new[] { 0.8f, 0.9f, 1, 1.1f, 1.2f }.Select(factor => Win(squad => squad.Multiply(factor))).ToList();

        Assert.All(shares.Zip(shares.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 0.08, 0.25));
        Assert.InRange(shares[0], 0.08, 0.25);
        Assert.InRange(shares[^1], 0.75, 0.92);
    }

    [Fact]
    public void No_skill_is_useless_and_none_decides_everything()
    {
        // Stamina pays on the days after.
        var skills = QualityUtil.BattingGroup.Concat(QualityUtil.FieldingGroup).Concat(QualityUtil.PhysicalGroup).Except(["Stamina"]).ToList();
        Assert.All(skills, skill => Assert.InRange(Win(squad => Double(squad, skill)), 0.51, 0.78));
        Assert.InRange(GetEffort(TestSide.Play(200, squad => Double(squad, "Stamina"))) / GetEffort(usual), 0.6, 0.9);

        static void Double(SquadData squad, string skill) => squad.Players.ForEach(player => player.Attributes[skill] *= 2);
    }

    /// <summary>Most keepers have learned it, and wickets fall as they do with these.</summary>
    [Fact]
    public void Who_has_not_learned_to_keep_wicket_drops_more()
    {
        var player = TestSide.Make(1).Players[0];
        player.SpecialityID = default;
        var other = MakeCricketer();
        player.SpecialityID = CricketSpeciality.WICKETKEEPER;
        var keeper = MakeCricketer();
        Assert.Equal(keeper.Hands, keeper.Gloves, precision: 9);
        Assert.True(other.Gloves < keeper.Gloves);

        Cricketer MakeCricketer() => new(player, average: 10, new Dictionary<string, double>());
    }

    [Theory]
    [InlineData("tired", 0.1, 0.4)]
    [InlineData("sad", 0.3, 0.47)]
    [InlineData("batting order upside down", 0.1, 0.4)]
    [InlineData("batsmen bowl", 0.05, 0.4)]
    [InlineData("all fielders close in", 0.1, 0.45)]
    public void A_badly_prepared_side_loses_more(string fault, double least, double most) => Assert.InRange(Win(squad =>
    {
        switch (fault)
        {
            case "tired": squad.Players.ForEach(player => player.Condition = 40); break;
            case "sad": squad.Players.ForEach(player => player.Morale = 20); break;
            case "batting order upside down": squad.Batters.Reverse(); break;
            case "batsmen bowl":
                var ace = squad.Bolwers[0];
                var batsmen = squad.Batters.Where(id => id != ace && id != squad.WicketKeepers[0]).Take(4);
                squad.Bolwers = [.. Enumerable.Repeat(batsmen.Prepend(ace).ToList(), 4).SelectMany(turn => turn)];
                break;
            default:
                var close = new Queue<string>(FieldPosition.All.Where(position => position.Key.StartsWith('I')).Select(position => position.Name));
                foreach (var slot in squad.LineUp.Where(slot =>
                    slot.Role == SquadRole.Lineup && slot.RegularLineUp is not (ValidationUtil.FIELD_WK or ValidationUtil.FIELD_BL)))
                    slot.RegularLineUp = close.Dequeue();
                break;
        }
    }), least, most);

    /// <summary>What each is good for, and what it costs. Positive means more.</summary>
    [Theory]
    [InlineData("Batting", "Very Offensive", 1, 1, 0)]
    [InlineData("Batting", "Very Defensive", -1, -1, 0)]
    [InlineData("Bowling", "Very Offensive", 1, 1, 0)]
    [InlineData("Bowling", "Very Defensive", -1, -1, 0)]
    [InlineData("Fielding", "Running", -1, 0, 1)]
    [InlineData("Fielding", "Defensive", -1, -1, -1)]
    public void A_tactic_has_a_strength_and_a_weakness(string tactic, string option, int runs, int wickets, int effort)
    {
        var id = tactic switch { "Batting" => Balance.Tactics.Batting, "Bowling" => Balance.Tactics.Bowling, _ => Balance.Tactics.Fielding };
        var matches = TestSide.Play(usual.Count, squad => squad.NewTactics[id] = option);
        var (now, before) = (matches.ConvertAll(GetInnings), usual.ConvertAll(GetInnings));

        Check(runs, GetRate(now, score => score.Runs) / GetRate(before, score => score.Runs), 1);
        Check(wickets, GetRate(now, score => score.Wickets) / GetRate(before, score => score.Wickets), 1);
        Check(effort, GetEffort(matches) / GetEffort(usual), 1.05);
        Assert.InRange(Share(matches, match => match.IsHomeWon), 0.43, 0.57);

        Innings GetInnings(MatchLog match) => tactic == "Batting" ? match.Score.Home : match.Score.Away;

        static double GetRate(List<Innings> innings, Func<Innings, int> count) =>
            (double)innings.Sum(count) / innings.Sum(score => score.Balls);

        static void Check(int direction, double ratio, double least) =>
            Assert.True(direction == 0 || Math.Pow(ratio, direction) > least, $"{ratio}");
    }

    /// <summary>What is best for some is worst for others.</summary>
    [Theory]
    [InlineData("Batting", "Strength", 1.3f, "Very Offensive", "Very Defensive")]
    [InlineData("Batting", "Dexterity", 1.3f, "Very Defensive", "Very Offensive")]
    [InlineData("Bowling", "", 1.1f, "Very Offensive", "Very Defensive")]
    [InlineData("Bowling", "", 0.9f, "Very Defensive", "Very Offensive")]
    public void A_tactic_has_to_suit_the_players_and_their_opponent(string tactic, string strength, float factor, string better, string worse)
    {
        var id = tactic == "Batting" ? Balance.Tactics.Batting : Balance.Tactics.Bowling;
        Assert.InRange(WinWith(better) - WinWith(worse), 0.02, 0.2);

        double WinWith(string option) => Share(TestSide.Play(2000, squad =>
        {
            squad.NewTactics[id] = option;
            if (strength == "") squad.Multiply(factor);
            else squad.Players.ForEach(player => player.Attributes[strength] *= factor);
        }), match => match.IsHomeWon);
    }

    [Fact]
    public void Substitutes_come_for_the_injured_and_take_over_what_they_had_to_do()
    {
        var matches = TestSide.Play(1000, squad => squad.Players.ForEach(player => player.Condition = 5));
        var replaced = matches.SelectMany(match => match.First.Injuries.Where(injury => !injury.IsBatting && injury.Substitute >= 0)
            .Select(injury => (Match: match, Side: match.Batting(2), Injury: injury))).ToList();

        Assert.InRange(replaced.Count, 50, 1500);
        Assert.All(replaced, change =>
        {
            var later = change.Match.First.Deliveries.Where(ball => ball.Over > change.Injury.Over).ToList();
            Assert.DoesNotContain(later, ball => ball.Bowler == change.Injury.Player || ball.Fielder == change.Injury.Player);
            Assert.DoesNotContain(change.Match.Second.Deliveries, ball => ball.Striker == change.Injury.Player || ball.Partner == change.Injury.Player);
        });
        Assert.Contains(replaced, change => change.Match.First.Deliveries.Exists(ball => ball.Bowler == change.Injury.Substitute));
        Assert.All(matches, match =>
        {
            var hurt = match.First.Injuries.Where(injury => injury is { IsBatting: true, Substitute: >= 0 }).Select(injury => injury.Player).ToList();
            Assert.DoesNotContain(match.Second.Deliveries, ball => hurt.Contains(ball.Bowler) || hurt.Contains(ball.Fielder));
        });
        Assert.Contains(replaced, change => change.Match.Second.Deliveries.Exists(ball => ball.Striker == change.Injury.Substitute));
    }

    [Fact]
    public void Nobody_who_is_injured_comes_for_another()
    {
        var injured = new HashSet<Guid>();
        var matches = TestSide.Play(300, squad =>
        {
            squad.Players.ForEach(static player => player.Condition = 5);
            foreach (var substitute in squad.LineUpAndSubstitutes.Except(squad.LineUpPlayers).Take(3))
            {
                substitute.InjuryID = 1;
                injured.Add(substitute.ID);
            }
        });
        Assert.All(matches, match => Assert.DoesNotContain(match.Home.WhoPlayed, injured.Contains));
    }

    [Theory]
    [InlineData("Bat", "Bowl", 1, 1)]
    [InlineData("Bowl", "Bat", 0, 0)]
    [InlineData("Bat", "Bat", 0.4, 0.6)]
    [InlineData("Bat", "Random", 0.4, 0.6)]
    [InlineData("Random", "Random", 0.4, 0.6)]
    public void Who_wins_the_toss_does_what_the_manager_wants(string home, string away, double least, double most)
    {
        var (host, guest) = (TestSide.Make(1), TestSide.Make(2));
        (host.NewTactics[Balance.Tactics.Toss], guest.NewTactics[Balance.Tactics.Toss]) = (home, away);

        var matches = Enumerable.Range(0, 400).Select(seed => MatchEngine.Play(TestSide.Bring(host), TestSide.Bring(guest), seed)).ToList();

        Assert.InRange(Share(matches, match => match.HomeBatsFirst), least, most);
        Assert.InRange(Share(matches, match => match.HomeWonToss), 0.4, 0.6);
    }

    /// <summary>Records are packed: what comes out must be what went in.</summary>
    [Fact]
    public void A_match_is_kept_as_it_was()
    {
        foreach (var match in TestSide.Play(20, squad => squad.Players.ForEach(player => player.Condition = 5)))
        {
            var text = JsonConvert.SerializeObject(match);
            var read = JsonConvert.DeserializeObject<MatchLog>(text)!;
            Assert.Equal(match.First.Deliveries.Concat(match.Second.Deliveries), read.First.Deliveries.Concat(read.Second.Deliveries));
            Assert.Equal(match.Score, read.Score);
            Assert.Equal(text, JsonConvert.SerializeObject(read));
            Assert.InRange(text.Length, 1000, 6000);
        }
    }

    private static double GetEffort(List<MatchLog> matches) => matches.Average(match => match.Home.Effort.Sum());

    private static double Win(Action<SquadData> change) => Share(TestSide.Play(1000, change), match => match.IsHomeWon);

    private static double Share<T>(List<T> all, Func<T, bool> some) => (double)all.Count(some) / all.Count;
}
