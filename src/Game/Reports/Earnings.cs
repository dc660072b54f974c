using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Reports;

/// <summary>Shows what a match earned the club.</summary>
public static class Earnings
{
    /// <summary>
    /// What the players took of the money, and how much the account has grown or shrunk; empty for a match without costs.
    /// </summary>
    public static string DescribeRest(MatchReward reward)
    {
        var rest = reward.Money - reward.Costs;
        if (reward.Costs == 0) return "";
        return Localize(rest < 0 ? "earnings_short" : "earnings_left", IconType.Money.Format(reward.Costs), IconType.Money.Format(Math.Abs(rest)));
    }

    /// <summary>Only what there is of it.</summary>
    public static IEnumerable<Amount> Of(MatchReward reward, TextStyle style)
    {
        (IconType Type, decimal Count)[] all =
        [
            (IconType.Money, reward.Money), (IconType.Token, reward.Tokens),
            (IconType.Health, reward.HealthPack), (IconType.Morale, reward.MoralePack), (IconType.Rest, reward.RestPack),
        ];
        return all.Where(static earned => earned.Count != 0).Select(earned => new Amount(earned.Type, earned.Count) { Style = style });
    }
}
