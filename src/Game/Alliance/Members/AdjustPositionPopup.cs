using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Members;

/// <summary>What a leader can make of a member.</summary>
internal sealed class AdjustPositionPopup : BasePopup, IShowsModel
{
    private readonly AllianceMemberInfo member;
    private readonly AllianceRole role;
    private readonly bool isCaptain = Manager.Role == AllianceRole.Captain;

    public AdjustPositionPopup(AllianceMemberInfo member)
    {
        this.member = member;
        var alliance = Manager.AllianceData!;
        role = alliance.GetRole(member.ClubID);
        var places = AllianceManager.LevelOf(alliance).ViceCaptian;
        var cell = new AllianceMemberNode { Width = float.NaN };
        cell.Show(member);
        Frame = new PopupFrame(Localize("al_role_title"), width: 680)
        {
            Subtitle = AllianceTexts.GetAlliancePosition(role),
            Body =
            [
                cell,
                new TextButton(Localize("al_make_vice_captain", alliance.ViceCaptain.Count, places), () => Manager.PromoteViceCaptain(member.ClubID, Dismiss))
                {
                    Weight = ButtonWeight.Outlined, Active = isCaptain && role == AllianceRole.Memeber, Interactable = alliance.ViceCaptain.Count < places,
                },
                new TextButton(Localize("al_make_member"), () => Manager.DemoteViceCaptain(member.ClubID, Dismiss))
                {
                    Weight = ButtonWeight.Outlined, Active = isCaptain && role == AllianceRole.ViceCaptain,
                },
                new TextButton(Localize("al_make_captain"), AskToMakeCaptain) { Weight = ButtonWeight.Outlined, Active = isCaptain },
                new TextButton(Localize("al_remove"), AskToRemove) { Weight = ButtonWeight.Danger },
            ],
        };
    }

    private static AllianceManager Manager => AllianceManager.Instance;

    /// <summary>A captain manages everybody else, a vice captain plain members.</summary>
    public static bool CanManage(Guid club)
    {
        if (club == UserManager.Instance.ClubData!.ID) return false;
        return Manager.Role == AllianceRole.Captain || Manager.IsLeader && Manager.AllianceData!.GetRole(club) == AllianceRole.Memeber;
    }

    /// <summary>It closes when somebody else has changed what there is to choose.</summary>
    public void ShowModel()
    {
        var now = Manager.AllianceData?.GetRole(member.ClubID) ?? AllianceRole.Undefined;
        if (!IsOpen || now == role && isCaptain == (Manager.Role == AllianceRole.Captain) && CanManage(member.ClubID)) return;
        Dismiss();
        if (Manager.IsLeader && now != role)
            UIManager.inst!.ShowNotification(Localize(now == AllianceRole.Undefined ? "error_alliance_member_gone" : "error_alliance_role_changed"));
    }

    private void AskToMakeCaptain() =>
        ConfirmPopup.Ask(Localize("al_make_captain"), Localize("al_make_captain_info", member.ManagerName),
            () => Manager.PromoteCaptain(member.ClubID, Dismiss));

    private void AskToRemove() =>
        ConfirmPopup.Ask(Localize("al_remove_title"), Localize("al_remove_info", member.ManagerName), () => Manager.KickAllianceMember(member.ClubID, Dismiss));
}
