using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Members;

/// <summary>Who belongs to the alliance. Its leaders press a member to give him another role, everybody else to compare clubs.</summary>
internal sealed class AllianceMemberUI : Column, IShowsModel
{
    private readonly Table<AllianceMemberInfo> table;
    private readonly RankingTable<AllianceMemberInfo> ranking;
    private readonly Label count = new() { Style = Lettering.Body, Width = 0, Grow = 1 };
    private readonly TextButton leaveButton;
    private readonly TextButton manageButton;
    private readonly AnswerOnce once = new();
    private bool isManageMode;

    public AllianceMemberUI()
    {
        table = new Table<AllianceMemberInfo>(
            new("", 36, member => $"{table!.Items.ToList().IndexOf(member) + 1}") { Style = Lettering.Note },
            AllianceMemberNode.Column,
            TableColumn<AllianceMemberInfo>.Of(Localize("al_role"), 154, static () => new Badge(38), ShowRole),
            new(Localize("al_last_seen"), 96, static member => IsOwn(member) ? Localize("al_you") : AllianceTexts.Since(member.LastLogin)),
            TableColumn<AllianceMemberInfo>.Of(Localize("al_favour"), 110, static () => new Amount(UIManager.IconType.Favour),
                static (cell, member) => cell.Text = $"{Manager.AllianceData?.GetMemberData(member.ClubID)?.Favour}") with { IsSpare = true },
            new(Localize("al_level_short"), 80, static member => $"{member.ManagerLevel}") { Style = Lettering.Strong },
            TwoLines.Column("al_league", 110, AllianceTexts.LeaguePlace),
            TwoLines.Column("al_cup_wins", 110, static member => Wins(member.CupWinRate, member.TotalCupPlayed)),
            TwoLines.Column("al_alliance_wins", 120, static member => Wins(member.AllianceWinRate, member.TotalAllianceMatchPlayed)))
        {
            RowHeight = 66, IsMarked = IsOwn,
        };
        Add(ranking = new RankingTable<AllianceMemberInfo>(table));
        Add(new Panel
        {
            Height = 92, Fill = Surface.Foot, Flow = new RowFlow { Spacing = 16, Padding = new Insets(28, 0) },
            Children =
            [
                count, leaveButton = new TextButton("", Leave) { Weight = ButtonWeight.Outlined },
                manageButton = new TextButton("", () => once.Do(() => SetManageMode(!isManageMode))) { Weight = ButtonWeight.Outlined },
            ],
        });
    }

    private static AllianceManager Manager => AllianceManager.Instance;

    public void ShowModel()
    {
        if (Manager.AllianceData is not { } alliance) return;
        ranking.Items =
        [
            .. Manager.AllianceMemberInfos.Where(member => alliance.Member.ContainsKey(member.ClubID))
                .OrderBy(member => alliance.GetRole(member.ClubID)).ThenByDescending(static member => member.ManagerLevel),
        ];
        count.Text = Localize("al_count", alliance.Member.Count, AllianceManager.LevelOf(alliance).Member);
        var isAlone = alliance.Member.Count == 1;
        leaveButton.Text = Localize(isAlone ? "al_dissolve" : "al_leave");
        manageButton.Active = Manager.IsLeader && !isAlone;
        SetManageMode(isManageMode && manageButton.Active);
    }

    protected override void OnHidden()
    {
        isManageMode = false;
        base.OnHidden();
    }

    private static bool IsOwn(AllianceMemberInfo member) => member.ClubID == UserManager.Instance.ClubData!.ID;

    private static (string, string) Wins(float rate, int played) =>
        (AllianceTexts.WinRate(rate, played), played == 0 ? "" : Localize("al_of_matches", played));

    private static void ShowRole(Badge badge, AllianceMemberInfo member)
    {
        var role = Manager.AllianceData?.GetRole(member.ClubID) ?? AllianceRole.Undefined;
        badge.Text = AllianceTexts.GetAlliancePosition(role);
        (badge.Color, badge.TextColor) = role switch
        {
            AllianceRole.Captain => (Ink.Gold, 0xFF3B2A00),
            AllianceRole.ViceCaptain => (0xFFCFE0FB, 0xFF1D4FA3),
            _ => (Surface.Tab, Ink.Soft),
        };
    }

    private void SetManageMode(bool isOn)
    {
        isManageMode = isOn;
        manageButton.Text = Localize(isOn ? "done" : "al_manage");
        manageButton.Weight = isOn ? ButtonWeight.Main : ButtonWeight.Outlined;
        table.CanPress = isOn ? static member => AdjustPositionPopup.CanManage(member.ClubID) : null;
        table.RowClicked = isOn
            ? static member => UIManager.inst!.Show(new AdjustPositionPopup(member))
            : static member => IClubComparison.Compare(member.ClubID);
    }

    private static void Leave()
    {
        if (Manager.AllianceData!.Member.Count > 1 && Manager.Role == AllianceRole.Captain)
            UIManager.inst!.Show(new MessagePopup(Localize("al_leave_title"), Localize("error_alliance_captain_stays")));
        else if (Manager.AllianceData.Member.Count == 1)
            ConfirmPopup.Ask(Localize("al_dissolve_title"), Localize("al_dissolve_info"), Manager.DissolveAlliance);
        else ConfirmPopup.Ask(Localize("al_leave_title"), Localize("al_leave_info"), Manager.QuitAlliance);
    }
}
