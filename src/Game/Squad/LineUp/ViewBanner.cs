using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>Says for a moment what the shirts show now.</summary>
internal sealed class ViewBanner : Panel
{
    private const float Seconds = 0.4f;
    private const float SecondsToRead = 1;

    private readonly Label text = new() { Style = Lettering.Strong with { Color = Ink.White } };

    public ViewBanner()
    {
        Place = Place.At(0.5f, 0, float.NaN, 60);
        Fill = Surface.DarkFoot;
        Radius = 30;
        IgnoresPointer = true;
        Opacity = 0;
        Flow = new RowFlow { Padding = new Insets(28, 0) };
        Add(text);
    }

    public void Show(string text)
    {
        this.text.Text = text;
        Opacity = 1;
        Animate(Seconds, progress => Opacity = 1 - progress, EaseType.easeInOutQuad, delay: SecondsToRead, property: nameof(Opacity));
    }
}
