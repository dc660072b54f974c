using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Reports;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Configuration;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Live;

/// <summary>How the match ended, and what it brought.</summary>
public sealed class MatchEndPopup : BasePopup
{
    public MatchEndPopup(MatchToWatch seen)
    {
        var report = seen.Report;
        var isWon = report.TryGetIsUserWon(out var won) && won;
        Frame = new PopupFrame(Localize(isWon ? "match_won" : "match_ended"), width: 900)
        {
            Body =
            [
                new Row(24) { Children = [SideOf(report.homeTeam.Club, report.homeStats), new Gap(), SideOf(report.awayTeam.Club, report.awayStats)] },
                new Label { Text = report.WonByText(), Style = Lettering.Heading, Wraps = true, TextAlign = Align.Center },
                new Label { Text = Localize("man_of_match", report.GetNameFromID(report.manOfMatch)), Style = Lettering.Body, Wraps = true, TextAlign = Align.Center },
                new RewardRow { Rewards = RewardsOf(seen.Match.matchReward) },
            ],
            Foot = [new Gap(), new TextButton(Localize("continue"), Dismiss)],
        };
    }

    /// <summary>Runs when the popup closes, however it closes.</summary>
    public Action? Closed { get; init; }

    public override void Deactivate()
    {
        base.Deactivate();
        Closed?.Invoke();
    }

    private static Row SideOf(ClubData club, LiveStats.TeamStats stats) => new(16)
    {
        Children =
        [
            new EmblemImage { Emblem = club.GetActiveEmblemData(), Width = 120, Height = 120 },
            new Column
            {
                Children =
                [
                    new Label { Text = $"{stats.Runs}/{stats.WicketsLost}", Style = Lettering.Score },
                    new Label { Text = club.Name, Style = Lettering.Note, SmallestSize = Lettering.Smallest },
                ],
            },
        ],
    };

    private static Dictionary<string, int> RewardsOf(MatchReward reward) => new (InAppItemType Type, int Amount)[]
    {
        (InAppItemType.Cash, (int)reward.Money), (InAppItemType.Token, reward.Tokens), (InAppItemType.HealthPack, reward.HealthPack),
        (InAppItemType.MoralePack, reward.MoralePack), (InAppItemType.RestPack, reward.RestPack),
    }.Where(static item => item.Amount > 0).ToDictionary(static item => item.Type.ToString(), static item => item.Amount);
}
