using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Players;

/// <summary>Signs players who are for sale. The question names the price.</summary>
internal static class Signing
{
    private static UserManager Model => UserManager.Instance;

    private static int PriceRise => DataManager.Instance.SpecialPlayerTransferSettings.PriceIncreasePerReset;

    /// <summary>What he costs now, in cash and tokens. Premium players get dearer with each that was bought.</summary>
    public static (decimal Cash, int Tokens) GetPrice(TransferOffer offer) => offer.IsPremium
        ? (0, offer.Player.GetPlayerSpecialTokenPrice(Model.SpecialTransferPlayers!.BoughtCount, PriceRise))
        : (offer.Player.MarketValue, offer.Player.TokenPrice);

    /// <summary>Asks the manager, unless he can't have the player: then he is told why.</summary>
    /// <param name="then">Runs once the player has signed, or turned out to be gone.</param>
    public static void Ask(TransferOffer offer, Action then)
    {
        var (cash, tokens) = GetPrice(offer);
        if (!Purse.CheckTokens(tokens) || !Purse.CheckCash(cash)) return;
        if (Model.SquadData.IsFull(DataManager.Instance.GameSettings.MaxPlayerInSquad))
        {
            UIManager.inst!.Show(new MessagePopup(Localize("error_title"), Localize("no_space_squad")));
            return;
        }
        var price = offer.IsPremium ? Localize("price_tokens", tokens) : Localize("price_both", Money(cash), tokens);
        var name = PlayerUtils.GetFullName(offer.Player);
        var rise = offer.IsPremium ? " " + Localize("sign_message_premium", Localize("price_tokens", PriceRise)) : "";
        ConfirmPopup.Ask(Localize("sign_question", name), $"{Localize("sign_message", price)}{rise}\n\n{DescribeWages(offer.Player)}", () => Buy(offer, then));
    }

    /// <summary>Wages are small beside the price, but come back with each match.</summary>
    private static string DescribeWages(PlayerData newcomer) => Localize("sign_wages",
        Money(Model.SquadData.Players.Sum(static player => player.Wage) + newcomer.Wage), Money(DataManager.Instance.MoneyOfDefeat));

    private static string Money(decimal amount) => amount.FormatNumberToMillions(isPositiveOnly: false);

    private static void Buy(TransferOffer offer, Action then)
    {
        var (server, id) = (NetworkController.Instance, offer.Player.ID);
        if (!offer.IsPremium) Expect(server.BuyTransferPlayer(id), offer, then);
        else
            Expect(server.BuySpecialTransferPlayer(id).Then(static reply => Model.SpecialTransferPlayers = reply.NewSpecialTransferPlayersData), offer, then);
    }

    private static void Expect<T>(ServerCall<T> call, TransferOffer offer, Action then) where T : ServerReply => call.WithLoader()
        .Otherwise(error =>
        {
            ServerError.Tell(error);
            then();
        })
        .Then(_ =>
        {
            Report(offer.Player);
            then();
            if (Model.SquadData.GetPlayerData(offer.Player.ID) is { } signed) UIManager.inst!.Show(new PlayerSignedPopup(signed));
        });

    private static void Report(PlayerData player)
    {
        UserData user = Model.UserData!;
        AnalyticManager.Instance.Report(AnalyticEventID.Sign_a_Contract_in_Scout, ("priceGBars", player.TokenPrice), ("priceCash", player.MarketValue),
            ("currentGBars", user.goldCoin), ("currentCash", user.money), ("age", player.Age),
            ("specialAbility", DataManager.Instance.GetSpecialityByID(player.SpecialityID)?.Name ?? ""), ("role", player.Role));
    }
}
