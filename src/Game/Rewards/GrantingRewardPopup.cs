using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Club.Trophies;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards;

/// <summary>
/// A prize that the manager's alliance has won for him: by its place in the league, or a cap for one of its best players.
/// </summary>
public sealed class GrantingRewardPopup : RewardPopup
{
    private const float SecondsToAppear = 0.5f;
    private const float SecondsBeforeCount = 1.3f;

    private readonly Confetti confetti = new();
    private readonly Element trophy;
    private readonly Label hatAmountText;

    private GrantingRewardPopup(string title, Element trophy, string count, Goods prize, string? shareId)
    {
        Reward = prize;
        this.trophy = trophy;
        trophy.Place = Place.Center(220, 240);
        hatAmountText = new Label { Place = Place.Center(200, 60, 215, -85), Text = count, Style = Lettering.Banner };
        var row = new RewardRow { Goods = prize };
        Source = row;
        Frame = new PopupFrame(title)
        {
            Body =
            [
                new Panel
                {
                    Fill = Surface.Banner, Radius = 20, Height = 340,
                    Children = [new Rays { IsOn = prize != default }, trophy, hatAmountText],
                },
                prize == default ? new Label { Text = Localize("league_no_reward"), Style = Lettering.Medium, Wraps = true, TextAlign = Align.Center } : row,
            ],
            Foot = [.. shareId is null ? Array.Empty<Element>() : [new ShareButton(shareId)], new Gap(), new TextButton(Localize("ok"), Dismiss)],
        };
        Content.Add(confetti);
    }

    /// <param name="rank">From 1.</param>
    public static GrantingRewardPopup ForLeague(int rank, Goods prize) => new(
        Localize($"al_league_place_{rank}"), new TrophyNode { Trophy = (AllianceTrophy)rank }, "", prize,
        rank switch { 1 => FacebookShareId.AllianceLeague1stPlace, 2 => FacebookShareId.AllianceLeague2ndPlace, _ => null });

    /// <param name="isOrange">For runs; else purple ones, for wickets.</param>
    public static GrantingRewardPopup ForCaps(bool isOrange, int caps, Goods prize) => new(
        Localize(isOrange ? "orange_trophy_title" : "purple_trophy_title"), new Image
        {
            Sprite = TrophyManager.GetCap(isOrange ? CapColor.Orange : CapColor.Purple),
        },
        caps > 1 ? $"× {caps}" : "", prize, isOrange ? FacebookShareId.GetOrangeTrophy : FacebookShareId.GetPurpleTrophy);

    public override void Activate()
    {
        base.Activate();
        if (Reward != default)
        {
            SoundManager.Instance.Play("congrat");
            confetti.PlayOnce();
        }
        trophy.Animate(SecondsToAppear, shown => trophy.Scale = new(shown), EaseType.easeOutBack);
        (trophy as TrophyNode)?.Turn();
        hatAmountText.Opacity = 0;
        hatAmountText.Animate(SecondsToAppear, shown => hatAmountText.Opacity = shown, EaseType.linear, SecondsBeforeCount);
    }
}
