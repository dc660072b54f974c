using Quendrix.Game.Core;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Players.Table;

/// <summary>A player's place in a squad, in the player's language.</summary>
public static class PlaceText
{
    /// <summary>Not in the line-up, and not on the bench either.</summary>
    public static string Reserve => Localize("place_RES");

    /// <summary>In the batting order, else on the field or the bench.</summary>
    public static string Of(PlayerData player, SquadData squad) =>
        player.GetBattingOrderOrRule(squad, DataManager.Instance.Positions) switch
        {
            "SUB" => Localize("place_SUB"),
            "RES" => Reserve,
            var place => place,
        };
}
