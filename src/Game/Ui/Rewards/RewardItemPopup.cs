using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui.Rewards;

/// <summary>
/// Hands something over, of one kind or of several, and leaves by itself. Show it in the handler of the reply that brought it.
/// </summary>
public sealed class RewardItemPopup : RewardPopup
{
    private const float SecondsToRead = 4;

    public RewardItemPopup(Goods reward, string? title = null)
    {
        Reward = reward;
        var kinds = reward.ByKind().ToArray();
        Frame = new PopupFrame(title ?? Localize("congratulations"), width: Math.Max(640, 120 + 200 * kinds.Length))
        {
            Body =
            [
                Source = new Panel
                {
                    Fill = Surface.Banner, Radius = 20, Flow = new RowFlow { Spacing = 24, Padding = new Insets(20, 16), Horizontal = Align.Center },
                    Children = [.. kinds.Select(kind => Picture(kind.Type, kinds.Length > 1 ? kind.Type.Format(kind.Amount) : ""))],
                },
                new Label
                {
                    Text = kinds is [var (type, amount)] ? Describe(type, amount) : Localize("you_got_all"), Style = Lettering.Medium, Wraps = true,
                    TextAlign = Align.Center,
                },
            ],
            Foot = [new Gap(), new TextButton(Localize("ok"), Dismiss)],
        };
    }

    /// <summary>Where construction plans are counted: not in the top bar, but on the page that spends them.</summary>
    public Element? PlanCounter { get; init; }

    /// <summary>Runs when construction plans have arrived there.</summary>
    public Action? PlansArrived { get; init; }

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
        After(SecondsToRead, Dismiss);
    }

    public override void Deactivate()
    {
        if (IsOpen && PlanCounter is { } counter)
            UIManager.inst!.SetFlyObjectForConstructionPlan(Source, counter, Reward.ConstructionPlans, PlansArrived);
        base.Deactivate();
    }

    private static string Describe(IconType type, decimal amount) => Localize(type switch
    {
        IconType.Money => "you_got_cash",
        IconType.Token => "you_got_token",
        IconType.Health => "you_got_health_pack",
        IconType.Morale => "you_got_morale_pack",
        IconType.Rest => "you_got_rest_pack",
        IconType.Xp => "you_got_xp",
        IconType.ConstructionPlan => "you_got_construction_plan",
        _ => "you_got_fund",
    }, type.Format(amount));

    internal static Column Picture(IconType type, string amount) => new(4, horizontal: Align.Center)
    {
        Children =
        [
            new Element
            {
                Width = 170, Height = 170,
                Children = [new Rays { IsOn = true }, new Image { Place = Place.Center(96, 96), SpriteName = type.SpriteName(isOutlined: true) }],
            },
            new Label { Text = amount, Style = Lettering.Page, Active = amount.Length > 0 },
        ],
    };
}
