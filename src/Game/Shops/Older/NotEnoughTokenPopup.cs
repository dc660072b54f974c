using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops.Older;

/// <summary>Asks who has too few tokens whether he wants more.</summary>
public sealed class NotEnoughTokenPopup : BasePopup
{
    public NotEnoughTokenPopup() => Frame = new PopupFrame(Localize("too_few_tokens"))
    {
        Body = [new Label { Text = Localize("get_tokens_question"), Style = Lettering.Body, Wraps = true }],
        Foot = [new Gap(), new TextButton(Localize("no"), Dismiss) { Weight = ButtonWeight.Outlined }, new TextButton(Localize("yes"), GetTokens)],
    };

    private void GetTokens()
    {
        Dismiss();
        Purse.GetMore(UIManager.IconType.Token);
    }
}
