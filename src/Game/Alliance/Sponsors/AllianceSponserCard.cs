using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Sponsors;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Alliance.Sponsors;

/// <summary>
/// A sponsor: what he gives, how often, and what he costs. A signed one shows how far the next reward is. Its other side asks whether to part
/// with him.
/// </summary>
internal sealed class AllianceSponserCard : Panel, IEachFrame
{
    private const float SigningSeconds = 1.2f;

    private readonly Meter progress = new(14) { Width = 130 };
    private readonly Label next = new() { Style = Lettering.Small, SmallestSize = Lettering.Smallest };
    private readonly AllianceSponsorContentItem sponsor;
    private readonly Column front;
    private readonly Column back;

    public AllianceSponserCard(AllianceSponsorContentItem sponsor, AllianceSponsorContent content)
    {
        this.sponsor = sponsor;
        var isLocked = sponsor.UnlockedLevel > content.AllianceLevel;
        Fill = sponsor.IsCurrentlySigned ? Surface.Selected : Surface.Head;
        (Radius, ClipsChildren) = (18, true);
        front = Add(Side(
        [
            Named(sponsor),
            new RewardRow
            {
                Style = Lettering.Banner with { Color = Ink.Dark }, Goods = Goods.Of(sponsor.Reward.reward, sponsor.Reward.amount),
                Opacity = isLocked ? 0.5f : 1,
            },
            new Label { Text = Every(sponsor.GeneratedTime), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
            new Label { Text = Localize("upkeep", PerDay(sponsor.UpKeep)), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
            new Gap(),
        ]));
        back = Add(Side(
        [
            Named(sponsor), new Gap(),
            new Label { Text = Localize("sponsor_confirm_to_unsign"), Style = Lettering.Medium with { Size = 23 }, Wraps = true, TextAlign = Align.Center },
            new Gap(), new TextButton(Localize("unsign"), () => Unsign!(sponsor)) { Weight = ButtonWeight.Outlined, Height = 54 },
            new TextButton(Localize("back"), TurnBack) { Height = 54 },
        ]));
        back.Active = false;
        if (isLocked) front.Add(new Badge(44) { Text = Localize("al_from_level", sponsor.UnlockedLevel), Color = Surface.Tab, TextColor = Ink.Soft });
        else if (sponsor.IsCurrentlySigned) ShowContract(content);
        else front.Add(new TextButton(Localize("sign"), () => Sign!(sponsor)) { Weight = ButtonWeight.Outlined, Height = 54 });
    }

    public required Action<AllianceSponsorContentItem> Sign { get; init; }

    public required Action<AllianceSponsorContentItem> Unsign { get; init; }

    /// <summary>Asked before a signed sponsor is turned over. Only leaders part with one.</summary>
    public required Func<AllianceSponserCard, bool> CanTurn { get; init; }

    public string Sponsor => sponsor.Description;

    public static string PerDay(int upkeep) => Localize("al_per_day", ((decimal)upkeep).FormatNumberToMillions(isPositiveOnly: true));

    /// <summary>The front is to be seen again.</summary>
    public void TurnBack()
    {
        if (back.Active) CardFlip.Flip(this, front, back);
    }

    public void EachFrame(float seconds)
    {
        if (!sponsor.IsCurrentlySigned) return;
        var now = DataManager.Instance.ServerTime;
        if (sponsor.SignedTime.Date == now.Date)
        {
            (progress.Value, next.Text) = (0, Localize("al_begins_in", AllianceTexts.Until(now.Date.AddDays(1))));
            return;
        }
        var left = sponsor.GiveRewardTime - now;
        progress.Value = Math.Clamp(1 - (float)(left / TimeSpan.FromDays(sponsor.GeneratedTime)), 0, 1);
        next.Text = left > TimeSpan.Zero ? Localize("al_next_reward", AllianceTexts.Until(sponsor.GiveRewardTime)) : "";
    }

    /// <summary>A new sponsor's colour rises, then his first reward begins to grow.</summary>
    public void AnimStart_SignCard()
    {
        var colour = Add(new Panel { InFlow = false, CatchesPointer = false, Place = Place.Bottom(0), Fill = Fill, Radius = Radius });
        (colour.Index, Fill) = (0, Surface.Head);
        Animate(SigningSeconds, time =>
        {
            colour.Place = Place.Bottom(ActualSize.Y * AnimTween.SliceOneTime(0, 0.8f, time));
            progress.Opacity = next.Opacity = AnimTween.SliceOneTime(0.8f, 1, time);
        }, EaseType.easeInOutSine, end: () =>
        {
            Fill = colour.Fill;
            colour.Destroy();
        });
    }

    private static Label Named(AllianceSponsorContentItem sponsor) => new()
    {
        Text = sponsor.Description, Style = Lettering.Strong, Wraps = true, MaxLines = 2, TextAlign = Align.Center, SmallestSize = Lettering.Smallest,
    };

    private static Column Side(IReadOnlyList<Node> children) =>
        new(8, new Insets(18, 16), horizontal: Align.Center) { Place = Place.Fill, Children = children };

    /// <summary>Whose sponsor it is, and when it gives something next.</summary>
    private void ShowContract(AllianceSponsorContent content)
    {
        var alliance = content.AllianceName;
        front.Add(new Row(8)
        {
            Children =
            [
                new AllianceShield(34) { AllianceName = alliance },
                new Label { Text = alliance, Style = Lettering.Strong with { Size = 22, Color = Ink.Green }, SmallestSize = Lettering.Smallest },
            ],
        });
        front.Add(progress);
        front.Add(next);
        if (content.Role is AllianceRole.Captain or AllianceRole.ViceCaptain)
            front.Add(new TextButton(Localize("unsign"), Turn) { Weight = ButtonWeight.Outlined, Height = 54 });
        EachFrame(0);
    }

    private void Turn()
    {
        if (CanTurn(this)) CardFlip.Flip(this, front, back);
    }

    private static string Every(int days) => days == 1 ? Localize("al_every_day") : Localize("in_x_day", days);
}
