using Quendrix.Engine.Text;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>Which packs the others are asked for.</summary>
internal sealed class AskForPacksPopup : BasePopup
{
    private static readonly (InAppItemType Item, string Name)[] Packs =
        [(InAppItemType.HealthPack, "al_health_packs"), (InAppItemType.RestPack, "al_rest_packs"), (InAppItemType.MoralePack, "al_morale_packs")];

    public AskForPacksPopup() => Frame = new PopupFrame(Localize("al_need_packs"), width: 700)
    {
        Body = [new Label { Text = Localize("al_ask_info"), Style = Lettering.Body, Wraps = true }, .. Packs.Select(Button)],
    };

    private TextButton Button((InAppItemType Item, string Name) pack) => new(Localize(pack.Name), () => Ask(pack.Item))
    {
        Weight = ButtonWeight.Outlined, Cost = new Amount(UIManager.IconOf(pack.Item), DataManager.Instance.AllianceConfigHelper.GetDefaultItemRequestAmount()),
    };

    private void Ask(InAppItemType item)
    {
        PackRequests.Instance.Ask(item).WithLoader();
        Dismiss();
    }
}
