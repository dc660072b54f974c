/*
 * Sets out the result of a finished season as three facts: the place, the next level and the
 * prize. Place and levels come from the given SeasonResult, the prize from LeaguePrizes. Fact puts
 * each value above its caption.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Fixtures.League;

/// <summary>What a season has brought the club: its place, the level at which it goes on, and the prize.</summary>
public sealed class SeasonSummary : Row
{
    private static readonly TextStyle Large = Lettering.Score with { Color = Ink.Green, LineHeight = 0.8f };

    public SeasonSummary(SeasonResult season)
    {
        // A higher number is a better level: from 3 to 4 gives season_up in green, from 3 to 2
        // season_down in red.
        var (way, color) = season.NextLevel.CompareTo(season.Level) switch
        {
            > 0 => ("season_up", Ink.Green),
            < 0 => ("season_down", ColorPalette.Font.red),
            _ => ("season_same_level", Ink.Soft),
        };
        Children =
        [
            Fact(new RichLabel { Text = TextFormat.Position(season.Place), Style = Large }, "season_place", Ink.Soft),
            Fact(new Label { Text = Localize("league_level", season.NextLevel), Style = Large }, way, color),
            Fact(PrizeOf(season.Place), "season_prize", Ink.Soft),
        ];
    }

    private static Element PrizeOf(int place)
    {
        // Tokens decide whether a prize is shown: a place that isn't in the settings has 0, so it
        // gets a dash and its cash isn't looked up.
        if (LeaguePrizes.TokensOf(place) is not (> 0 and var tokens)) return new Label { Text = "–", Style = Large };
        return new Row(24)
        {
            Children =
            [
                new Amount(UIManager.IconType.Money, LeaguePrizes.CashOf(place)) { Style = Lettering.Title },
                new Amount(UIManager.IconType.Token, tokens) { Style = Lettering.Title },
            ],
        };
    }

    /// <summary>
    /// The fixed height of the value's row keeps the captions level, though the prize has another
    /// text style.
    /// </summary>
    private static Column Fact(Element value, string what, SKColor color) => new(horizontal: Align.Center)
    {
        Width = 0, Grow = 1,
        Children =
        [
            new Row { Height = 66, Children = [value] },
            new Label { Text = Localize(what), Style = Lettering.Body with { Color = color }, SmallestSize = Lettering.Smallest },
        ],
    };
}
