using Quendrix.Model.Players;
using Quendrix.Model.Training;
using Quendrix.Server.Balance;
using Quendrix.Server.Players;

namespace Quendrix.Server.Training;

/// <summary>
/// Some players do some drills. What each learns is chance, but adds up: skills grow by whole percentage points, most of them not today.
/// </summary>
/// <param name="quality">What ability is worth in the club's league.</param>
/// <param name="factor">2 for twice the gains.</param>
internal sealed class TrainingSession(IReadOnlyList<Drill> drills, QualityUtil quality, int factor, Random random)
{
    private const int Skills = 15;

    private readonly List<(int Drill, PlayerData Player, AttributeGain Gain)> gains = [];
    private double effect;

    /// <summary>What each drill has brought all players together.</summary>
    public List<DrillResult> DrillResults =>
        [.. drills.Select((drill, i) => new DrillResult(drill.Name, AddUp(gains.Where(entry => entry.Drill == i))))];

    public List<PlayerResult> Train(IReadOnlyCollection<PlayerData> players)
    {
        effect = Trainings.Gain * (TrainingRules.FindFlaw(drills, players.Count) == TrainingFlaw.None ? 1 : Trainings.GainOfBadTraining);
        return [.. players.Select(Train)];
    }

    private static List<AttributeGain> AddUp(IEnumerable<(int Drill, PlayerData Player, AttributeGain Gain)> gains) =>
    [
        .. gains.Select(static entry => entry.Gain).GroupBy(static gain => (gain.DrillName, gain.TrainingType, gain.AttributeName))
            .Select(static same => same.First() with { GainedPoint = same.Sum(static gain => gain.GainedPoint) })
            .OrderByDescending(static gain => gain.GainedPoint),
    ];

    private PlayerResult Train(PlayerData player)
    {
        var stars = quality.GetStarFromCA(player.CA);
        for (var i = 0; i < drills.Count; i++) Practise(player, i);
        Learn(player);

        player.Condition = Math.Max(player.Condition - drills.Sum(static drill => drill.Cost), 0);
        player.CA = player.Attributes.Values.Sum();
        Balance.Transfers.SetPrices(player);
        return new PlayerResult(player.ID, AddUp(gains.Where(entry => entry.Player == player)), StarUp: quality.GetStarFromCA(player.CA) > stars);
    }

    private void Practise(PlayerData player, int drill)
    {
        var (name, attributes, cost) = (drills[drill].Name, drills[drill].Attributes, drills[drill].Cost);
        foreach (var skill in attributes)
        {
            var points = factor * (int)(GetExpectedGain(player, skill) * cost / attributes.Length + random.NextDouble());
            if (points == 0) continue;
            // A point more in each skill is a point more for the player.
            player.Attributes[skill] += points * quality.BaseCAValue / 50 / Skills;
            gains.Add((drill, player, new AttributeGain { AttributeName = skill, GainedPoint = points, DrillName = name }));
        }
    }

    /// <summary>For a point of condition. Each star halves it.</summary>
    private double GetExpectedGain(PlayerData player, string skill)
    {
        var percent = quality.GetCAPercentValue(player.Attributes[skill] * Skills);
        return effect * player.TrainingFactor * Trainings.GetYouth(player.Age) * Math.Pow(2, (50 - percent) / quality.QualityStarPercentRange);
    }

    /// <summary>A new role or speciality is learnt in the hardest drill.</summary>
    private void Learn(PlayerData player)
    {
        var hardest = drills.Index().MaxBy(static drill => drill.Item.Cost);
        // By chance, else the easiest drill would bring as much as a hard one.
        var points = factor * (int)(drills.Sum(static drill => drill.Cost) * Trainings.Progress + random.NextDouble());
        if (points == 0) return;
        if (Lessons.Learn(player, points) is { } progress)
            gains.Add((hardest.Index, player, progress with { DrillName = hardest.Item.Name }));
    }
}
