using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Rating;

/// <summary>Asks for a rating. A manager who doesn't want to is asked what is missing.</summary>
public sealed class RateUsPopup : BasePopup
{
    public RateUsPopup()
    {
        // Everybody presses them.
        var stars = new Button { Name = "stars", Radius = 16, Flow = new RowFlow(), Children = [new Stars(56) { Value = 5 }] };
        stars.Clicked.Add(Rate);
        Frame = new PopupFrame(Localize("rate_us_title"))
        {
            Body = [new Row { Children = [stars] }, new Label { Text = Localize("rate_us_message"), Style = Lettering.Body, Wraps = true }],
            Foot =
            [
                new TextButton(Localize("rate_us_later"), AskWhatIsMissing) { Weight = ButtonWeight.Outlined }, new Gap(),
                new TextButton(Localize("rate_us_rate_now"), Rate),
            ],
        };
    }

    private void AskWhatIsMissing()
    {
        Dismiss();
        UIManager.inst!.Show(new RateUsImprovementPopup());
    }

    private void Rate()
    {
        if (!Links.Open("rate")) return;
        RateUsPopupUtil.Instance.SetRateStatus();
        Dismiss();
    }
}
