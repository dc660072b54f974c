using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>A task with what it brings, and the button that leads to it or claims its reward.</summary>
internal sealed class ManagerTaskItem : Panel
{
    public const float UsualHeight = 116;

    public ManagerTaskItem(ManagerLevelActivityItem task, Action<ManagerLevelActivityItem, Element> claim)
        : this(TaskTexts.PictureOf(task.Type), TaskTexts.Describe(task), MakeAction(task, claim))
    {
        if (task.IsDone) Fill = Surface.Good;
        Texts.Add<Element>(task.ClaimedReward
            ? new Label { Text = Localize("task_claimed"), Style = Lettering.Note }
            : new Row(14)
            {
                Children =
                [
                    new Label { Text = $"{task.Num}/{task.RequiredNum}", Style = Lettering.Note, Active = task.RequiredNum > 1 && !task.IsDone },
                    new RewardRow(14) { Style = Lettering.Strong with { Size = 22 }, Goods = Goods.Sum(task.Reward) },
                ],
            });
    }

    public ManagerTaskItem(string picture, string text, Element action)
    {
        Height = UsualHeight;
        Flow = new RowFlow { Spacing = 12, Padding = new Insets(18, 0) };
        Children =
        [
            new Image { Width = 52, Height = 52, SpriteName = picture }, Texts, action,
            new Panel { Place = Place.Bottom(2), InFlow = false, Fill = Surface.Line },
        ];
        Texts.Add(new Label
        {
            Text = text, Style = Lettering.Medium with { LineHeight = 0.8f }, SmallestSize = Lettering.Smallest, Wraps = true, HighestHeight = 66,
            VerticalAlign = Align.Center,
        });
    }

    private Column Texts { get; } = new(6) { Width = 0, Grow = 1 };

    public static TextButton GoTo(string page, object? subject = null) =>
        new(Localize("GO"), () => IPageMenu.Current!.OpenPage(page, subject: subject)) { Weight = ButtonWeight.Outlined };

    private static Element MakeAction(ManagerLevelActivityItem task, Action<ManagerLevelActivityItem, Element> claim)
    {
        if (task.ClaimedReward) return new Tick { IsOn = true };
        if (task.IsDone)
        {
            var button = new TextButton(Localize("claim")) { Weight = ButtonWeight.Gold };
            button.Clicked.Add(() => claim(task, button));
            return button;
        }
        if (TaskTexts.PageOf(task.Type) is { } page) return GoTo(page, TaskTexts.BuildingOf(task));
        return new Label
        {
            Text = task.Type == AssistantActivityType.LevelUp ? TellMissingExperience() : TellNextMatch(),
            Style = Lettering.Strong with { Color = Ink.Green },
        };
    }

    private static string TellMissingExperience()
    {
        var club = UserManager.Instance.ClubData!;
        return Localize("xp_amount", club.ManagerXpRange - club.ManagerXp);
    }

    private static string TellNextMatch()
    {
        var match = MatchDataManager.Instance.NextMatch;
        if (match.ID == Guid.Empty) return "–";
        var time = TimeFormat.ToLocal(match.Time);
        return time.Date > TimeFormat.ToLocal(DataManager.Instance.ServerTime).Date ? TimeFormat.GetDay(time) : TimeFormat.GetTime(time);
    }
}
