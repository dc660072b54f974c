using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Account;

/// <summary>The club is connected with Facebook, and this is the reward. It leaves by itself.</summary>
public sealed class ConnectFacebookCompletePopup : BasePopup
{
    private const float SecondsToRead = 5;

    public ConnectFacebookCompletePopup(IReadOnlyDictionary<string, int> reward) => Frame = new PopupFrame(Localize("connected_facebook_complete_title"))
    {
        Body =
        [
            new Column(20, horizontal: Align.Center)
            {
                Children =
                [
                    new Image { Width = 120, Height = 120, SpriteName = "gift" },
                    new Label { Text = Localize("connected_facebook_your_reward"), Style = Lettering.Body, Wraps = true, TextAlign = Align.Center },
                    new RewardRow { Rewards = reward },
                ],
            },
        ],
        Foot = [new Gap(), new TextButton(Localize("ok"), Dismiss)],
    };

    public override void Activate()
    {
        base.Activate();
        AnalyticManager.Instance.Report(AnalyticEventID.GuestConvertedToFacebook);
        After(SecondsToRead, Dismiss);
    }
}
