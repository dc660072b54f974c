using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Prizes;

/// <summary>How a cup ended for the club.</summary>
public sealed class CupResultPopup : BasePopup, ITellsOfSuccess
{
    private const int GoodPlace = 5;

    private readonly Confetti confetti = new();
    private readonly bool hasReward;
    private readonly Action closed;

    /// <param name="closed">Runs however the manager leaves it.</param>
    public CupResultPopup(UnclaimedCupReward result, Action closed)
    {
        this.closed = closed;
        Success = result.Place <= GoodPlace ? Ui.Popups.Success.Reward : null;
        var name = CupNames.GetLocalizedCupName(result.CupName);
        hasReward = result.Goods != default;
        Frame = new PopupFrame(Localize("cup_result_title", name), width: 900)
        {
            Spacing = 18,
            Body =
            [
                new Row(align: Align.Center) { Children = [new Image { Width = 150, Height = 150, SpriteName = PictureOf(result.Place), Grey = !hasReward }] },
                new Label { Text = MainMessage(result.Place, name), Style = Lettering.Title, Wraps = true, TextAlign = Align.Center },
                new RichLabel { Text = PlaceMessage(result.Place, name), Style = Lettering.Body, Wraps = true, TextAlign = Align.Center },
                hasReward ? new RewardRow { Goods = result.Goods }
                    : new Label
                    {
                        Text = Localize("cup_result_message_no_rewards", result.NumPayout), Style = Lettering.Note, Wraps = true, TextAlign = Align.Center,
                    },
            ],
            Foot = [.. MakeShareButton(result), new Gap(), MakeLastButton()],
        };
        Content.Add(confetti);
    }

    public Success? Success { get; }

    public override void Activate()
    {
        base.Activate();
        if (!hasReward) return;
        confetti.PlayOnce();
        SoundManager.Instance.Play("congrat");
    }

    public override void Deactivate()
    {
        base.Deactivate();
        closed();
    }

    private TextButton MakeLastButton() => hasReward
        ? new TextButton(Localize("cup_result_claim"), Dismiss) { Weight = ButtonWeight.Gold }
        : new TextButton(Localize("done"), Dismiss);

    private static IEnumerable<ShareButton> MakeShareButton(UnclaimedCupReward result)
    {
        var hours = result.CupName[0] - '0';
        if (result.Place == 1 && hours is (1 or 2 or 4)) yield return new ShareButton(FacebookShareId.WinCup(hours));
    }

    private static string PictureOf(int place) => place switch { 1 => "trophy", 2 => "medal_2", 3 => "medal_3", _ => "medal" };

    private static string MainMessage(int place, string cup) =>
        place == 1 ? Localize("cup_result_main_message_place_1") : Localize("cup_result_main_message_place_2_to_10", cup);

    private static string PlaceMessage(int place, string cup) =>
        place == 1 ? Localize("cup_result_message_place_1", cup) : Localize("cup_result_message_PLACE_2_TO_10", TextFormat.Position(place));
}
