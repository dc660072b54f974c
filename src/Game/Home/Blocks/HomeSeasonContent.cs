using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Fixtures.League;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Blocks;

/// <summary>How far the season has come, and the club in it.</summary>
public sealed class HomeSeasonContent : HomeBlock
{
    public HomeSeasonContent()
    {
        Title = Localize("season");
        Accent = ColorPalette.MatchType.cup;
        Padding = new Insets(28, 0, 28, 24);
    }

    /// <param name="position">Zero when it isn't known.</param>
    public void SetPosition(int day, int position) =>
        ShowAll("league_table", Number($"{day}", "season_day"), Number(position > 0 ? TextFormat.Position(position) : "–", "in_the_league"));

    /// <param name="last">How the season ended; null when nobody knows.</param>
    public void SetNonePosition(SeasonResult? last)
    {
        if (last is null)
            ShowAll("league_table", new Label { Text = Localize("off_season"), Style = Lettering.Banner with { Color = Ink.Green } });
        else ShowAll("final_table", new SeasonSummary(last) { Grow = 1 });
    }

    private void ShowAll(string table, params Element[] facts) => Show(new Column
    {
        Children =
        [
            new Row(align: Align.Center) { Grow = 1, Children = facts },
            new TextButton(Localize(table), () => OpenLeague(isOver: table == "final_table")) { Weight = ButtonWeight.Outlined },
        ],
    });

    /// <summary>A whole season leads up to its last table, so that one is open while the league rests.</summary>
    private static void OpenLeague(bool isOver) =>
        TopMenu.Instance!.Menu.OpenPage(Page.League, MainMenu.OpenPageFrom.Else, checkLeagueStatusAndPageButtonActive: !isOver);

    private static Column Number(string number, string what) => new(horizontal: Align.Center)
    {
        Width = 0, Grow = 1,
        Children =
        [
            new RichLabel { Text = number, Style = Lettering.Hero with { Size = 76, LineHeight = 0.65f } },
            new Label { Text = Localize(what), Style = Lettering.Body with { Color = Ink.Soft } },
        ],
    };
}
