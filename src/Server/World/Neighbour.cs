using Quendrix.Model.Training;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>
/// A manager of the computer's. He is made once and lasts as his club does: as an opponent, a friend, a member of an alliance. What he is
/// like follows from his club's id, and never changes.
/// </summary>
[Kind("Neighbour")]
public sealed class Neighbour
{
    private const double LeastDiligence = 0.55;
    private const int MostVisits = 3;

    /// <summary>The id of his club.</summary>
    public Guid Club { get; set; }

    /// <summary>Since when his players are as old as they are.</summary>
    public DateTime Season { get; set; }

    /// <summary>When he founded his club.</summary>
    public DateTime Founded { get; set; }

    /// <summary>Where his last season among managers has left him, and when the next one followed it. Of other seasons nobody has seen a table.</summary>
    public int LastPlace { get; set; }
    public DateTime LastSeasonEnd { get; set; }

    /// <summary>How much he has of a quality, from 0 to 1: <c>neighbour.Trait("generosity")</c>.</summary>
    public double Trait(string quality) => Fate.ShareOf(Club, quality);

    /// <summary>Chance of his own, always the same for the same reason: what he says on a day, say.</summary>
    public Random NewRandom(string reason) => Fate.Of(Club, reason);

    /// <summary>How good his eleven should be this season, in percent of what the league takes.</summary>
    internal double Standard =>
        Standards.Usual + Standards.Talent * (Trait("ability") - 0.5) + Standards.GoodYear * NewRandom($"year {Season:yyyyMMdd}").NextNormal();

    /// <summary>
    /// By how many percent his players are better at each <see cref="TrainingRules.Bonuses"/>. He has a weakness for some, and trains until
    /// the season ends.
    /// </summary>
    internal Dictionary<string, int> GetTraining(DateTime time, int level)
    {
        var progress = Math.Clamp((time - Season) / TimeSpan.FromDays(League.Days), 0, 1);
        var trained = Trainings.TopBonus * double.Lerp(Standards.GetTrainedBefore(level), 1, progress);
        return TrainingRules.Bonuses.Keys.ToDictionary(static bonus => bonus, bonus => (int)(trained * Trait(bonus)));
    }

    /// <summary>When he last looked after his club. Most come every day, and some more than once.</summary>
    public DateTime GetLastVisit(DateTime now)
    {
        for (var day = now.Date; ; day = day.AddDays(-1))
            if (GetVisits(day).FindAll(visit => visit <= now) is [_, ..] past) return past.Max();
    }

    /// <summary>When he looks after his club on a day; never, on some.</summary>
    public List<DateTime> GetVisits(DateTime day)
    {
        var random = NewRandom($"{day:yyyyMMdd}");
        if (random.NextDouble() > LeastDiligence + (1 - LeastDiligence) * Trait("diligence")) return [];
        return [.. Enumerable.Range(0, random.Between(1, MostVisits)).Select(_ => day.Date.AddHours(random.Between(7.0, 23.0)))];
    }
}
