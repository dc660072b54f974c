using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Live;

partial class LiveMatch2DAnimationData
{
    private const int FieldersAndSubstitutes = 15;

    /// <summary>
    /// Takes over who stands where, as in "7:WK, 12:BL, 3:I4, 9:SUB, 5:BT1, 8:BT2": shirt numbers, each with the key of a
    /// <see cref="FieldPosition"/>, a substitute or a batsman. A text that isn't complete or names nobody changes nothing.
    /// </summary>
    public void SetLineUpsString(string text, bool assignBatsmen)
    {
        var batsmen = new Guid[2];
        var fielders = new List<UnitLineUp>();
        foreach (var item in text.Split(','))
        {
            if (item.Split(':', StringSplitOptions.TrimEntries) is not [var number, var key, ..] || !int.TryParse(number, out var shirt))
                return;
            var isBatsman = key is "BT1" or "BT2";
            if (!(isBatsman ? batsTeam : bowlTeam).Squad.TryToFindPlayerUsingShirtNumber(shirt, out var player)) return;
            if (isBatsman) batsmen[key == "BT1" ? 0 : 1] = player.ID;
            else if (key == "SUB")
                fielders.Add(new UnitLineUp { PlayerID = player.ID, Role = SquadRole.Substitute1 + fielders.Count(IsSubstitute) });
            else if (FieldPosition.All.FirstOrDefault(known => known.Key == key) is { } position)
                fielders.Add(PlaceAt(player, position.Name));
            else return;
        }
        if (batsmen.Contains(Guid.Empty) || fielders.Count != FieldersAndSubstitutes) return;
        bowlTeamLineUp = fielders;
        if (assignBatsmen) (batsManA, batsManB) = (batsmen[0], batsmen[1]);
    }

    private static bool IsSubstitute(UnitLineUp slot) => slot.Role != SquadRole.Lineup;

    private UnitLineUp PlaceAt(PlayerData player, string position) => new()
    {
        PlayerID = player.ID, PowerPlayLineUp = isPowerPlayMode ? position : "", RegularLineUp = isPowerPlayMode ? "" : position,
    };
}
