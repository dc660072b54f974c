using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Alliance;

partial class AllianceManager
{
    /// <summary>Where managers come, one of them leads. Whoever finds a new captain is told; the captain himself hears it as his own news.</summary>
    public void CheckDemotedAndKickedMembers() => Server.CheckDemoteMember().Quietly().Then(reply =>
    {
        Take(reply.Alliance, reply.AllianceMembersInfo);
        if (reply.AlliancePromoteMember is { } captain && Role != Model.Alliance.AllianceRole.Captain)
            UIManager.inst!.Show(new MessagePopup(Localize("al_new_captain_title"), Localize("al_new_captain", captain.ManagerName, captain.ClubName)));
    });
}
