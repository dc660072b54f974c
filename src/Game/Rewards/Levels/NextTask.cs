using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>The task that matters most: one whose reward waits, or else one that can be done now.</summary>
internal sealed class NextTask : Panel
{
    private readonly Action<ManagerLevelActivityItem, Element> claim;
    private readonly Image picture = new() { Width = 116, Height = 116 };
    private readonly Label call = new() { Style = Lettering.Strong with { Color = Ink.Gold }, SmallestSize = Lettering.Smallest };
    private readonly Label text = new() { Style = Lettering.Banner with { LineHeight = 0.9f }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2 };
    private readonly RewardRow reward = new(24) { Style = Lettering.Page };
    private readonly TextButton button = new() { Weight = ButtonWeight.Gold, Height = 84, Active = false };
    private readonly AnswerOnce once = new();
    private Action? press;

    public NextTask(Action<ManagerLevelActivityItem, Element> claim)
    {
        this.claim = claim;
        Fill = Surface.Banner;
        Radius = 24;
        Shadow = Surface.CardShadow;
        Flow = new RowFlow { Spacing = 28, Padding = new Insets(36, 0) };
        Children = [picture, new Column(4) { Width = 0, Grow = 1, Children = [call, text] }, reward, button];
        button.Clicked.Add(() => once.Do(() => press?.Invoke()));
    }

    /// <returns>The task that it shows; null when all is done.</returns>
    public ManagerLevelActivityItem? Show(List<ManagerLevelActivityItem> tasks)
    {
        var claimable = tasks.Count(static task => task.IsClaimable);
        var next = tasks.Find(static task => task.IsClaimable) ?? tasks.Find(static task => !task.IsDone && TaskTexts.PageOf(task.Type) is not null);
        call.Text = claimable > 1
            ? Localize("task_done_more", claimable - 1)
            : Localize(next switch { null => "task_all_done", { IsDone: true } => "task_done", _ => "task_next" });
        text.Text = next is null ? Localize("task_all_done_text") : TaskTexts.Describe(next);
        picture.SpriteName = next is null ? "medal" : TaskTexts.PictureOf(next.Type);
        reward.Goods = next is null ? default : Goods.Sum(next.Reward);
        button.Active = next is not null;
        button.Text = Localize(claimable > 0 ? "claim" : "GO");
        press = next switch
        {
            null => null,
            { IsDone: true } => () => claim(next, reward),
            _ => () => IPageMenu.Current!.OpenPage(TaskTexts.PageOf(next.Type)!, subject: TaskTexts.BuildingOf(next)),
        };
        return next;
    }
}
