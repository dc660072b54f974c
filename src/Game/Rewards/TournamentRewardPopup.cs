using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Rewards;

/// <summary>How the season ended for the club, and what that earned it.</summary>
public sealed class TournamentRewardPopup : BasePopup
{
    private const float SecondsBeforeFlight = 1.5f;

    private readonly Rays rays = new();
    private readonly Confetti confetti = new();
    private readonly Image picture = new() { Place = Place.Center(150, 150) };
    private readonly Label description = new() { Style = Lettering.Medium, Wraps = true, TextAlign = Align.Center };
    private readonly RewardRow prize = new();
    private Tween? flight;

    public TournamentRewardPopup()
    {
        Frame = new PopupFrame
        {
            Body =
            [
                new Column(20, horizontal: Align.Center)
                {
                    Children = [new Element { Width = 260, Height = 260, Children = [rays, picture] }, description, prize],
                },
            ],
            Foot = [new Gap(), new TextButton(Localize("ok"), Dismiss)],
        };
        Content.Add(confetti);
    }

    public void Show(TournamentRewardData reward)
    {
        var isPaid = reward.TokenPrice > 0 || reward.CashPrice > 0;
        Frame.Title = Localize(isPaid ? "congratulations" : "try_again");
        picture.SpriteName = reward.Place switch { 1 => "trophy", 2 => "medal_2", 3 => "medal_3", _ => isPaid ? "medal" : "training" };
        description.Text = Localize(
            reward.Place == 1 ? "first_place" : isPaid ? "qualitfied_place" : "disqualified_place", reward.Place);
        prize.Rewards = new Dictionary<string, int> { ["Token"] = reward.TokenPrice, ["Cash"] = (int)reward.CashPrice };
        prize.Active = rays.IsOn = isPaid;
        if (!isPaid) return;
        SoundManager.Instance.Play("congrat");
        if (reward.Place == 1) confetti.PlayOnce();
        flight = Animate(0, static _ => { }, delay: SecondsBeforeFlight,
            end: () => UIManager.inst!.SetFlyObjects(picture, reward.TokenPrice, reward.CashPrice, 0, 0, 0));
    }

    /// <summary>Who closes it sooner gets to see his prize fly all the same.</summary>
    public override void Deactivate()
    {
        flight?.Complete();
        base.Deactivate();
    }
}
