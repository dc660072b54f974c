using Quendrix.Engine.Drawing;
using Quendrix.Game.Alliance.Members;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>Clubs want to join, and wait for one of the leaders.</summary>
internal sealed class RequestHelp : IAllianceHelp
{
    public int Order => 2;

    public HelpCard? Find(AllianceManager manager)
    {
        if (!manager.IsLeader || manager.AllianceData is not { ToBeApproveMember: [_, ..] waiting } alliance) return null;
        var free = AllianceManager.LevelOf(alliance).Member - alliance.Member.Count;
        return new HelpCard(new Image { SpriteName = "friends" }, Localize(waiting.Count == 1 ? "al_one_wants_in" : "al_some_want_in", waiting.Count),
            HelpCard.Text(Localize("al_free_places", free)), null,
            new TextButton(Localize("al_answer"), static () => UIManager.inst!.Show(new JoinRequestsPopup())) { Weight = ButtonWeight.Outlined });
    }
}
