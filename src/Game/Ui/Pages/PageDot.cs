using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Ui.Pages;

/// <summary>Opens a sub-page: its name, or a dot that is larger to the pointer than to the eye.</summary>
internal sealed class PageDot : Button
{
    /// <summary>Beside its name.</summary>
    public const float Margin = 10;

    private const float DotWidth = 28;

    private static readonly TextStyle Off = Lettering.Note with { Color = Ink.Mint };
    private static readonly TextStyle On = Lettering.Note with { Color = Ink.White, Weight = FontWeight.Bold };

    private readonly Label label = new() { Style = Off };

    public PageDot(int number, Action<int> open)
    {
        Flow = new RowFlow { Padding = new Insets(Margin, 0) };
        Add(label);
        Name = $"PageDot{number}";
        Number = number;
        Size = new Vector2(DotWidth, 32);
        Radius = 8;
        Clicked.Add(() => open(number));
    }

    public int Number { get; }

    public bool IsOn
    {
        get;
        set
        {
            field = value;
            label.Style = value ? On : Off;
            Redraw();
        }
    }

    /// <summary>Empty: a dot.</summary>
    public string Text
    {
        set
        {
            label.Text = value;
            label.Active = value.Length > 0;
            Width = label.Active ? float.NaN : DotWidth;
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        using var paint = new SKPaint { IsAntialias = true, Color = IsOn ? Surface.Progress.To : Ink.Mint.WithAlpha(90) };
        if (!label.Active) canvas.DrawCircle(size.X / 2, size.Y / 2, IsOn ? 7 : 5, paint);
        else if (IsOn) canvas.DrawRoundRect(Margin, size.Y - 4, size.X - 2 * Margin, 4, 2, 2, paint);
    }
}
