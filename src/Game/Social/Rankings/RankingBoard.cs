using Quendrix.Engine.Layout;
using Quendrix.Game.Alliance;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Rankings;

/// <summary>The first three on a podium, all others in a list beside it, and the manager's own place always in sight.</summary>
internal sealed class RankingBoard : Element
{
    private readonly OwnPlace ownPlace;
    private readonly Table<RankingRow> table;
    private readonly EmptyNote nobody = new(Localize("leaderboard_data_unavailable"), picture: "rankings") { Active = false, Place = Place.Fill };
    private readonly Podium podium;
    private IReadOnlyList<RankingRow> rows = [];
    private Dictionary<Guid, int>? placesBefore;
    private int onPodium;

    public RankingBoard(Ranking ranking)
    {
        Place = Place.Fill;
        ownPlace = new OwnPlace(ranking);
        table = new Table<RankingRow>(
            new TableColumn<RankingRow>("", 64, static row => $"{row.Place:#,0}") { Style = Lettering.Strong },
            TableColumn<RankingRow>.Of("", 40, static () => new PositionChange(), static (cell, row) => cell.Change = row.Change ?? 0),
            TableColumn<RankingRow>.Of(Localize(ranking.IsOfClubs ? "club" : "alliance"), 0, () => new RankingName(ranking, () => Own),
                static (cell, row) => cell.Show(row)) with { Align = Align.Start, MostWidth = 800 },
            new TableColumn<RankingRow>(ranking.Name, 140, static row => $"{row.Score:#,0}") { Style = Lettering.Strong })
        {
            RowHeight = 80, IsMarked = static row => row.IsOwn, RowClicked = Open,
        };
        podium = Add(new Podium(table, ownPlace) { CountsTrophies = ranking.CountsTrophies });
        Add(nobody);
    }

    public bool IsLoaded { get; set; }

    /// <summary>Friends are hard to find among thousands.</summary>
    public bool ShowsFriendsOnly
    {
        get;
        set
        {
            field = value;
            ShowList();
        }
    }

    private RankingRow? Own => rows.FirstOrDefault(static row => row.IsOwn);

    public void Show(IReadOnlyList<RankingRow> rows)
    {
        (this.rows, IsLoaded) = ([.. rows.Select(row => row with { Change = row.Change ?? ChangeOf(row) })], true);
        placesBefore = rows.ToDictionary(static row => row.ID, static row => row.Place);
        (podium.Active, nobody.Active) = (rows.Count > 0, rows.Count == 0);
        onPodium = podium.Show(rows);
        ownPlace.Active = Own is not null;
        if (Own is { } own) ownPlace.Show(own, rows);
        ShowList();
    }

    /// <summary>Since the last look. A newcomer has climbed.</summary>
    private int ChangeOf(RankingRow row) => placesBefore is null ? 0 : row.Place.CompareTo(placesBefore.GetValueOrDefault(row.ID, int.MaxValue));

    private void ShowList() =>
        table.Items = ShowsFriendsOnly ? [.. rows.Where(static row => row.IsFriend || row.IsOwn)] : [.. rows.Skip(onPodium)];

    private static void Open(RankingRow row)
    {
        if (row.IsOwn) IPageMenu.Current!.OpenPage(row.IsClub ? Page.Club : Page.Alliance);
        else if (row.IsClub) IClubComparison.Compare(row.ID);
        else AllianceComparePopup.Open(row.ID);
    }
}
