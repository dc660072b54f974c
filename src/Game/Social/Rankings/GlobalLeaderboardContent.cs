using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Alliance;
using Quendrix.Game.Club;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Rankings;

/// <summary>One of the rankings. The manager's own row is always in sight.</summary>
internal sealed class GlobalLeaderboardContent : Column
{
    private readonly RankingTable<RankingRow> table;
    private readonly EmptyNote nobody = new(Localize("leaderboard_data_unavailable"), picture: "rankings") { Active = false };
    private Dictionary<Guid, int>? before;

    public GlobalLeaderboardContent(LeaderBoradType type)
    {
        Grow = 1;
        var (isOfClubs, score) = (type != LeaderBoradType.AllianceScore, Localize($"ranking_{type}".ToLowerInvariant()));
        Children =
        [
            table = new RankingTable<RankingRow>(new Table<RankingRow>(
                TableColumn<RankingRow>.Of("", 90, static () => new PlaceBadge(), static (badge, row) => badge.Rank = row.Place),
                TableColumn<RankingRow>.Of("", 50, static () => new PositionChange(), static (cell, row) => cell.Change = row.Change),
                TableColumn<RankingRow>.Of(Localize(isOfClubs ? "club" : "alliance"), 0, () => new Competitor(isOfClubs),
                    (cell, row) => cell.Show(row, score, table!.Own)) with { Align = Align.Start, MostWidth = 800 },
                new TableColumn<RankingRow>(score, 260, static row => $"{row.Score:#,0}") { Style = Lettering.Strong })
            {
                RowHeight = 66, IsMarked = static row => row.IsOwn, RowClicked = isOfClubs ? static row => IClubComparison.Compare(row.ID) : OpenAlliance,
            }),
            nobody,
        ];
    }

    public bool IsLoaded { get; set; }

    /// <summary>Friends are hard to find among thousands.</summary>
    public bool ShowsFriendsOnly
    {
        set => table.Filter = value ? static row => row.IsFriend : null;
    }

    public void Show(IReadOnlyList<RankingRow> rows)
    {
        IsLoaded = true;
        table.Items = rows;
        (table.Active, nobody.Active) = (rows.Count > 0, rows.Count == 0);
    }

    /// <summary>Of cups only the game knows who has climbed since it last asked. Who is new has.</summary>
    public void ShowWithChanges(List<CupLeaderboardData> clubs)
    {
        var last = before;
        Show([.. clubs.Select(club => RankingRow.Of(club, last is null ? 0 : club.CurrentPlace.CompareTo(last.GetValueOrDefault(club.ClubID, int.MaxValue))))]);
        before = clubs.ToDictionary(static club => club.ClubID, static club => club.CurrentPlace);
    }

    private static void OpenAlliance(RankingRow row)
    {
        if (row.IsOwn) IPageMenu.Current!.OpenPage(Page.Alliance);
        else AllianceComparePopup.Open(row.ID);
    }

    /// <summary>An emblem and a name, and what the manager has to do with them.</summary>
    private sealed class Competitor : Row
    {
        private readonly ClubEmblem emblem = new(48);
        private readonly AllianceBadge badge = new(48);
        private readonly Label name = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest };
        private readonly Image mark = new() { Width = 30, Height = 30 };
        private readonly TellButton tellButton = new();

        public Competitor(bool isClub) : base(16)
        {
            Children = [emblem, badge, name, mark, tellButton];
            (emblem.Active, badge.Active) = (isClub, !isClub);
        }

        public void Show(RankingRow row, string ranking, RankingRow? own)
        {
            if (emblem.Active) emblem.Show(row.ID, row.Emblem);
            else badge.Set(row.Name, row.ID);
            name.Text = row.Name;
            mark.Active = row.IsFriend || row.IsMate;
            if (mark.Active) mark.SpriteName = row.IsFriend ? "friends" : "alliance";
            tellButton.Show(ranking, row.ID, row.Place, row.Score, own?.Place ?? 0, own?.Score ?? 0);
        }
    }
}
