using Quendrix.Engine.Drawing;
using Quendrix.Game.Chat.Box;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>The others help too: the manager can ask them for packs, and sees how many have come.</summary>
internal sealed class OwnNeeds : IAllianceHelp
{
    public int Order => 3;

    public HelpCard? Find(AllianceManager manager)
    {
        if (manager.Own is not { } own || manager.AllianceData!.Member.Count == 1) return null;
        var asked = DataManager.Instance.AllianceConfigHelper.GetDefaultItemRequestAmount();
        var button = new TextButton(Localize("al_ask"), static () => UIManager.inst!.Show(new AskForPacksPopup())) { Weight = ButtonWeight.Outlined };
        if (!PackRequests.Instance.Requests.TryGetValue(own.ClubID, out var request) || request.ExpriedDate <= DataManager.Instance.ServerTime)
            return new HelpCard(new Image { SpriteName = "needs" }, Localize("al_need_packs"), HelpCard.Text(Localize("al_members_help", asked)), null, button);
        button.Active = false;
        var (title, text) = request.Amount > 0 ? ("al_they_collect", "al_until_then") : ("al_all_packs_came", "al_ask_again");
        return new HelpCard(new Image { SpriteName = UIManager.IconOf(request.ItemType).SpriteName() }, Localize(title),
            HelpCard.Text(Localize(text, AllianceTexts.Until(request.ExpriedDate))), new PackPips(asked - request.Amount, asked), button);
    }
}
