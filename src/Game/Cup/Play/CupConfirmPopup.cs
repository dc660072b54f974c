using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Cup.Play;

/// <summary>The last question before a cup match: watch it, or see at once how it ends.</summary>
public sealed class CupConfirmPopup : BasePopup
{
    private readonly CupPlay play;

    internal CupConfirmPopup(CupPlay play)
    {
        this.play = play;
        Frame = new PopupFrame(Localize("cup_confirm_welcome_title", play.Cup.Title), width: 960)
        {
            Spacing = 28,
            Body =
            [
                new Label { Text = Localize("cup_confirm_lets_proceed"), Style = Lettering.Body, Wraps = true, TextAlign = Align.Center },
                new Row(28, vertical: Align.Stretch)
                {
                    Children =
                    [
                        MakeChoice("live", "cup_confirm_live_info",
                            new TextButton(Localize("cup_confirm_view_live_match"), () => Choose(isSkipLiveMatch: false))
                        {
                            Weight = ButtonWeight.Outlined, Interactable = BuiltPages.Has(Page.Live),
                        }),
                        MakeChoice("quick_result", "cup_confirm_result_info",
                            new TextButton(Localize("cup_confirm_see_result"), () => Choose(isSkipLiveMatch: true))),
                    ],
                },
            ],
        };
    }

    private static Panel MakeChoice(string picture, string info, TextButton button) => new()
    {
        Width = 0, Grow = 1, Fill = Surface.Head, Radius = 20, Flow = new ColumnFlow { Spacing = 18, Padding = new Insets(24, 28), Horizontal = Align.Center },
        Children =
        [
            new Image { Width = 110, Height = 110, SpriteName = picture },
            new Label { Text = Localize(info), Style = Lettering.Note, Wraps = true, TextAlign = Align.Center, Grow = 1 },
            button,
        ],
    };

    private void Choose(bool isSkipLiveMatch)
    {
        play.IsSkipLiveMatch = isSkipLiveMatch;
        Dismiss();
        play.Draw();
    }
}
