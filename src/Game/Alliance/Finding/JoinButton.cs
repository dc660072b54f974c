using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Finding;

/// <summary>Joins an alliance, asks to join it, or takes that back: whatever the club can do there.</summary>
internal sealed class JoinButton : TextButton
{
    private AllianceData? alliance;

    public JoinButton() => Clicked.Add(() => List.Once.Do(Press));

    public enum STATUS { SEND_REQUEST, CAN_JOINT, CANCEL_REQUEST, DISABLE }

    public AllianceData Alliance
    {
        set
        {
            alliance = value;
            Name = $"join_{value.Name}";
            var status = GetStatus(value, Club);
            Text = Localize(status switch
            {
                STATUS.SEND_REQUEST => "al_send_request",
                STATUS.CAN_JOINT => "al_join",
                STATUS.CANCEL_REQUEST => "al_cancel_request",
                _ => "al_full",
            });
            Weight = status == STATUS.CAN_JOINT ? ButtonWeight.Main : ButtonWeight.Outlined;
            Interactable = status != STATUS.DISABLE;
        }
    }

    private AllianceListUI List => Nearest<AllianceListUI>()!;

    private static ClubData Club => UserManager.Instance.ClubData!;

    public static STATUS GetStatus(AllianceData alliance, ClubData club)
    {
        if (club.AllianceID == alliance.ID) return STATUS.CANCEL_REQUEST;
        if (AllianceListUI.IsFull(alliance)) return STATUS.DISABLE;
        return alliance.AutoAccept && club.ManagerLevel >= alliance.MinManagerLevelToJoin ? STATUS.CAN_JOINT : STATUS.SEND_REQUEST;
    }

    private void Press()
    {
        if (alliance!.ID == Club.AllianceID) AllianceManager.Instance.CancelJoinAlliance();
        else AllianceManager.Instance.JoinAlliance(alliance.ID, List.LookAgain);
    }
}
