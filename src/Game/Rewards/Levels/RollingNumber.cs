using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>A number whose digits roll on to the next one, like those of a meter. Digits that stay the same stand still.</summary>
internal sealed class RollingNumber : Row
{
    public new const float Height = 200;
    private const float DigitWidth = 120;

    private readonly List<(Label Old, Label New)> rolling = [];

    public RollingNumber(int from, int to) : base(align: Align.Center)
    {
        ClipsChildren = true;
        var digits = $"{to}";
        foreach (var (old, next) in $"{from}".PadLeft(digits.Length).Zip(digits))
        {
            var (before, after) = (MakeDigit(old), MakeDigit(next));
            Add(new Element { Width = DigitWidth, Height = Height, Children = old == next ? [before] : [before, after] });
            if (old != next) rolling.Add((before, after));
        }
        Show(0);
    }

    public void Roll(float seconds) => Animate(seconds, Show, EaseType.easeOutBounce);

    private static Label MakeDigit(char digit) => new()
    {
        Place = Place.Fill, Text = $"{digit}", Style = Lettering.Hero with { Size = 170, Color = Ink.White }, TextAlign = Align.Center,
        VerticalAlign = Align.Center,
    };

    private void Show(float progress)
    {
        foreach (var (old, next) in rolling) (old.Position, next.Position) = (new(0, -Height * progress), new(0, Height * (1 - progress)));
    }
}
