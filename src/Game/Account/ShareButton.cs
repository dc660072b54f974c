using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Account;

/// <summary>Shares a moment on Facebook. Only those who are signed in there see it.</summary>
public sealed class ShareButton : TextButton
{
    public ShareButton(string shareId) : base(Localize("share"), () => FacebookHelper.Instance.ShareLink(shareId))
    {
        Icon = "facebook";
        Weight = ButtonWeight.Outlined;
        Active = FacebookHelper.Instance.IsLoggedIn;
    }
}
