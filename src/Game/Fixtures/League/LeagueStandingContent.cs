/*
 * Shows the league table in a card, with the season's matches below it if there is height enough.
 * Each time it is shown, OnShown puts up the closed note during the locked span, or else has Ask
 * fetch the standing. The reply goes to Show, which fills the table and, once the season is over,
 * adds a summary with the result and the leavers. ShowOnly keeps one of table, closed note and
 * failed note active at a time.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.League;

/// <summary>The table, as the server ranks it. Shortly before a match of the club and during it nobody may look at it.</summary>
internal sealed class LeagueStandingContent : Element, IEachFrame
{
    /// <summary>All clubs fit in.</summary>
    private const float LargestHeight = 912;
    /// <summary>
    /// What the card gains when the summary joins the table: 912 + 144 = 1056.
    /// </summary>
    private const float SummaryHeight = 144;

    /// <summary>Enough for some matches below the table.</summary>
    private const float HighWindow = 1700;

    private readonly RankingTable<LeagueStadingEntry> table;
    private readonly EmptyNote closed = new(Localize("league_table_before_live_match")) { Active = false };
    private readonly EmptyNote failed;
    private readonly Column summary = new() { Active = false };
    private readonly Label promotion = new() { Style = Lettering.Note, Wraps = true, Grow = 1 };
    private readonly Card card;
    private readonly LeagueMatchContent matches = new() { Active = false };

    public LeagueStandingContent()
    {
        table = new RankingTable<LeagueStadingEntry>(new Table<LeagueStadingEntry>(Columns)
        {
            RowHeight = 50, IsMarked = static row => row.ClubID == Club.ID, RowClicked = static row => IClubComparison.Compare(row.ClubID),
        });
        failed = new EmptyNote(Localize("league_table_failed"), new TextButton(Localize("ask_again"), Ask)) { Active = false };
        Add(card = new Card
        {
            Title = Localize("league_table"), Accent = ColorUtil.GetCompetitiveColor(CompetitiveType.League), Place = BaseContentCanvas.TopOfRoom,
            Body = [summary, table, closed, failed],
            Foot =
            [
                promotion,
                new TextButton(Localize("league_rules"), static () => UIManager.inst!.Show(new LeagueRulePopup()))
                {
                    Weight = ButtonWeight.Outlined, Icon = "info",
                },
            ],
        });
        Add(matches);
        // Comes after the card is made, because it sets the height of the card as well as the
        // place of the matches.
        GiveHeight(LargestHeight);
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>
    /// The run rate has a format for positive, negative and zero: 1.5 becomes +1.50, -0.25 becomes
    /// −0.25, and 0 becomes ±0.00, as does 0.004, which rounds to zero.
    /// </summary>
    private static TableColumn<LeagueStadingEntry>[] Columns =>
    [
        TableColumn<LeagueStadingEntry>.Of("", 64, static () => new Badge(34) { Width = 44 }, ShowPlace),
        TableColumn<LeagueStadingEntry>.Of("", 40, static () => new PositionChange(), static (cell, row) => cell.Change = row.PositionChange),
        ClubBadge.Column<LeagueStadingEntry>(Localize("club"), static row => new ClubInfoData
        {
            ID = row.ClubID, Name = row.ClubName, EmblemData = row.EmblemData,
        }),
        new(Localize("table_played"), 92, static row => $"{row.MatchPlayed}"),
        new(Localize("table_won"), 92, static row => $"{row.Won}"),
        new(Localize("table_tied"), 92, static row => $"{row.Tied}"),
        new(Localize("table_lost"), 92, static row => $"{row.Lost}"),
        new(Localize("table_run_rate"), 130, static row => $"{row.NetRunRate:+0.00;−0.00;±0.00}") { Hint = Localize("hint_run_rate") },
        new(Localize("table_points"), 106, static row => $"{row.Points}") { Style = Lettering.Strong, Hint = Localize("hint_points") },
        TableColumn<LeagueStadingEntry>.Of(Localize("table_form"), 250, static () => new FormBadges(),
            static (cell, row) => cell.Matches = row.Form) with { Hint = Localize("hint_form") },
    ];

    /// <summary>
    /// Looked at in each frame because the height can change while the table is shown; below 1700
    /// the matches stay hidden.
    /// </summary>
    public void EachFrame(float seconds) => matches.Active = ActualSize.Y >= HighWindow;

    protected override void OnShown()
    {
        base.OnShown();
        // Without a kick-off time the note names just the level.
        card.Note = MatchDataManager.Instance.KickOff is { Length: > 0 } time
            ? Localize("league_level_and_time", Club.ClubLevel, time)
            : Localize("league_level", Club.ClubLevel);
        promotion.Text = LeaguePrizes.DescribeEnd();
        // The closed note comes up without a request to the server.
        if (IsClosed()) ShowOnly(closed);
        else Ask();
    }

    /// <summary>Those that win a prize have the league's colour.</summary>
    private static void ShowPlace(Badge place, LeagueStadingEntry row)
    {
        // The same limit as in the rules popup: place 8 is still coloured, place 9 is not.
        var wins = row.CurrentPosition <= LeaguePrizes.Places;
        place.Text = $"{row.CurrentPosition}";
        (place.Color, place.TextColor) = wins ? (ColorUtil.GetCompetitiveColor(CompetitiveType.League), Ink.White) : (Surface.Track, Ink.Soft);
    }

    private static bool IsClosed()
    {
        var now = DataManager.Instance.ServerTime;
        // The start belongs to the span and the end doesn't, so the table is open again at the
        // very moment of the end. Without a locked span it is open at any time.
        return MatchDataManager.Instance.TryGetLeagueContentLockedTime(out var start, out var end) == MatchDataManager.CupLockedTimeStatus.HaveLockedTime
            && now >= start && now < end;
    }

    /// <summary>What stands there stays until there is something newer.</summary>
    private void Ask()
    {
        // The table is in view before the reply comes, so rows from an earlier one can be read
        // meanwhile.
        ShowOnly(table);
        // After a failure older rows stay; only an empty table gives way to the failed note, whose
        // button asks again.
        NetworkController.Instance.GetLeagueStanding(Club.Competitives.GetValueOrDefault(CompetitiveType.League))
            .Otherwise(_ => ShowOnly(table.Items.Count > 0 ? table : failed))
            .Then(reply => Show(reply.LeagueStandingData.ClubDetail));
    }

    private void Show(List<LeagueStadingEntry> clubs)
    {
        table.Items = clubs;
        // Null while a club has matches left, or when the manager's club isn't in the table.
        // Title, note and height then stay as they are.
        if (SeasonResult.Of(clubs) is not { } season) return;
        card.Title = Localize("final_table");
        card.Note = SeasonResult.TellNextSeason();
        // Each reply after the season's end comes through here, so the former summary has to go or
        // a second would stand beside it.
        summary.DestroyChildren();
        summary.Add(new Column(16, new Insets(28, 16)) { Children = [new SeasonSummary(season), new Leavers()] });
        summary.Active = true;
        GiveHeight(LargestHeight + SummaryHeight);
    }

    /// <summary>Where a high window has more, the matches get it.</summary>
    private void GiveHeight(float height)
    {
        card.HighestHeight = height;
        // The matches begin 28 below the card's greatest height: at 940 without the summary, at
        // 1084 with it.
        matches.Place = Place.Inside(new Insets(0, height + 28, 0, 0));
    }

    private void ShowOnly(Element part)
    {
        // The part has to be one of these three, since any other would hide them all.
        foreach (var other in new Element[] { table, closed, failed }) other.Active = other == part;
    }
}
