using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Club.Trophies;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards;

/// <summary>How the season ended for the club, and what that earned it.</summary>
public sealed class TournamentRewardPopup : RewardPopup, ITellsOfSuccess
{
    private const int GoodPlace = 8;
    private const float SecondsBeforeFlight = 3;

    private readonly TournamentRewardData reward;
    private readonly Confetti confetti = new();
    private readonly Image picture;

    public Success? Success => reward.Place <= GoodPlace ? Ui.Popups.Success.Reward : null;

    public TournamentRewardPopup(TournamentRewardData reward)
    {
        this.reward = reward;
        Reward = new Goods { Tokens = reward.TokenPrice, Cash = reward.CashPrice };
        var (gone, level) = (UserManager.Instance.PlayersGoneWithSeason, UserManager.Instance.ClubData!.ClubLevel);
        Source = picture = new Image { Place = Place.Center(190, 190), Sprite = TrophyManager.GetLeagueTrophySprite(reward.Place) };
        if (picture.Sprite is null) (picture.Place, picture.SpriteName) = (Place.Center(150, 150), IsPaid ? "medal" : "fixture");
        Frame = new PopupFrame(Localize(IsPaid ? "congratulations" : "try_again"))
        {
            Body =
            [
                new Column(20, horizontal: Align.Center)
                {
                    Children =
                    [
                        new Element { Width = 260, Height = 260, Children = [new Rays { IsOn = IsPaid }, picture] },
                        new Label
                        {
                            Text = Localize(DescriptionOf(reward), TextFormat.PlainPosition(reward.Place)), Style = Lettering.Medium, Wraps = true,
                            TextAlign = Align.Center,
                        },
                        new Label
                        {
                            Text = Localize("new_season_level", level), Style = Lettering.Body, Wraps = true,
                            TextAlign = Align.Center, Active = level != reward.Level,
                        },
                        new Label
                        {
                            Text = Localize("gone_with_season", string.Join(", ", gone.Select(PlayerUtils.GetShortName))), Style = Lettering.Body, Wraps = true,
                            TextAlign = Align.Center, Active = gone.Count > 0,
                        },
                        new RewardRow { Goods = Reward, Active = IsPaid },
                    ],
                },
            ],
            Foot =
            [
                .. IsPaid ? [new ShareButton(FacebookShareId.AdvanceToNextTournament)] : Array.Empty<Element>(), new Gap(),
                new TextButton(Localize("ok"), Dismiss),
            ],
        };
        Content.Add(confetti);
    }

    private bool IsPaid => reward.TokenPrice > 0 || reward.CashPrice > 0;

    public override void Activate()
    {
        base.Activate();
        if (!IsPaid) return;
        SoundManager.Instance.Play("congrat");
        if (reward.Place == 1) confetti.PlayOnce();
        After(SecondsBeforeFlight, HandOver);
    }

    private string DescriptionOf(TournamentRewardData reward) =>
        reward.Place == 1 ? "first_place" : IsPaid ? "qualitfied_place" : "disqualified_place";
}
