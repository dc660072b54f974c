using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>What a manager settles with a player of his own: each question names the price, and the server books it.</summary>
public static class Contracts
{
    private const int LongestToRenew = 2;

    private static UserManager Model => UserManager.Instance;

    private static NetworkController Server => NetworkController.Instance;

    /// <summary>How long he stays.</summary>
    public static string Describe(PlayerData player) => player switch
    {
        _ when player.Age >= player.RetireAge => Localize("retires"),
        { ContractDuration: 1 } => Localize("last_season"),
        _ => Localize("seasons_left", player.ContractDuration),
    };

    public static bool CanRenew(PlayerData player) => player.ContractDuration <= LongestToRenew && player.Age < player.RetireAge;

    /// <summary>Why the manager can't let him go; null when he can.</summary>
    public static string? WhyNotSell(PlayerData player)
    {
        if (Model.SquadData.Players.Count <= DataManager.Instance.GameSettings.MinPlayerInSquad) return Localize("minimum_squad_reached");
        var promoter = Model.ClubData!.Promoter;
        return promoter.ContainPlayer(player.ID) && promoter.PromoterEndDate > DataManager.Instance.ServerTime ? Localize("error_promoted") : null;
    }

    public static void Renew(PlayerData player)
    {
        if (!Purse.CheckCash(player.ContractRenewCost)) return;
        var price = player.ContractRenewCost.FormatNumberToMillions(isPositiveOnly: false);
        var seasons = CountSeasonsToCome(player);
        Ask("renew_question", Localize(seasons > 1 ? "renew_message" : "renew_message_last", price, seasons), player,
            () => Server.ExtendContract(player.ID).WithLoader());
    }

    /// <summary>Once the contract is renewed, those after this one. Nobody plays on when he is too old.</summary>
    private static int CountSeasonsToCome(PlayerData player) =>
        Math.Min(player.ContractDuration + LongestToRenew - 1, player.RetireAge - player.Age);

    public static void Sell(PlayerData player) =>
        AskToLetGo(player, "sell_question", Localize("sell_message", player.SellingPrice.FormatNumberToMillions(isPositiveOnly: false)));

    /// <summary>Nobody pays for him any more.</summary>
    public static void Sack(PlayerData player) => AskToLetGo(player, "sack_question", Localize("sack_permanent"));

    /// <summary>While a match needs the squad, nobody leaves it. Until that is known, nothing can be pressed twice.</summary>
    private static void AskToLetGo(PlayerData player, string title, string message)
    {
        LoaderPopup.Show();
        MatchDataManager.Instance.CanModifySquadData(canLeave =>
        {
            LoaderPopup.Hide();
            if (canLeave) Ask(title, message, player, () => LetGo(player));
            else ServerError.Tell("error_match_locked");
        });
    }

    private static void Ask(string title, string message, PlayerData player, Action then) =>
        ConfirmPopup.Ask(Localize(title, PlayerUtils.GetFullName(player)), message, then);

    private static void LetGo(PlayerData player)
    {
        Model.SquadManager.Leaving = player.ID;
        Server.SellPlayer(player.ID).WithLoader().Then(_ => SayGoodbye(player));
    }

    private static void SayGoodbye(PlayerData player)
    {
        var ui = UIManager.inst!;
        IPageMenu.Current?.ShowBackDropPopup(Localize("sell_complete", PlayerUtils.GetFullName(player)));
        if (ui.GetPopup<PlayerViewPopup>() is not { } card) return;
        card.Dismiss();
        if (player.SellingPrice == 0) return;
        ui.RewardCounters?.StartUpdatingItemsAmount();
        ui.SetFlyObject(UIManager.IconType.Money, card, player.SellingPrice);
    }
}
