using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Profile;

/// <summary>One thing about a player: its name, a bar and a number. Some can be stepped up and down.</summary>
internal sealed class StateMeter : Row
{
    private const float ButtonSize = 56;

    private readonly Label name;
    private readonly Meter bar = new() { Grow = 1 };
    private readonly Label value = new() { Style = Lettering.Strong, SmallestSize = Lettering.Smallest, Width = 84, TextAlign = Align.End };
    private readonly IconButton? less;
    private readonly IconButton? more;

    /// <param name="hasRoom">For buttons, also where there are none: then all bars are alike.</param>
    /// <param name="step">Told 1 or -1.</param>
    public StateMeter(string key, bool hasRoom, Action<int>? step = null) : base(18)
    {
        Height = ButtonSize;
        Add(name = new Label { Text = Localize(key), Style = Lettering.Body, SmallestSize = Lettering.Smallest, Width = 150 });
        Add(bar);
        Add(value);
        if (!hasRoom) return;
        var buttons = Add(new Row(12) { Width = 2 * ButtonSize + 12 });
        if (step is null) return;
        buttons.Add(less = new IconButton("minus", () => step(-1), ButtonSize) { Weight = ButtonWeight.Outlined });
        buttons.Add(more = new IconButton("plus", () => step(1), ButtonSize) { Weight = ButtonWeight.Outlined });
    }

    public string Title
    {
        set => name.Text = value;
    }

    /// <param name="percent">Of the bar; also the number, unless there is a text.</param>
    public void Show(float percent, Fill? color = null, string? text = null)
    {
        bar.Value = percent / 100;
        if (color is { } fill) bar.BarFill = fill;
        value.Text = text ?? $"{MathF.Round(percent)}";
    }

    public void ShowSteps(int taken, int most)
    {
        if (less is null || more is null) return;
        less.Active = more.Active = taken > 0 || most > 0;
        less.Interactable = taken > 0;
        more.Interactable = taken < most;
    }
}
