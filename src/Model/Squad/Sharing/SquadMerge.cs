using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Squad.Sharing;

/// <summary>
/// Two managers have changed a squad at the same time. What each has done since the squad that both knew comes together; where they
/// contradict each other, one has to give way. All three squads have the same players.
/// </summary>
public sealed class SquadMerge
{
    private readonly SquadData known;
    private readonly SquadData own;
    private readonly SquadData other;
    private readonly SquadData merged;

    public SquadMerge(SquadData known, SquadData own, SquadData other)
    {
        (this.known, this.own, this.other) = (known, own, other);
        (merged, TakenOver, Clashes) = Join(own, other);
    }

    /// <summary>What the other has done, and is kept whatever is chosen.</summary>
    public IReadOnlyList<SquadChange> TakenOver { get; }

    /// <summary>What the other has done against the own changes.</summary>
    public IReadOnlyList<SquadChange> Clashes { get; }

    /// <summary>Both together.</summary>
    /// <param name="ownWins">Where they clash.</param>
    public SquadData Choose(bool ownWins) => ownWins ? merged : Join(other, own).Squad;

    /// <summary>Adds to one squad what was done to the other, as long as it harms nothing and keeps to the rules.</summary>
    private (SquadData Squad, List<SquadChange> Added, List<SquadChange> Clashes) Join(SquadData first, SquadData second)
    {
        var (before, places, wanted) = (SquadPlaces.Read(known), SquadPlaces.Read(first), SquadPlaces.Read(second));
        var changed = Compare(before, places).ToHashSet();
        var tolerated = ValidationUtil.CheckSquad(first).Select(static error => error.type).Append(ErrorType.Unitlist_ReserveOrder).ToHashSet();
        var (added, clashes) = (new List<SquadChange>(), new List<SquadChange>());
        foreach (var step in FindSteps(before, wanted))
        {
            // Both have done the same.
            if (!Compare(places, wanted).Intersect(step).Any()) continue;
            var next = new Dictionary<SquadPlace, object>(places);
            foreach (var place in step) Put(next, place, wanted.GetValueOrDefault(place));
            var fits = !step.Exists(changed.Contains) && ValidationUtil.CheckSquad(SquadPlaces.Arrange(first, next))
                .TrueForAll(error => tolerated.Contains(error.type));
            if (fits) places = next;
            // Nobody needs to hear of the order of the reserves.
            if (!step.TrueForAll(static place => place.IsReserve)) (fits ? added : clashes).Add(Describe(step, before, wanted));
        }
        return (SquadPlaces.Arrange(first, places), added, clashes);
    }

    private static IEnumerable<SquadPlace> Compare(Dictionary<SquadPlace, object> one, Dictionary<SquadPlace, object> other) =>
        one.Keys.Union(other.Keys).Where(place => !Equals(one.GetValueOrDefault(place), other.GetValueOrDefault(place)));

    private static void Put(Dictionary<SquadPlace, object> places, SquadPlace place, object? value)
    {
        if (value is null) places.Remove(place);
        else places[place] = value;
    }

    /// <summary>
    /// Changes that make no sense without each other: a player who leaves a place is elsewhere now, and another has come.
    /// </summary>
    private static IEnumerable<List<SquadPlace>> FindSteps(Dictionary<SquadPlace, object> before, Dictionary<SquadPlace, object> after)
    {
        var changes = Compare(before, after).ToList();
        var travellers = changes.Where(static place => place.LeadsElsewhere).SelectMany(place => PlayersAt(place, before, after)).ToHashSet();
        var steps = new List<(HashSet<(SquadPart?, Guid)> Links, List<SquadPlace> Places)>();
        foreach (var place in changes)
        {
            var links = PlayersAt(place, before, after).Select(player => (travellers.Contains(player) ? (SquadPart?)null : place.Part, player)).ToHashSet();
            var linked = steps.FindAll(step => step.Links.Overlaps(links));
            steps.RemoveAll(linked.Contains);
            steps.Add(([.. links, .. linked.SelectMany(static step => step.Links)], [place, .. linked.SelectMany(static step => step.Places)]));
        }
        return steps.Select(static step => step.Places);
    }

    private static IEnumerable<Guid> PlayersAt(SquadPlace place, Dictionary<SquadPlace, object> before, Dictionary<SquadPlace, object> after) =>
        new[] { before.GetValueOrDefault(place), after.GetValueOrDefault(place) }.OfType<Guid>();

    private static SquadChange Describe(List<SquadPlace> step, Dictionary<SquadPlace, object> before, Dictionary<SquadPlace, object> after)
    {
        var places = step.OrderBy(static place => (place.Part, place.Number));
        return new SquadChange(step.Min(static place => place.Part), [.. places.SelectMany(place => PlayersAt(place, before, after)).Distinct()]);
    }
}
