using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>How fit a player is: a bar in the colour of his condition, and the percent.</summary>
public sealed class ConditionMeter : Row
{
    private readonly Meter bar = new(14) { Width = 110 };
    private readonly Label percent = new() { Style = Lettering.Print, Width = 48 };

    public ConditionMeter() : base(spacing: 6)
    {
        Add(bar);
        Add(percent);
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
