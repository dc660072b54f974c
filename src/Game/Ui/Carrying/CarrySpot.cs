using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Ui.Carrying;

/// <summary>
/// A place from which something can be carried to others below the same <see cref="CarryArea"/>, or to which it can be brought.
/// It is held or pulled by the pointer, or picked up with the space bar; Enter does that too where there is nothing to click.
/// </summary>
public class CarrySpot : Button, IDragHandler, IKeyHandler
{
    private const float LineWidth = 4;

    /// <summary>They stand still while something on them is held.</summary>
    private ScrollRectSnap? heldPages;

    /// <summary>What the area's rule knows this place by; null: it takes no part.</summary>
    public object? Spot { get; set; }

    /// <summary>Nothing is here to be picked up.</summary>
    public bool IsVacant { get; set; }

    public bool IsCarried => Spot is not null;

    public bool IsGripped { get; private set; }

    public override bool CanTakeFocus => IsClickable || CanPickUp || Mark != CarryMark.None;

    public CarryMark Mark => Area?.MarkOf(this) ?? CarryMark.None;

    /// <summary>A click does something here.</summary>
    protected virtual bool IsClickable => Clicked.Any();

    private CarryArea? Area => Spot is null ? null : Nearest<CarryArea>();

    private bool CanPickUp => !IsVacant && Area is not null && AcceptsInput;

    public override void Click()
    {
        if (IsClickable) base.Click();
    }

    public virtual bool TakesDrag(Vector2 movement) => CanPickUp;

    /// <summary>What is pulled from here is picked up, and doesn't turn the page.</summary>
    public override void Pressed(PointerEvent pointer)
    {
        base.Pressed(pointer);
        IsGripped = pointer.Target is CarryGrip;
        if (CanPickUp) Hold(Nearest<ScrollRectSnap>());
    }

    public override void Released(PointerEvent pointer)
    {
        base.Released(pointer);
        Hold(null);
    }

    public void DragStarted(PointerEvent pointer) => Area?.PickUp(this, isByKeys: false);

    public void DragEnded(PointerEvent pointer) => Area?.PutDown(pointer.Target?.Nearest<CarrySpot>());

    public bool KeyPressed(KeyPress press)
    {
        if (Area is not { } area) return false;
        if (area.IsCarrying) return area.KeyPressed(this, press);
        if (!CanPickUp || press.Key != Key.Space && (press.Key != Key.Enter || IsClickable)) return false;
        area.PickUp(this, isByKeys: true);
        return true;
    }

    /// <summary>Whoever is gone hears of no release.</summary>
    protected override void OnHidden()
    {
        Hold(null);
        base.OnHidden();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        if (Mark is not CarryMark.None and var mark) DrawMark(canvas, size, mark);
    }

    protected virtual void DrawMark(SKCanvas canvas, Vector2 size, CarryMark mark)
    {
        if (LookOf(mark) is { } look) Draw(canvas, look with { Radius = Radius }, new SKRect(0, 0, size.X, size.Y));
    }

    private void Hold(ScrollRectSnap? pages)
    {
        heldPages?.IsLocked = false;
        heldPages = pages;
        heldPages?.IsLocked = true;
    }

    private static PanelLook? LookOf(CarryMark mark) => mark switch
    {
        CarryMark.Source => PanelLook.None with { Fill = Surface.Track.WithAlpha(0x80) },
        CarryMark.Allowed => PanelLook.None with { Fill = Surface.Green.WithAlpha(0x2C) },
        CarryMark.Aimed => PanelLook.None with { Fill = Surface.Green.WithAlpha(0x50), BorderColor = Surface.Green, BorderWidth = LineWidth },
        _ => null,
    };
}
