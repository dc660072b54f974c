using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Engine.Tests;

/// <summary>A button without looks that counts its clicks.</summary>
public sealed class PlainButton : Panel, IClickHandler, IFocusable
{
    public PlainButton(string text, float x = 0, float y = 0)
    {
        Place = Place.TopLeft(x, y, 200, 60);
        Children = [new Label { Text = text }];
    }

    public int Clicks { get; private set; }

    public void Clicked(PointerEvent pointer) => Clicks++;

    public void FocusChanged(bool focused)
    {
    }
}
