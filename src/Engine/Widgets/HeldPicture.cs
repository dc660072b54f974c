using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Widgets;

/// <summary>What the player carries, as he sees it: while active, it hangs from the pointer above everything else.</summary>
public class HeldPicture : Element, IEachFrame
{
    public HeldPicture()
    {
        Order = int.MaxValue;
        IgnoresPointer = MovesAlone = true;
        Active = InFlow = false;
    }

    public void EachFrame(float seconds) => Follow();

    protected override void OnShown()
    {
        base.OnShown();
        Follow();
    }

    /// <summary>When what is carried goes away with its page, nobody puts it down.</summary>
    protected override void OnHidden()
    {
        base.OnHidden();
        Active = false;
    }

    private void Follow() => WorldPosition = Stage!.Pointer.WorldPosition;
}
