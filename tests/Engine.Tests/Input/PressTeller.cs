using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;

namespace Quendrix.Engine.Tests.Input;

/// <summary>Can be pressed and clicked, and writes it down.</summary>
internal class PressTeller(List<string> log) : Panel, IPressHandler, IClickHandler
{
    public void Pressed(PointerEvent pointer) => Tell("pressed");

    public void Released(PointerEvent pointer) => Tell("released");

    public void Clicked(PointerEvent pointer) => Tell("clicked");

    protected void Tell(string what) => log.Add($"{Name} {what}");
}
