using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Board;

/// <summary>A stop on the path of wins. At the end of each stretch a reward waits.</summary>
internal sealed class CupRewardNode : Panel, IExplained
{
    private const float Small = 56;
    private const float Large = 92;

    private readonly Label number = new() { Place = Place.Fill, Style = Lettering.Strong, TextAlign = Align.Center, VerticalAlign = Align.Center };
    private readonly Image gift = new() { Place = Place.Center(58, 58) };
    private DailyCupReward? reward;

    public CupRewardNode()
    {
        Place = Place.Center(Small, Small);
        Add(number);
        Add(gift);
    }

    /// <param name="wins">Of the day, by then. What lies before the day's beginning is no stop.</param>
    public void Show(int wins, DailyCupReward? reward)
    {
        this.reward = reward;
        Active = wins >= 0;
        Size = new(reward is null ? Small : Large);
        Radius = Width / 2;
        Fill = reward?.RewardType == CupRewardType.BigDailyReward ? new Fill(0xFFFFCF3F, 0xFFEBA400) : Surface.Head;
        (BorderColor, BorderWidth) = (reward is null ? Surface.Track : Ink.Star, 4);
        number.Text = reward is null ? $"{wins}" : "";
        gift.Active = reward is not null;
        if (reward is not null) gift.SpriteName = reward.RewardType == CupRewardType.BigDailyReward ? "trophy" : "gift";
    }

    public Element? Explain() => reward is null ? null : new RewardRow { Style = Lettering.Title with { Color = Ink.White }, Goods = reward.Goods };
}
