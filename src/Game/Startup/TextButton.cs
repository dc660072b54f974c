using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Startup;

/// <summary>A plain button until the real ones are here.</summary>
public sealed class TextButton : Panel, IClickHandler, IFocusable
{
    private readonly Action click;

    public TextButton(string text, Action click)
    {
        this.click = click;
        Height = 60;
        Radius = 16;
        Fill = new Fill(0xFF12B84A, 0xFF009A33);
        Flow = new RowFlow { Padding = new Insets(30, 0) };
        Add(new Label { Text = text, Style = Lettering.Strong with { Color = Ink.White } });
    }

    public void Clicked(PointerEvent pointer) => click();

    public void FocusChanged(bool focused) => Redraw();
}
