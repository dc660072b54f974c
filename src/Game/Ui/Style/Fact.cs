using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>A name and its value beside it, as in "Wage 9.2K".</summary>
public sealed class Fact : Row
{
    /// <summary>So that the value isn't taken for part of what follows it.</summary>
    private static readonly Insets RoomBehind = new(0, 0, 16, 0);

    private readonly Label value;

    public Fact(string name, string value = "") : base(spacing: 14, RoomBehind)
    {
        Add(new Label { Text = name, Style = Lettering.Body with { Color = Ink.Soft } });
        Add(this.value = new Label { Text = value, Style = Lettering.Strong });
    }

    public string Value
    {
        get => value.Text;
        set => this.value.Text = value;
    }
}
