using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Finding;

/// <summary>Shows once more what will be founded, and what it costs.</summary>
internal sealed class ConfirmCreateAlliancePopup : BasePopup
{
    public ConfirmCreateAlliancePopup(AllianceForm form, string channel, int fee, Action confirmed)
    {
        var badge = new AllianceBadge(120);
        badge.Set(form.AllianceName, Guid.Empty);
        Frame = new PopupFrame(Localize("al_confirm_found_title"), width: 760)
        {
            Body =
            [
                new Row(28)
                {
                    Children =
                    [
                        badge,
                        new Column(4)
                        {
                            Width = 0, Grow = 1,
                            Children =
                            [
                                new Label { Text = form.AllianceName, Style = Lettering.Title },
                                new Label { Text = Localize(form.IsPublic ? "al_public" : "al_private"), Style = Lettering.Body },
                                new Label { Text = channel, Style = Lettering.Note },
                            ],
                        },
                    ],
                },
                new Label { Text = Localize(form.IsPublic ? "al_confirm_found" : "al_confirm_found_private"), Style = Lettering.Body, Wraps = true },
            ],
            Foot =
            [
                new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("confirm"), () =>
                {
                    Dismiss();
                    confirmed();
                }) { Cost = new Amount(UIManager.IconType.Token, fee) },
            ],
        };
    }
}
