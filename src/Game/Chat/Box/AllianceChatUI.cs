using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Chat.Box;

/// <summary>
/// The alliance in the chat panel: its talk, and above it what the manager has earned there. A manager who has none is led to them.
/// </summary>
internal sealed class AllianceChatUI : Column, IShowsModel
{
    private readonly AllianceChatBox box = new();
    private readonly EmptyNote invitation;

    public AllianceChatUI()
    {
        invitation = new EmptyNote(Localize("chat_no_alliance"), new TextButton(Localize("al_find"), FindAlliance) { Weight = ButtonWeight.Main },
            picture: "alliance");
        Children = [new AllianceHead(), box, invitation];
    }

    public void ShowModel()
    {
        var isMember = UserManager.Instance.ClubData!.JoinedAlliance;
        (box.Active, invitation.Active) = (isMember, !isMember);
    }

    private void FindAlliance()
    {
        Nearest<ChatContentUI>()!.Close();
        IPageMenu.Current!.OpenPage(Page.Alliance);
    }
}
