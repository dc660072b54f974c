using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tutorial.Steps;

/// <summary>Who has joined the new manager for nothing. The device remembers him.</summary>
internal static class NewPlayer
{
    public const string Key = "BuyPlayerTutorialID";

    /// <summary>Null when there is none, or none any more.</summary>
    public static PlayerData? Find() =>
        Guid.TryParse(Stage.Current.Services.Preferences.GetText(Key), out var id) ? UserManager.Instance.SquadData.GetPlayerData(id) : null;
}
