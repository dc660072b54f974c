using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>The name of something to enter, and below it what takes it: an input field, a drop-down, a slider.</summary>
public sealed class Field : Column
{
    private readonly Label problem = new() { Style = Lettering.Note with { Color = ColorPalette.Font.notice_red }, Wraps = true, Active = false };

    public Field(string name, Element control) : base(spacing: 6)
    {
        Add(new Label { Text = name, Style = Lettering.Note });
        Add(control);
        Add(problem);
    }

    /// <summary>What can be entered, where that isn't plain.</summary>
    public string Hint
    {
        init => Add(new Label { Text = value, Style = Lettering.Small, Wraps = true }).Index = 2;
    }

    /// <summary>What is wrong with the entry; empty when it is right.</summary>
    public string Problem
    {
        get => problem.Text;
        set
        {
            problem.Text = value;
            problem.Active = value.Length > 0;
        }
    }
}
