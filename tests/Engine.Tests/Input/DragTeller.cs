using Quendrix.Engine.Input;

namespace Quendrix.Engine.Tests.Input;

/// <summary>Can be dragged and dropped on too, like a player's shirt.</summary>
internal sealed class DragTeller(List<string> log) : PressTeller(log), IDragHandler, IDropHandler, IHoverHandler
{
    public void DragStarted(PointerEvent pointer) => Tell("drag started");

    public void DragEnded(PointerEvent pointer) => Tell("drag ended");

    public void Dropped(PointerEvent pointer) => Tell("dropped");

    public void PointerEntered(PointerEvent pointer) => Tell("entered");

    public void PointerExited(PointerEvent pointer) => Tell("exited");
}
