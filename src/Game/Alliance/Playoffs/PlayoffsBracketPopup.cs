using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The bracket, for windows where they don't stand beside the own match, and who has won what.</summary>
public sealed class PlayoffsBracketPopup : BasePopup
{
    internal PlayoffsBracketPopup(Bracket bracket)
    {
        Frame = new PopupFrame(Localize("playoffs_bracket"), width: 1160)
        {
            Spacing = 14,
            Body =
            [
                new PlayoffsBracket(bracket) { Height = 360 }, new Label { Text = Localize("al_prizes"), Style = Lettering.Heading },
                .. PlacePrize.MakeAll(bracket),
            ],
        };
    }
}
