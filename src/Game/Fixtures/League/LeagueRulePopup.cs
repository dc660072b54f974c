/*
 * Explains the league in a popup: the rules with a sentence on promotion that fits the club's
 * level, the prizes of the first places, and the money for a win or a defeat. The rows of the
 * table are bare place numbers, which the columns turn into cash and tokens through LeaguePrizes.
 */
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Fixtures.League;

/// <summary>What a league is played for: points, the way up and down, and prizes.</summary>
public sealed class LeagueRulePopup : BasePopup
{
    /// <summary>
    /// The text and the foot are filled once, here, so a later level or other sums need a new
    /// popup.
    /// </summary>
    public LeagueRulePopup() => Frame = new PopupFrame(Localize("league_rules"), width: 1000)
    {
        Body =
        [
            new Label { Text = $"{Localize("league_rules_text")} {LeaguePrizes.DescribeEnd()}", Style = Lettering.Body, Wraps = true },
            new Table<int>(
                TableColumn<int>.Of(Localize("table_place"), 160, static () => new RichLabel { Style = Lettering.Strong },
                    static (cell, rank) => cell.Text = TextFormat.Position(rank)),
                TableColumn<int>.Of(Localize("cash"), 0, static () => new Amount(IconType.Money),
                    static (cell, rank) => cell.Number = LeaguePrizes.CashOf(rank)),
                TableColumn<int>.Of(Localize("tokens"), 0, static () => new Amount(IconType.Token),
                    static (cell, rank) => cell.Number = LeaguePrizes.TokensOf(rank)))
            {
                // The height follows the number of places: 44 + 8 * 50 = 444.
                RowHeight = 50, Height = 44 + LeaguePrizes.Places * 50, Items = [.. Enumerable.Range(1, LeaguePrizes.Places)],
            },
        ],
        Foot =
        [
            new Label { Text = Localize("prize_of_win"), Style = Lettering.Body }, new Amount(IconType.Money) { Number = DataManager.Instance.MoneyOfWin },
            new Label { Text = Localize("prize_of_defeat"), Style = Lettering.Body },
            new Amount(IconType.Money) { Number = DataManager.Instance.MoneyOfDefeat },
            new Gap(), new TextButton(Localize("ok"), Dismiss),
        ],
    };
}
