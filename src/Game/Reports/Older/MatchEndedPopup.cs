using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Reports.Older;

/// <summary>What a match came to for the manager's club: won or lost, what it earned, and how his players did.</summary>
public sealed class MatchEndedPopup : BasePopup, ITellsOfSuccess
{
    private readonly Confetti confetti = new();
    private readonly MatchResult result;
    private readonly Action? closed;

    /// <param name="reward">Null: there is nothing to tell of it.</param>
    /// <param name="closed">Runs when the popup closes.</param>
    public MatchEndedPopup(MatchData match, MatchReportData report, MatchReward? reward, Action? closed = null)
    {
        this.closed = closed;
        report.UserClubID = UserManager.Instance.ClubData!.ID;
        result = report.PlayerStats.Result;
        if (IsWon) Success = match.LeagueType == CompetitiveType.Cup ? Ui.Popups.Success.CupWin : Ui.Popups.Success.LeagueWin;
        (string, Func<Element>)[] tabs =
        [
            ("overview", () => MakeOverview(report)), .. Rewards(reward),
            ("ratings", () => RatingsReportContent.TableOf(report, report.PlayerTeam, Columns.Quality)),
        ];
        Frame = new PopupFrame(Localize("match_ended"), width: 1000, height: 900)
        {
            Padding = default, Body = [new TabPages([.. tabs.Select(static tab => (Localize(tab.Item1), tab.Item2))])],
        };
        Content.Add(confetti);
    }

    public Success? Success { get; }

    private bool IsWon => result is MatchResult.WinNormal or MatchResult.WinTie or MatchResult.WinBye;

    public override void Activate()
    {
        base.Activate();
        if (IsWon) confetti.PlayOnce();
    }

    public override void Deactivate()
    {
        base.Deactivate();
        closed?.Invoke();
    }

    private Column MakeOverview(MatchReportData report)
    {
        var (picture, text) = result == MatchResult.Draw ? ("medal", "team_tied") : IsWon ? ("trophy", "team_won") : ("bad", "team_lost");
        return new Column(32, new Insets(60), Align.Center, Align.Center)
        {
            Children =
            [
                new Image { Width = 220, Height = 220, SpriteName = picture },
                new Label
                {
                    Text = Localize(text, report.PlayerTeam.Club.Name), Style = Lettering.Score, Wraps = true, TextAlign = Align.Center,
                    SmallestSize = Lettering.Smallest,
                },
            ],
        };
    }

    private IEnumerable<(string, Func<Element>)> Rewards(MatchReward? reward)
    {
        if (reward is not null) yield return ("rewards", () => MakeRewards(reward));
    }

    private Column MakeRewards(MatchReward reward) => new(10, new Insets(60, 40))
    {
        Children =
        [
            Line("comp_income", new Amount(IconType.Money, reward.Money)),
            Line("health_packs_reward", new Amount(IconType.Health, reward.HealthPack)),
            Line("rest_packs_reward", new Amount(IconType.Rest, reward.RestPack)),
            Line(result switch { MatchResult.Draw => "team_drew_reward", MatchResult.Lose => "team_lost_reward", _ => "team_won_reward" },
                new Amount(IconType.Morale, reward.MoralePack), new Amount(IconType.Token, reward.TokenForWinMatch)),
            Line("token_reward", new Amount(IconType.Token, reward.TokenForPlayedMatch)),
            Line("home_reward", new Amount(IconType.Token, reward.TokenForHomeTeam)),
        ],
    };

    private static Row Line(string name, params Amount[] amounts) => new(28)
    {
        Height = 72, Children =
        [
            new Label { Text = Localize(name), Style = Lettering.Body, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 }, .. amounts,
        ],
    };
}
