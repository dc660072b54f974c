/*
 * Asks whether a player is really to be lent and hands the answer to a callback. Both buttons and
 * Dismiss end in Answer, which closes the popup and then reports one Result, so the caller also
 * hears of a popup that was merely closed.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>A player who was lent stays with the alliance for the week, so the manager is asked once more. It answers once.</summary>
internal sealed class ConfirmSelectNominatePlayerPopup : BasePopup
{
    private readonly Action<Result> callback;

    public ConfirmSelectNominatePlayerPopup(PlayerData player, Action<Result> callback)
    {
        this.callback = callback;
        Frame = new PopupFrame(Localize("confirm_select_nominate_popup_title", PlayerUtils.GetFullName(player)))
        {
            Body =
            [
                new Row(24)
                {
                    Children =
                    [
                        new JerseyImage { IsOwn = true, Number = player.ShirtNumber, Width = 110, Height = 110 },
                        new Column(10)
                        {
                            Width = 0, Grow = 1,
                            Children =
                            [
                                new Label { Text = Localize("confirm_select_nominate_popup_info"), Style = Lettering.Body, Wraps = true },
                                new Label { Text = Localize("confirm_select_nominate_popup_notice"), Style = Lettering.Note, Wraps = true },
                            ],
                        },
                    ],
                },
            ],
            Foot =
            [
                new Gap(), new TextButton(Localize("cancel"), () => Answer(Result.Cancel)) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("confirm"), () => Answer(Result.Confirm)),
            ],
        };
    }

    public enum Result { Confirm, Cancel, Close }

    /// <summary>
    /// Doesn't call the base: closing is left to Answer. Answer in turn must use Deactivate and not
    /// Dismiss, or the two would call each other without end.
    /// </summary>
    public override void Dismiss() => Answer(Result.Close);

    private void Answer(Result result)
    {
        // Deactivate ends the open state, so a second press or a late Dismiss stops here and the
        // callback isn't called again.
        if (!IsOpen) return;
        // Closes before the callback runs, because the callback may itself close the popup
        // beneath, as NominateOneMorePlayerPopup does.
        Deactivate();
        callback(result);
    }
}
