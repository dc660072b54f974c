using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Server.Tests.Squad;

/// <summary>
/// A legal squad to spoil. Players 1 to 11 play: 1 keeps, 2 to 6 take turns to bowl. From 12 up a player's number is his role.
/// </summary>
internal static class TestSquad
{
    private static readonly string[] regular =
    [
        "Wicket Keeper", "Bowler A-Left", "Slip 1", "Slip 2", "Gully", "Point",
        "Long Stop", "Third Man", "Deep Fine Leg", "Long Leg", "Deep Point",
    ];

    private static readonly string[] powerPlay =
    [
        "Wicket Keeper", "Bowler A-Left", "Gully", "Point", "Leg Slip", "Fly Slip",
        "Slip 1", "Slip 2", "Silly Point", "Long Leg", "Deep Point",
    ];

    public static SquadData Legal(int players = 25)
    {
        int[] numbers = [.. Enumerable.Range(1, players)];
        return new()
        {
            ID = Id(100),
            Players = [.. numbers.Select(Player)],
            LineUp = [.. numbers.Select(Slot)],
            Batters = Ids(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11),
            Bolwers = [.. Enumerable.Repeat(Ids(2, 3, 4, 5, 6), 4).SelectMany(five => five)],
            WicketKeepers = Ids(1),
        };
    }

    public static Guid Id(int number) => new(number, 0, 0, new byte[8]);

    public static List<Guid> Ids(params int[] numbers) => [.. numbers.Select(Id)];

    /// <summary>The number behind an id.</summary>
    public static int Number(Guid id) => BitConverter.ToInt32(id.ToByteArray());

    public static UnitLineUp Slot(this SquadData squad, int number) => squad.GetLineUp(Id(number))!;

    public static PlayerData Player(this SquadData squad, int number) => squad.GetPlayerData(Id(number))!;

    private static PlayerData Player(int number) => new() { ID = Id(number), ShirtNumber = number, CA = 100 + number };

    private static UnitLineUp Slot(int number) => new()
    {
        PlayerID = Id(number),
        Role = number < 12 ? SquadRole.Lineup : (SquadRole)number,
        RegularLineUp = regular.ElementAtOrDefault(number - 1),
        PowerPlayLineUp = powerPlay.ElementAtOrDefault(number - 1),
    };
}
