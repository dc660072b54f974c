using System.Numerics;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Ui.Pages;

/// <summary>A dot larger to the pointer than to the eye.</summary>
internal sealed class PageDot : Button
{
    public PageDot(int number, Action<int> open)
    {
        Name = $"PageDot{number}";
        Number = number;
        Size = new Vector2(28, 32);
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
            Redraw();
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        using var paint = new SKPaint { IsAntialias = true, Color = IsOn ? Surface.Progress.To : Ink.Mint.WithAlpha(90) };
        canvas.DrawCircle(size.X / 2, size.Y / 2, IsOn ? 7 : 5, paint);
    }
}
