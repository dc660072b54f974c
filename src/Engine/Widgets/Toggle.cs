using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Widgets;

/// <summary>Is on or off, and changes when it is clicked. In a <see cref="ToggleGroup"/> only one is on.</summary>
public class Toggle : Control, IClickHandler
{
    private bool isOn;

    /// <summary>Told each real change, also one made by code.</summary>
    public Handlers<Action<bool>> Changed { get; } = [];

    public bool IsOn
    {
        get => isOn;
        set => Set(value, silently: false);
    }

    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Leave(this);
            field = value;
            field?.Join(this);
        }
    }

    /// <summary>Shown while it is on, as a tick is.</summary>
    public Element? OnFace
    {
        get;
        init => field = AddFace(value, isOn);
    }

    /// <summary>Shown while it is off.</summary>
    public Element? OffFace
    {
        get;
        init => field = AddFace(value, !isOn);
    }

    /// <summary>Changes it and, in a group, the others without telling anybody.</summary>
    public void SetSilently(bool on) => Set(on, silently: true);

    void IClickHandler.Clicked(PointerEvent pointer)
    {
        if (!AcceptsInput) return;
        MakeSound();
        IsOn = !IsOn;
    }

    protected override void OnDestroyed()
    {
        Group = null;
        base.OnDestroyed();
    }

    /// <summary>Brings the looks in line with the state.</summary>
    protected virtual void ShowState()
    {
        if (OnFace is { } on) on.Active = isOn;
        if (OffFace is { } off) off.Active = !isOn;
        Redraw();
    }

    internal void Switch(bool on)
    {
        isOn = on;
        ShowState();
    }

    /// <summary>All toggles of the group stand right before the first handler hears of it.</summary>
    private void Set(bool on, bool silently)
    {
        if (isOn == on || !on && Group is { AllowsNone: false } && Group.Chosen == this) return;
        var last = on ? Group?.Chosen : null;
        last?.Switch(false);
        Switch(on);
        if (silently) return;
        last?.Tell();
        Tell();
    }

    private void Tell()
    {
        var told = isOn;
        Changed.Tell(this, handler => handler(told));
    }

    private Element? AddFace(Element? face, bool shown)
    {
        if (face is null) return null;
        face.Active = shown;
        return Add(face);
    }
}
