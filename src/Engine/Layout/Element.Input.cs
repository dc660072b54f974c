namespace Quendrix.Engine.Layout;

public partial class Element
{
    /// <summary>This element can be the topmost one under the pointer. Plain containers let it through.</summary>
    public bool CatchesPointer { get; set; }

    /// <summary>The pointer passes through this element and all below it.</summary>
    public bool IgnoresPointer { get; set; }

    /// <summary>False: controls here and below don't react, and look so.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            OnInteractableChanged();
            Redraw();
        }
    } = true;

    /// <summary>This element and all above it are interactable.</summary>
    public bool AcceptsInput => Interactable && (ParentElement?.AcceptsInput ?? true);

    /// <summary>While shown, the Tab key stays inside: for popups and open lists.</summary>
    public bool HoldsFocus { get; set; }

    /// <summary>For what looks different then, beyond fading.</summary>
    protected virtual void OnInteractableChanged()
    {
    }
}
