using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Account;

/// <summary>Invites a player to connect his club with Facebook.</summary>
public sealed class ConnectToFaceBookPopup : BasePopup
{
    private readonly CheckBox toggleDismiss = new(Localize("facebook_login_do_not_show"));

    public ConnectToFaceBookPopup(IReadOnlyDictionary<string, int> reward) => Frame = new PopupFrame(Localize("facebook_login_popup_title"), width: 900)
    {
        Body =
        [
            new Label { Text = Localize("facebook_login_popup_message_1"), Style = Lettering.Medium, Wraps = true },
            new RewardRow { Rewards = reward },
            Point("key", "facebook_login_popup_message_2"),
            Point("muted", "facebook_login_popup_message_3"),
            Point("door", "facebook_login_popup_message_4"),
        ],
        Foot = [toggleDismiss, new Gap(), new TextButton(Localize("login_and_get_free"), LogInFacebook) { Icon = "facebook" }],
    };

    public override void Deactivate()
    {
        base.Deactivate();
        if (toggleDismiss.IsOn)
            Stage!.Services.Preferences.Set(FacebookHelper.FACEBOOK_POPUP_REMINDER, UserManager.Instance.UserData!.ID.ToString());
    }

    private static Row Point(string icon, string text) => new(18)
    {
        Children =
        [
            new Image { Width = 44, Height = 44, SpriteName = icon },
            new Label { Text = Localize(text), Style = Lettering.Body, Wraps = true, Grow = 1 },
        ],
    };

    private void LogInFacebook() => AuthenticationManager.Instance.AddFacebookToAccount(isConnected =>
    {
        if (isConnected) Dismiss();
    });
}
