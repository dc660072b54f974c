using System.Globalization;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Cup;

/// <summary>Where the clubs of a cup stand, and what the places pay that nobody holds yet.</summary>
public sealed class CupLeaderBoardPopup : BasePopup, IEachFrame
{
    private const int VisibleRows = 12;
    private const float RowHeight = 50;

    private readonly CupLobbyData cup;
    private readonly Label countDownText = new() { Style = Lettering.Medium };
    private readonly TextButton refreshButton;
    private readonly RankingTable<Standing> table = new(new Table<Standing>(
        new TableColumn<Standing>("", 64, static row => $"{row.Rank}") { Style = Lettering.Strong },
        TableColumn<Standing>.Of(Localize("cup_table_prize"), 150, static () => new Amount(IconType.Money), static (cell, row) => Show(cell, row.Reward)),
        TableColumn<Standing>.Of("", 64, static () => new ClubEmblem(46), static (cell, row) => Show(cell, row.Club)),
        new TableColumn<Standing>(Localize("club"), 0, static row => row.Club?.ClubName ?? "–") { Align = Align.Start, Style = Lettering.Medium },
        new TableColumn<Standing>(Localize("table_played"), 90, static row => Count(row.Club?.ClubPoints.MP)),
        new TableColumn<Standing>(Localize("table_won"), 80, static row => Count(row.Club?.ClubPoints.W)),
        new TableColumn<Standing>(Localize("table_lost"), 80, static row => Count(row.Club?.ClubPoints.L)),
        new TableColumn<Standing>(Localize("cup_table_runs"), 110, static row => Count(row.Club?.ClubPoints.Run)),
        new TableColumn<Standing>(Localize("table_points"), 100, static row => Count(row.Club?.ClubPoints.P)) { Style = Lettering.Strong })
    {
        RowHeight = RowHeight, IsMarked = static row => row.Club?.ClubId == UserManager.Instance.ClubData!.ID,
    }) { Height = Table<Standing>.HeadHeight + VisibleRows * RowHeight };

    private CupLeaderBoardPopup(CupLobbyData cup, CupLeaderboard leaderboard)
    {
        this.cup = cup;
        Frame = new PopupFrame(cup.Title, width: 1300)
        {
            Padding = new Insets(0),
            Body = [table],
            Foot =
            [
                countDownText,
                new Gap(),
                refreshButton = new TextButton(Localize("cup_table_refresh"), RefreshCupLeaderBoard) { Icon = "refresh", Weight = ButtonWeight.Outlined },
            ],
        };
        PopulateData(leaderboard);
    }

    public static void Open(CupLobbyData cup) => NetworkController.Instance.GetCupLeaderboard(cup.id).WithLoader()
        .Then(reply => UIManager.inst!.Show(new CupLeaderBoardPopup(cup, reply.Leaderboard)));

    public void EachFrame(float seconds)
    {
        var left = cup.EndTime - DataManager.Instance.ServerTime;
        countDownText.Text = Localize("cup_lobby_ongoing", (left > TimeSpan.Zero ? left : TimeSpan.Zero).ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture));
    }

    private static void Show(Amount cell, int reward)
    {
        cell.Active = reward > 0;
        cell.Text = ((decimal)reward).FormatNumberToMillions(isPositiveOnly: true);
    }

    private static void Show(ClubEmblem cell, Participant? club)
    {
        cell.Active = club is not null;
        if (club is not null) cell.Show(club.ClubId, club.ClubEmblem);
    }

    private static string Count(int? number) => number switch
    {
        null => "–",
        < 10_000 => $"{number}",
        < 10_000_000 => $"{number / 1000}K",
        _ => $"{number / 1_000_000}M",
    };

    private void PopulateData(CupLeaderboard leaderboard)
    {
        var (clubs, prizes) = (leaderboard.Participants, leaderboard.PayoutSpecificationPerCup.PayoutRules);
        var free = prizes.Where(rule => rule.Rank > clubs.Count).Select(static rule => new Standing(rule.Rank, rule.Reward, null));
        table.Items = [.. clubs.Select((club, i) => new Standing(i + 1, prizes.ElementAtOrDefault(i).Reward, club)), .. free];
    }

    /// <summary>A cup that is over has no table any more.</summary>
    private void RefreshCupLeaderBoard()
    {
        refreshButton.Interactable = false;
        NetworkController.Instance.GetCupLeaderboard(cup.id).WithLoader()
            .Always(() => refreshButton.Interactable = true)
            .Then(reply => PopulateData(reply.Leaderboard));
    }

    /// <param name="Club">Null: nobody is there yet.</param>
    private sealed record Standing(int Rank, int Reward, Participant? Club);
}
