using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Carrying;

/// <summary>The part of a page within which things are carried from one <see cref="CarrySpot"/> to another.</summary>
public abstract class CarryArea : Element, IEachFrame
{
    private readonly CarriedPicture picture = new();
    private readonly Dictionary<object, string?> refusals = [];
    private object? source, carried;
    private bool isByKeys;

    protected CarryArea() => Add(picture);

    public bool IsCarrying => source is not null;

    /// <summary>The place that something was picked up from, as <see cref="CarrySpot.Spot"/> has it.</summary>
    public object? Source => source;

    /// <summary>What something hangs over that is carried.</summary>
    private CarrySpot? Aim
    {
        get;
        set
        {
            if (field == value) return;
            foreach (var spot in new[] { field, value })
                if (spot.OrNull() is { IsShown: true } shown) Stage!.Picture.Invalidate(shown);
            field = value;
            picture.Note = value is null ? "" : isByKeys && IsSource(value) ? FindObstacle() : RefusalOf(value) ?? HintAt(value.Spot!);
        }
    }

    public CarryMark MarkOf(CarrySpot spot) =>
        source is null ? CarryMark.None
        : IsSource(spot) ? CarryMark.Source
        : RefusalOf(spot) is { } refusal ? refusal == "" ? CarryMark.None : CarryMark.Refused
        : spot == Aim ? CarryMark.Aimed
        : CarryMark.Allowed;

    public void PickUp(CarrySpot from, bool isByKeys)
    {
        refusals.Clear();
        (source, carried, this.isByKeys) = (from.Spot, ThingAt(from.Spot!), isByKeys);
        picture.Show(PictureOf(source!), isByKeys ? from : null);
        Redraw();
    }

    /// <summary>Where it can't stay, it flies back.</summary>
    public void PutDown(CarrySpot? at)
    {
        if (source is not { } from) return;
        // Whatever changed meanwhile, as by an answer of the server, counts.
        refusals.Clear();
        var isWelcome = at?.Spot is not null && Equals(ThingAt(from), carried) && RefusalOf(at) is null;
        (source, Aim) = (null, null);
        if (isWelcome) picture.Active = false;
        else picture.FlyTo(Shown(from));
        if (isWelcome) Carry(from, at!.Spot!);
        Redraw();
    }

    public virtual void EachFrame(float seconds)
    {
        if (!IsCarrying) return;
        if (isByKeys ? Stage!.Pointer.IsDown : Stage!.Pointer.Dragged is not CarrySpot) PutDown(null);
        else Aim = isByKeys ? Stage.Keyboard.Focused as CarrySpot : Stage.Pointer.Target?.Nearest<CarrySpot>();
    }

    /// <summary>Arrows lead from one allowed place to the next.</summary>
    internal bool KeyPressed(CarrySpot at, KeyPress press)
    {
        switch (press.Key)
        {
            case Key.Escape:
                var start = Shown(source!);
                PutDown(null);
                if (isByKeys) Stage!.Keyboard.FocusByKeys(start);
                break;
            case Key.Enter or Key.Space when isByKeys:
                PutDown(at);
                break;
            default:
                if (isByKeys && CarryPath.Next(this, at, press) is { } next) MoveTo(next);
                break;
        }
        return true;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        (source, Aim) = (null, null);
        picture.Active = false;
    }

    /// <inheritdoc cref="CarryArea{TSpot}.AreSame"/>
    protected abstract bool IsSame(object one, object other);

    /// <inheritdoc cref="CarryArea{TSpot}.Refusal"/>
    protected abstract string? WhyNot(object from, object to);

    /// <inheritdoc cref="CarryArea{TSpot}.Hint"/>
    protected abstract string HintAt(object spot);

    /// <inheritdoc cref="CarryArea{TSpot}.Thing"/>
    protected abstract object? ThingAt(object spot);

    protected abstract Element PictureOf(object spot);

    protected abstract void Carry(object from, object to);

    private bool IsSource(CarrySpot spot) => spot.Spot is { } place && IsSame(source!, place);

    private string? RefusalOf(CarrySpot spot)
    {
        if (spot.Spot is not { } to || IsSame(source!, to)) return "";
        if (!refusals.TryGetValue(to, out var refusal)) refusals[to] = refusal = WhyNot(source!, to);
        return refusal;
    }

    /// <summary>Keys lead only to places that take it. Where none does, the others say why.</summary>
    private string FindObstacle()
    {
        var refusals = All<CarrySpot>(includeHidden: false).Select(RefusalOf).ToList();
        return refusals.Contains(null) ? "" : refusals.Find(static refusal => refusal != "") ?? "";
    }

    private void MoveTo(CarrySpot spot)
    {
        Stage!.Keyboard.FocusByKeys(spot);
        picture.Holder = spot;
        Aim = spot;
    }

    private CarrySpot? Shown(object spot) => All<CarrySpot>(includeHidden: false).FirstOrDefault(shown => spot.Equals(shown.Spot));
}
