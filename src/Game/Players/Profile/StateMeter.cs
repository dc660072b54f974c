using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Players.Profile;

/// <summary>One thing about a player: its name, a bar and a number. Some can be stepped up and down.</summary>
internal sealed class StateMeter : Row
{
    private const float ButtonSize = 56;
    private const float GlideSeconds = 0.3f;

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
    /// <param name="color">What each percent looks like.</param>
    /// <param name="glides">The eye can follow the bar there.</param>
    public void Show(float percent, Func<float, SKColor>? color = null, string? text = null, bool glides = false)
    {
        var from = bar.Value * 100;
        StopTweens();
        if (glides) Animate(GlideSeconds, progress => Paint(float.Lerp(from, percent, progress)), EaseType.linear);
        else Paint(percent);

        void Paint(float shown)
        {
            bar.Value = shown / 100;
            if (color is not null) bar.BarFill = color(shown);
            value.Text = text ?? $"{MathF.Round(shown)}";
        }
    }

    public void ShowSteps(int taken, int most)
    {
        if (less is null || more is null) return;
        less.Active = more.Active = taken > 0 || most > 0;
        less.Interactable = taken > 0;
        more.Interactable = taken < most;
    }
}
