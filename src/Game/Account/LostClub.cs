using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Account;

/// <summary>The club that this device had when it last logged in. Whoever comes without it is told, and can bring it back.</summary>
internal static class LostClub
{
    private const string Key = "LastClub";

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    public static bool IsMissed => Preferences.Has(Key);

    public static void Remember(string club) => Preferences.Set(Key, club);

    /// <summary>The player founds a new one, or nobody could bring it back.</summary>
    public static void Forget() => Preferences.Delete(Key);

    /// <param name="giveUp">Leads on to a new club, or to another try.</param>
    public static void Ask(Action giveUp)
    {
        var club = Preferences.GetText(Key);
        var message = Localize("lost_club_message", Stage.Current.Services.DataFolder);
        UIManager.inst!.Show(new ConfirmPopup(Localize("lost_club_title", club), message, answer =>
        {
            if (answer == ConfirmPopup.Result.Confirm) UIManager.inst!.Show(new RecoverAccountSubmitInfoPopup { Left = () => Ask(giveUp) });
            else
            {
                Forget();
                giveUp();
            }
        }, (Localize("lost_club_new"), Localize("lost_club_recover"))) { MustBeAnswered = true });
    }
}
