using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>A name, a bar and a number, from 0 to 100: one line of a player's skills.</summary>
public sealed class SkillMeter : Row
{
    private readonly Meter bar = new() { Grow = 1 };
    private readonly Label number = new() { Style = Lettering.Strong, Width = 56, TextAlign = Align.End };

    public SkillMeter(string name, float value = 0) : base(spacing: 22)
    {
        Add(new Label { Text = name, Style = Lettering.Body, SmallestSize = Lettering.Smallest, Width = 170 });
        Add(bar);
        Add(number);
        Value = value;
    }

    public float Value
    {
        get => bar.Value * 100;
        set
        {
            bar.Value = value / 100;
            number.Text = $"{(int)value}";
        }
    }
}
