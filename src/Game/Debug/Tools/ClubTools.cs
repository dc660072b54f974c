using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Model.Players;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Changes the squad as the game sees it, to look at its marks and colours. The server's squad comes back with the next login.</summary>
internal sealed class ClubTools : DebugTool
{
    private const int Morales = 5;

    public override string Name => "Club";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Morale of all kinds", static () => Change(static (player, i, _) => player.Morale = i % Morales + 1)),
        ("Quality of all kinds", static () => Change(SetQuality)),
        ("Injuries by chance", static () => Change(static (player, _, _) => player.RecoveryRemain = Random.Shared.Next(5))),
        ("Contracts that end", static () => Change(static (player, _, _) => player.ContractDuration = ShortenByChance(player))),
        ("Rest everybody", static () => Server.ResetPlayersCondition(Squad.ID).WithLoader().Then(static _ => Say("The server has rested the squad."))),
    ];

    private static NetworkController Server => NetworkController.Instance;

    private static Model.Squad.SquadData Squad => UserManager.Instance.SquadData;

    private static void Change(Action<PlayerData, int, int> change)
    {
        var players = Squad.Players;
        for (var i = 0; i < players.Count; i++) change(players[i], i, players.Count);
        UserManager.Instance.TellChange();
        Say($"{players.Count} players look different now.");
    }

    private static void SetQuality(PlayerData player, int index, int count)
    {
        var ability = DataManager.Instance.BaseCAValue;
        player.CA = ability * 0.3f + (ability * 3.5f - ability * 0.3f) / count * index;
    }

    private static int ShortenByChance(PlayerData player) => Random.Shared.NextSingle() switch
    {
        < 0.2f => 1,
        < 0.5f => 0,
        _ => player.ContractDuration,
    };
}
