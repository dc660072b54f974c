using Quendrix.Engine.Input;

namespace Quendrix.Engine.Widgets;

/// <summary>Does something when it is clicked, by the pointer or by a key.</summary>
public class Button : Control, IClickHandler
{
    public Handlers<Action> Clicked { get; } = [];

    /// <summary>As if the player had clicked it; nothing happens when he couldn't.</summary>
    public virtual void Click()
    {
        if (!AcceptsInput) return;
        MakeSound();
        Clicked.Tell(this, static handler => handler());
    }

    void IClickHandler.Clicked(PointerEvent pointer) => Click();
}
