using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Achievements;

/// <summary>The next goal of each family, and all that the manager has achieved.</summary>
[Page(Page.Achievements)]
public sealed class AchievementContent : BaseContentCanvas, IShowsModel
{
    private const float ChoiceHeight = 60;

    /// <summary>Beside the cards.</summary>
    private const float RoomForBar = 20;

    private readonly BarLine line = new() { Back = static () => IPageMenu.Current!.BackToPreviousPage() };
    private readonly Segments choice = new(Localize("achievement_goals"), Localize("achievement_reached"))
    {
        Place = Place.TopLeft(Room.Left, Room.Top, float.NaN, ChoiceHeight),
    };
    private readonly Element gridContent = new()
    {
        Flow = new GridFlow
        {
            Cell = new(AchievementNode.NarrowestWidth, AchievementNode.CardHeight), Horizontal = Align.Stretch, Spacing = 24,
            Padding = new Insets(0, 0, RoomForBar, Room.Bottom),
        },
    };

    private readonly ScrollView scrollView;
    private readonly IconButton relocateButton;

    public AchievementContent()
    {
        HighestHeight = float.PositiveInfinity;
        Add(line);
        Add(choice);
        choice.Changed.Add(_ =>
        {
            ShowModel();
            scrollView!.VerticalPosition = 1;
        });
        var edges = new Insets(Room.Left, Room.Top + ChoiceHeight + 24, Room.Right - RoomForBar, 0);
        scrollView = Add(new ScrollView { Place = Place.Inside(edges), Content = gridContent });
        relocateButton = Add(new IconButton("up", GotoTop, size: 72) { Place = Place.BottomRight(56, 48, 72, 72), Weight = ButtonWeight.Main, Active = false });
        scrollView.Scrolled.Add(_ => relocateButton.Active = scrollView.Offset.Y > AchievementNode.CardHeight);
    }

    public void ShowModel()
    {
        var (user, all) = (UserManager.Instance.UserData!, DataManager.Instance.Achievements);
        var (open, done) = Sort(all, user.Achievements.Keys);
        line.Text = Localize("count_of", done.Count, all.Count);
        choice.SetOpen(1, done.Count > 0);
        choice.SetOpen(0, open.Count > 0 || done.Count == 0);
        gridContent.DestroyChildren();
        foreach (var achievement in choice.Chosen == 0 ? open : done) gridContent.Add(new AchievementNode(achievement, user));
    }

    /// <summary>A manager who wants to put stickers on his shelf sees those that he has.</summary>
    public override void ShowSubject(object subject)
    {
        if (subject is AchievementStatus.Notified) choice.Chosen = 1;
    }

    /// <summary>Of each family the next goal. A manager who hasn't built as much as one can needn't think of building everything.</summary>
    internal static (List<AchievementData> Open, List<AchievementData> Done) Sort(List<AchievementData> all, ICollection<int> unlocked)
    {
        var open = all.OrderBy(static goal => goal.ID).Where(goal => !unlocked.Contains(goal.ID)).DistinctBy(static goal => goal.Type).ToList();
        if (open.Exists(static goal => goal.Type == AchievementType.Architect))
            open.RemoveAll(static goal => goal.Type == AchievementType.MasterAchitect);
        return (open, [.. all.OrderBy(static goal => goal.ID).Where(goal => unlocked.Contains(goal.ID))]);
    }

    private void GotoTop() => scrollView.Show((Element)gridContent.Children[0]);
}
