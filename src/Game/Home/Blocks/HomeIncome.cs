using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Reports;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Home.Blocks;

/// <summary>What a match earned the club.</summary>
public sealed class HomeIncome : Column
{
    private static readonly TextStyle Number = Lettering.Strong with { Size = 20 };

    private readonly Label title = new() { Text = Localize("income"), Style = Lettering.Print };
    private readonly Row amounts = new(10);
    private readonly Label rest = new() { Style = Lettering.Print, Wraps = true, MaxLines = 2 };

    public HomeIncome() => Children = [title, amounts, rest];

    /// <param name="reward">Null when it isn't known.</param>
    public void SetMatchRewards(MatchReward? reward)
    {
        amounts.DestroyChildren();
        rest.Text = reward is null ? "" : Earnings.DescribeRest(reward);
        rest.Active = rest.Text.Length > 0;
        // There is room for two lines.
        title.Active = reward is not null && !rest.Active;
        if (reward is null) return;
        foreach (var amount in Earnings.Of(reward, Number)) amounts.Add(amount);
    }
}
