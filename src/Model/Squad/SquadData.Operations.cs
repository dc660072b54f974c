using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Squad;

partial class SquadData
{
    [JsonIgnore]
    public IEnumerable<PlayerData> LineUpPlayers =>
        LineUp.Where(slot => !IsReserveOrSubstitute(slot.Role)).Select(GetPlayerFromLineUp).OfType<PlayerData>();

    [JsonIgnore]
    public IEnumerable<PlayerData> LineUpAndSubstitutes =>
        LineUp.Where(slot => !IsReserve(slot.Role)).Select(slot => GetPlayerData(slot.PlayerID)).OfType<PlayerData>();

    [JsonIgnore]
    public float AverageCondition => Players.Count == 0 ? 0 : (float)Players.Sum(player => player.ConditionInt) / Players.Count;

    /// <summary>The fame of the club whose league squad this is.</summary>
    [JsonIgnore]
    public long ClubFame => ManagerFame + SquadFame;

    public static bool IsSubstitute(SquadRole? role) => role is >= SquadRole.Substitute1 and <= SquadRole.Substitute4;

    public static bool IsReserve(SquadRole? role) => role is >= SquadRole.Reserve1 and <= SquadRole.Reserve10;

    public static bool IsReserveOrSubstitute(SquadRole? role) => IsSubstitute(role) || IsReserve(role);

    /// <summary>A copy that shares nothing with its source.</summary>
    public static T Clone<T>(T source) where T : class =>
        JsonConvert.DeserializeObject<T>(JsonConvert.SerializeObject(source))!;

    public PlayerData? GetPlayerData(Guid playerID) => Players.Find(player => player.ID == playerID);

    public bool IsInSquad(Guid playerID) => GetPlayerData(playerID) is not null;

    public bool TryToFindPlayerUsingShirtNumber(int shirtNumber, [NotNullWhen(true)] out PlayerData? player) =>
        (player = Players.Find(player => player.ShirtNumber == shirtNumber)) is not null;

    public UnitLineUp? GetLineUp(Guid playerID) => LineUp.Find(slot => slot.PlayerID == playerID);

    /// <summary>Who has that role and those positions here; the slot may be another squad's.</summary>
    public PlayerData? GetPlayerFromLineUp(UnitLineUp slot)
    {
        var own = LineUp.Find(own => Place(own) == Place(slot));
        return own is null ? null : GetPlayerData(own.PlayerID);

        static (SquadRole, string?, string?) Place(UnitLineUp slot) => (slot.Role, slot.PowerPlayLineUp, slot.RegularLineUp);
    }

    public void SetLineupPosition(Guid playerID, string position, bool isPowerPlay)
    {
        if (GetLineUp(playerID) is not { } slot) return;
        if (isPowerPlay) slot.PowerPlayLineUp = position;
        else slot.RegularLineUp = position;
    }

    /// <summary>Of these each formation has room for a few only.</summary>
    public int OutFieldersCount(bool isPowerPlay) => LineUp.Select(slot => slot.PositionIn(isPowerPlay))
        .Count(position => FieldPosition.All.Any(known => known.IsOuter && known.Name == position));

    public bool IsFull(int maxPlayerInSquad) => Players.Count >= maxPlayerInSquad;

    /// <summary>Puts a newer record in the place of the same player's old one.</summary>
    public void UpdatePlayerData(PlayerData player)
    {
        int index = Players.FindIndex(old => old.ID == player.ID);
        if (index >= 0) Players[index] = player;
    }

    /// <summary>Fills up a short batting order, and the bowlers to the five that a team needs.</summary>
    public void AutoFillOrders()
    {
        var lineup = LineUp.Where(slot => slot.Role == SquadRole.Lineup).Select(slot => slot.PlayerID).ToList();
        Batters.AddRange([.. lineup.Except(Batters).Take(ValidationUtil.NUM_REQUIRED_LINEUP - Batters.Count)]);
        Bolwers.AddRange([.. lineup.Except(Bolwers).Except(WicketKeepers).Take(5 - Bolwers.Count)]);
    }

    /// <summary>Until the players regain condition; negative once the moment has passed.</summary>
    /// <param name="conditionAddForPeriod">The hours from one time to the next.</param>
    public TimeSpan TimeUntilNextConditionUpdate(int conditionAddForPeriod, DateTime serverTime) =>
        LastUpdatedCondition.AddHours(conditionAddForPeriod).ToUniversalTime() - serverTime.ToUniversalTime();
}
