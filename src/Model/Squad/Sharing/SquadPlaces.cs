using System.Globalization;

namespace Quendrix.Model.Squad.Sharing;

/// <summary>A squad as a list of places: who is at each of them, and which option each tactic has.</summary>
internal static class SquadPlaces
{
    /// <returns>The ids of players, and names of options.</returns>
    public static Dictionary<SquadPlace, object> Read(SquadData squad)
    {
        var places = new Dictionary<SquadPlace, object>();
        foreach (var slot in squad.LineUp)
        {
            if (SquadData.IsReserveOrSubstitute(slot.Role)) places[new(SquadPart.Bench, (int)slot.Role)] = slot.PlayerID;
            else
            {
                places[new(SquadPart.Field, Name: slot.RegularLineUp ?? "")] = slot.PlayerID;
                places[new(SquadPart.PowerPlay, Name: slot.PowerPlayLineUp ?? "")] = slot.PlayerID;
            }
        }
        Add(SquadPart.Batting, squad.Batters);
        Add(SquadPart.Bowling, squad.Bolwers);
        Add(SquadPart.Keeping, squad.WicketKeepers);
        foreach (var (tactic, option) in squad.NewTactics) places[new(SquadPart.Tactics, Name: tactic.ToString())] = option;
        return places;

        void Add(SquadPart part, List<Guid> order)
        {
            foreach (var (i, player) in order.Index()) places[new(part, i)] = player;
        }
    }

    /// <summary>The squad's players, arranged like that. All else stays.</summary>
    public static SquadData Arrange(SquadData squad, Dictionary<SquadPlace, object> places)
    {
        var parts = places.ToLookup(static place => place.Key.Part);
        return new SquadData
        {
            ID = squad.ID, Revision = squad.Revision, Players = squad.Players,
            LineUp = squad.Players.ConvertAll(player => new UnitLineUp
            {
                PlayerID = player.ID,
                Role = (SquadRole)(Find(SquadPart.Bench, player.ID)?.Number ?? (int)SquadRole.Lineup),
                RegularLineUp = Find(SquadPart.Field, player.ID)?.Name,
                PowerPlayLineUp = Find(SquadPart.PowerPlay, player.ID)?.Name,
            }),
            Batters = Order(SquadPart.Batting), Bolwers = Order(SquadPart.Bowling), WicketKeepers = Order(SquadPart.Keeping),
            NewTactics = parts[SquadPart.Tactics].ToDictionary(static place => Guid.Parse(place.Key.Name, CultureInfo.InvariantCulture),
                static place => (string)place.Value),
        };

        SquadPlace? Find(SquadPart part, Guid player) => parts[part].Where(place => player.Equals(place.Value))
            .Select(static place => (SquadPlace?)place.Key).FirstOrDefault();

        List<Guid> Order(SquadPart part) => [.. parts[part].OrderBy(static place => place.Key.Number).Select(static place => (Guid)place.Value)];
    }
}
