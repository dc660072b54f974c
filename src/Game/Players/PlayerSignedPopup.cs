using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Profile;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>Welcomes a player who has joined the club.</summary>
public sealed class PlayerSignedPopup : BasePopup
{
    private readonly Confetti confetti = new();

    public PlayerSignedPopup(PlayerData player)
    {
        Frame = new PopupFrame(Localize("sign_contract_success"))
        {
            Body =
            [
                new Column(18, horizontal: Align.Center)
                {
                    Children =
                    [
                        new Element
                        {
                            Width = 300, Height = 260,
                            Children = [new Rays { IsOn = true }, new JerseyImage { Place = Place.Center(210, 210), IsOwn = true, Number = player.ShirtNumber }],
                        },
                        new Label { Text = PlayerUtils.FormatName(player.FirstName, player.LastName), Style = Lettering.Title, TextAlign = Align.Center },
                        new Stars(44) { Value = DataManager.Instance.Quality.GetStarFromCA(player.CA) },
                    ],
                },
            ],
            Foot =
            [
                new Gap(), new TextButton(Localize("show_player"), () => ShowCard(player)) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("ok"), Dismiss),
            ],
        };
        Content.Add(confetti);
    }

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
        confetti.PlayOnce();
    }

    private void ShowCard(PlayerData player)
    {
        Dismiss();
        PlayerViewPopup.Open(player);
    }
}
