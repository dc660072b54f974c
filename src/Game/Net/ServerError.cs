using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Net;

/// <summary>
/// Why a question failed: the key of a text, or the server's plain words. These are the reasons that the game finds itself.
/// </summary>
public static class ServerError
{
    public const string Incomplete = "error_incomplete_reply";
    public const string ConnectionLost = "error_connection_lost";

    /// <summary>The server's word for a club that plays on another device now.</summary>
    public const string MovedAway = "error_moved_away";

    /// <summary>A manager who owes money buys nothing for it until he has some again.</summary>
    public const string Debts = "error_debts";

    private const string Title = "error_title";
    private const string General = "error_general";

    public static void Tell(string error)
    {
        // These have a popup of their own, which ends in a restart.
        if (error is ConnectionLost or MovedAway) return;
        if (FindShortage(error) is { } type) OfferMore(error, type);
        else UIManager.inst?.Show(new MessagePopup(Localize(Title), Explain(error)));
    }

    /// <summary>Before there is a club, the game starts anew after any fault.</summary>
    /// <param name="textKeys">Begin the keys of the title, the button and the message for a reason without words of its own.</param>
    public static void TellAtStart(string error, string textKeys, int? errorCode = null)
    {
        // It has a popup of its own.
        if (error == ConnectionLost) return;
        if (LocalizationManager.Instance.HasText(error))
            NetworkErrorPopup.Show(Localize($"{textKeys}_title"), Localize(error), Localize($"{textKeys}_button"));
        else NetworkErrorPopup.Show(textKeys, errorCode);
    }

    /// <summary>The reason in words for the player.</summary>
    public static string Explain(string error) => Localize(LocalizationManager.Instance.HasText(error) ? error : General);

    /// <summary>What the club has too little of, when that is why. Of packs it is most likely the kind that there are fewest of.</summary>
    private static IconType? FindShortage(string error) => error switch
    {
        "error_cash" or Debts => IconType.Money,
        "error_tokens" => IconType.Token,
        "error_not_enough_packs" => new[] { IconType.Rest, IconType.Health, IconType.Morale }.MinBy(Purse.Count),
        _ => null,
    };

    private static void OfferMore(string error, IconType type) => UIManager.inst?.Show(new ConfirmPopup(Localize(Title), Explain(error), answer =>
    {
        if (answer == ConfirmPopup.Result.Confirm) Purse.GetMore(type);
    }, answers: (Localize("ok"), Localize("shop_get_more"))));
}
