using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Older;

/// <summary>One of the club's bonuses. Its bar fills to what the training has made of it, and begins anew with each level.</summary>
internal sealed class DrillNodeGroup : Column
{
    private const float Seconds = 1;

    private readonly Meter bar = new(14);
    private readonly float valueBefore;
    private readonly float valueAfter;

    public DrillNodeGroup(string name, TrainingBonusLevelData before, TrainingBonusLevelData after) : base(6)
    {
        (valueBefore, valueAfter) = (ValueOf(before), ValueOf(after));
        Name = name;
        Children =
        [
            new Row(10)
            {
                Children =
                [
                    new Image { Width = 34, Height = 34, SpriteName = $"bonus_{name}".ToLowerInvariant() },
                    new Label
                    {
                        Text = Localize($"bonus_{name}".ToLowerInvariant()), Style = Lettering.Note, SmallestSize = Lettering.Smallest, Width = 0,
                        Grow = 1,
                    },
                    new Label { Text = $"{after.Bonus}%", Style = Lettering.Strong },
                ],
            },
            bar,
        ];
    }

    /// <summary>What the bar shows of a value: whole levels are behind it.</summary>
    public static float FillOf(float value) => value - MathF.Floor(value);

    protected override void OnShown()
    {
        base.OnShown();
        Animate(Seconds, progress => bar.Value = FillOf(valueBefore + (valueAfter - valueBefore) * progress));
    }

    private static float ValueOf(TrainingBonusLevelData bonus) => bonus.Level + bonus.PercentXP / 100;
}
