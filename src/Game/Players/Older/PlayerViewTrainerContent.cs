using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Older;

/// <summary>What a player's skills would be with more stars, or with fewer.</summary>
internal sealed class PlayerViewTrainerContent : Column
{
    private const float Step = 0.2f;

    private readonly PlayerData player;
    private readonly Slider starSlider = new() { Min = 1, Max = 5, Grow = 1 };
    private readonly Stars starImages = new(36);
    private readonly Label starPoint = new() { Style = Lettering.Strong, Width = 90 };
    private readonly IconButton decreaseButton;
    private readonly IconButton increaseButton;
    private readonly List<(string Skill, Label Text)> compareTexts = [];

    public PlayerViewTrainerContent(PlayerData player) : base(24, new Insets(36, 28))
    {
        this.player = player;
        decreaseButton = new IconButton("minus", () => starSlider.Value -= Step) { Weight = ButtonWeight.Outlined };
        increaseButton = new IconButton("plus", () => starSlider.Value += Step) { Weight = ButtonWeight.Outlined };
        Children =
        [
            new Row(20) { Children = [starImages, starPoint, decreaseButton, starSlider, increaseButton] },
            new Row(28, vertical: Align.Stretch)
            {
                Grow = 1, Children =
                [
                    Table("batting", QualityUtil.BattingGroup), Table("fielding", QualityUtil.FieldingGroup),
                    Table("bonus_fitness", QualityUtil.PhysicalGroup),
                ],
            },
        ];
        starSlider.SetSilently(OwnStars);
        starSlider.Changed.Add(_ => SetStarSlider());
        SetStarSlider();
    }

    private static QualityUtil Quality => DataManager.Instance.Quality;

    private float OwnStars => Quality.GetCAPercentValue(player.CA) / Quality.QualityStarPercentRange;

    private void SetStarSlider()
    {
        var stars = starSlider.Value;
        starImages.Value = (int)stars;
        starPoint.Text = FormattableString.Invariant($"({stars:0.00})");
        decreaseButton.Interactable = stars > starSlider.Min;
        increaseButton.Interactable = stars < starSlider.Max;
        var growth = MathF.Round(Quality.GetCAFromPercent(stars * Quality.QualityStarPercentRange) / player.CA, 3);
        foreach (var (skill, text) in compareTexts)
        {
            text.Text = Percent(skill, growth);
            text.Style = Lettering.Strong with { Color = growth < 1 ? ColorPalette.Font.notice_red : Ink.Green };
        }
    }

    private Panel Table(string name, IEnumerable<string> skills) => new()
    {
        Width = 0, Grow = 1, Fill = Surface.Head, Radius = 18, Flow = new ColumnFlow { Spacing = 16, Padding = new Insets(18, 20) },
        Children = [new Label { Text = Localize(name), Style = Lettering.Strong }, .. skills.Select(MakeRow)],
    };

    private Row MakeRow(string skill)
    {
        var compared = new Label { Width = 96, TextAlign = Align.End };
        compareTexts.Add((skill, compared));
        return new Row(8)
        {
            Children =
            [
                new Label { Text = SkillText.Of(skill), Style = Lettering.Body, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 },
                new Label { Text = Percent(skill, growth: 1), Style = Lettering.Body }, compared,
            ],
        };
    }

    private string Percent(string skill, float growth)
    {
        var ability = player.Attributes.GetValueOrDefault(skill) * player.Attributes.Count * growth;
        return FormattableString.Invariant($"{Math.Max(0, Quality.GetCAPercentValue(ability)):0.0}%");
    }
}
