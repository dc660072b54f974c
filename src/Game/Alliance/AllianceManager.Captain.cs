using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Alliance;

partial class AllianceManager
{
    /// <summary>A captain who has stayed away is replaced now. Whoever finds a new one is told.</summary>
    public void CheckDemotedAndKickedMembers() => Server.CheckDemoteMember().Quietly().Then(reply =>
    {
        Take(reply.Alliance, reply.AllianceMembersInfo);
        if (reply.AlliancePromoteMember is { } captain)
            UIManager.inst!.Show(new MessagePopup(Localize("al_new_captain_title"), Localize("al_new_captain", captain.ManagerName, captain.ClubName)));
    });
}
