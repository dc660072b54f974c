using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>How fit a player or a squad is: a bar in the colour of the condition, and the percent.</summary>
public sealed class ConditionMeter : Row
{
    private readonly Meter bar;
    private readonly Label percent;

    public ConditionMeter() : this(6, new Meter(14) { Width = 110 }, new Label { Style = Lettering.Print, Width = 48 })
    {
    }

    /// <summary>A large one, as wide as its place.</summary>
    public ConditionMeter(TextStyle style) : this(18, new Meter { Grow = 1 }, new Label { Style = style })
    {
    }

    private ConditionMeter(float spacing, Meter bar, Label percent) : base(spacing)
    {
        (this.bar, this.percent) = (bar, percent);
        Children = [bar, percent];
    }

    /// <summary>From 0 to 100.</summary>
    public float Percent
    {
        get => bar.Value * 100;
        set
        {
            bar.Value = value / 100;
            bar.BarFill = ColorPalette.Condition(value);
            percent.Text = $"{(int)value}%";
        }
    }
}
