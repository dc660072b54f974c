using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Members;

/// <summary>
/// The clubs that want to join: friends first, then other managers, those of the computer last. It closes with the last answer.
/// </summary>
internal sealed class JoinRequestsPopup : BasePopup, IShowsModel
{
    private readonly AnswerOnce once = new();
    private readonly Table<AllianceMemberInfo> table;

    public JoinRequestsPopup()
    {
        table = new Table<AllianceMemberInfo>(
            AllianceMemberNode.Column,
            new(Localize("al_level_short"), 90, static member => $"{member.ManagerLevel}") { Style = Lettering.Strong },
            TwoLines.Column("al_league", 130, AllianceTexts.LeaguePlace),
            TwoLines.Column("al_cup_wins", 130, static member => (AllianceTexts.WinRate(member.CupWinRate, member.TotalCupPlayed), "")),
            TableColumn<AllianceMemberInfo>.Of("", 330, () => new Answer(once), static (answer, member) => answer.Club = member.ClubID))
        {
            RowHeight = 80, MostRows = 6, RowClicked = static member => IClubComparison.Compare(member.ClubID),
        };
        Frame = new PopupFrame(Localize("al_requests"), width: 1200) { Padding = new Insets(0), Body = [table] };
    }

    private static AllianceManager Manager => AllianceManager.Instance;

    public void ShowModel()
    {
        // Whoever leads no more has nothing to answer.
        var waiting = Manager.IsLeader ? Manager.AllianceData!.ToBeApproveMember : [];
        var friends = UserManager.Instance.ClubData!.FriendList;
        // The server has the others in their order.
        table.Items =
        [
            .. Manager.AllianceMemberInfos.Where(member => waiting.Contains(member.ClubID)).OrderByDescending(member => friends.Contains(member.ClubID)),
        ];
        once.Show(table.Items.Select(static member => member.ClubID));
        if (table.Items.Count == 0 && IsOpen) Dismiss();
    }

    private sealed class Answer : Row
    {
        public Answer(AnswerOnce once) : base(12) => Children =
        [
            new TextButton(Localize("al_decline"), () => once.Do(Club, () => Manager.DeclineAllianceMember(Club)))
            {
                Weight = ButtonWeight.Outlined, Height = 54,
            },
            new TextButton(Localize("al_accept"), () => once.Do(Club, () => Manager.AcceptAllianceMember(Club))) { Height = 54, Weight = ButtonWeight.Main },
        ];

        public Guid Club { get; set; }
    }
}
