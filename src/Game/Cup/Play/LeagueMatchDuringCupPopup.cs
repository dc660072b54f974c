using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Cup.Play;

/// <summary>A match of the league falls into the cup, and players who are tired by then are missed there.</summary>
public sealed class LeagueMatchDuringCupPopup : BasePopup
{
    private const string playerPerfIdKey = "DoNotShowPopupId";
    private const string playerPerfDateKey = "DoNotShowPopupDate";

    private readonly CheckBox checkBox = new(Localize("cup_confirm_checkbox"));
    private readonly Action confirmed;

    public LeagueMatchDuringCupPopup(Action confirmed)
    {
        this.confirmed = confirmed;
        Frame = new PopupFrame(Localize("cup_confirm_title"))
        {
            Body = [new Label { Text = Localize("cup_confirm_body"), Style = Lettering.Body, Wraps = true }, checkBox],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, new TextButton(Localize("proceed"), Confirm)],
        };
    }

    /// <summary>False for the rest of the day once this manager has said so.</summary>
    public static bool ShouldShowThisPopupAgainToday =>
        Preferences.GetText(playerPerfIdKey) != User || Preferences.GetText(playerPerfDateKey) != Today;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    private static string User => $"{UserManager.Instance.UserData!.ID}";

    private static string Today => DateTimeHelper.ConvertToString(Stage.Current.Time.GetLocalNow().Date);

    private void Confirm()
    {
        if (checkBox.IsOn)
        {
            Preferences.Set(playerPerfIdKey, User);
            Preferences.Set(playerPerfDateKey, Today);
        }
        Dismiss();
        confirmed();
    }
}
