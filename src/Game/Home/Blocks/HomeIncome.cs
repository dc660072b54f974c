using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Home.Blocks;

/// <summary>What a match earned the club.</summary>
public sealed class HomeIncome : Column
{
    private static readonly TextStyle Number = Lettering.Strong with { Size = 20 };

    private readonly Label title = new() { Text = Localize("income"), Style = Lettering.Print };
    private readonly Row amounts = new(10);

    public HomeIncome() => Children = [title, amounts];

    /// <param name="reward">Null when it isn't known.</param>
    public void SetMatchRewards(MatchReward? reward)
    {
        amounts.DestroyChildren();
        title.Active = reward is not null;
        if (reward is null) return;
        if (reward.Money != 0) amounts.Add(new Amount(IconType.Money, reward.Money.FormatNumberToMillions(isPositiveOnly: false)) { Style = Number });
        AddPacks(IconType.Token, reward.Tokens);
        AddPacks(IconType.Health, reward.HealthPack);
        AddPacks(IconType.Morale, reward.MoralePack);
        AddPacks(IconType.Rest, reward.RestPack);
    }

    private void AddPacks(IconType type, int count)
    {
        if (count != 0) amounts.Add(new Amount(type, $"{count}") { Style = Number });
    }
}
