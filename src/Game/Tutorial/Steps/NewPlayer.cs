using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tutorial.Steps;

/// <summary>Who has joined the new manager for nothing. The device remembers him.</summary>
internal static class NewPlayer
{
    public const string Key = "BuyPlayerTutorialID";

    /// <summary>Null when there is none, or none any more.</summary>
    public static PlayerData? Find() =>
        Guid.TryParse(Stage.Current.Services.Preferences.GetText(Key), out var id) ? UserManager.Instance.SquadData.GetPlayerData(id) : null;

    /// <summary>Null also when he plays already.</summary>
    public static PlayerData? FindOnBench() => Find() is { } player && BenchOf(player) is not null ? player : null;

    /// <summary>His place there as the manager sees it, whether he has saved his changes or not.</summary>
    public static SquadRole? BenchOf(PlayerData player) =>
        player.GetSquadRole(UserManager.Instance.SquadManager.ManipulateSquadData) is { } role and not SquadRole.Lineup ? role : null;
}
