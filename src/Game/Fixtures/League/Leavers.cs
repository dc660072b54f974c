/*
 * Names the players whose contracts run out with the season, those who can renew apart from those
 * who can't, and offers a way to the contracts on the squad page. The lists are drawn up once, in
 * the constructor, so a renewal shows only in a new instance.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Fixtures.League;

/// <summary>Who goes with the season. The manager can still keep those who don't retire.</summary>
internal sealed class Leavers : Row
{
    public Leavers() : base(24)
    {
        var leaving = UserManager.Instance.SquadData.Players.FindAll(static player => player.ContractDurationWithAge <= 1);
        // Both lists use the same test, so each leaver is in exactly one: of 3 leavers with 1 who
        // can't renew, ending gets 2 and retiring 1.
        var (ending, retiring) = (leaving.FindAll(Contracts.CanRenew), leaving.FindAll(static player => !Contracts.CanRenew(player)));
        Active = leaving.Count > 0;
        Children =
        [
            new Column(4)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    Tell("leaving_with_season", ending, Lettering.Strong with { Color = ColorPalette.Font.red }),
                    Tell("retiring_with_season", retiring, Lettering.Note),
                ],
            },
            new TextButton(Localize("renew_contracts"), static () => IPageMenu.Current!.OpenPage(Page.Squad, subject: NodeType.Contract))
            {
                Active = ending.Count > 0,
            },
        ];
    }

    /// <summary>
    /// Hidden without players, so that no sentence stands there without names.
    /// </summary>
    private static Label Tell(string text, List<PlayerData> players, TextStyle style) => new()
    {
        Text = Localize(text, string.Join(", ", players.Select(PlayerUtils.GetShortName))), Style = style, Wraps = true, Active = players.Count > 0,
    };
}
