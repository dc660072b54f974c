using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui.Rewards;

/// <summary>What sponsors of the alliance have gathered for the manager, and how much of each they can hold for him.</summary>
public sealed class ClaimRewardListPopup : BasePopup
{
    private static readonly (string Name, IconType Type)[] Kinds =
        [("MoralePacks", IconType.Morale), ("RestPacks", IconType.Rest), ("HealthPacks", IconType.Health), ("Token", IconType.Token)];

    private readonly Action<bool> closed;
    private bool claimButtonClicked;

    /// <param name="closed">Told whether the manager wants it all now.</param>
    public ClaimRewardListPopup(IReadOnlyDictionary<string, double> rewards, Action<bool> closed)
    {
        this.closed = closed;
        Frame = new PopupFrame(Localize("sponsor_rewards"))
        {
            Body = [.. Kinds.Select(kind => Line(kind.Type, (int)rewards.GetValueOrDefault(kind.Name), GetMost(kind.Name)))],
            Foot = [new Gap(), new TextButton(Localize("claim_all"), OnClaimAll) { Weight = ButtonWeight.Gold }],
        };
    }

    public override void Deactivate()
    {
        var isFirst = IsOpen;
        base.Deactivate();
        if (isFirst) closed(claimButtonClicked);
    }

    private static int GetMost(string kind) => (int)DataManager.Instance.AllianceSponsorSettings.MaxReward.GetValueOrDefault(kind);

    private static Row Line(IconType type, int total, int most) => new(24)
    {
        Height = 64,
        Children =
        [
            new Amount(type) { Width = 60, Style = Lettering.Title }, new Meter { Grow = 1, Width = 0, Value = most > 0 ? (float)total / most : 0 },
            new Label { Text = $"{total}/{most}", Style = Lettering.Strong, Width = 130, TextAlign = Align.End },
        ],
    };

    private void OnClaimAll()
    {
        claimButtonClicked = true;
        Dismiss();
    }
}
