using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Carrying;

/// <inheritdoc/>
/// <typeparam name="TSpot">What the places are known by; equal ones are the same place.</typeparam>
public sealed class CarryArea<TSpot> : CarryArea where TSpot : notnull
{
    /// <summary>
    /// Why something can't go from one place to another, in a few words. Null: it can. Empty: the two have nothing to do with each other.
    /// </summary>
    public required Func<TSpot, TSpot, string?> Refusal { get; init; }

    /// <summary>Told where something was put down that may be there.</summary>
    public required Action<TSpot, TSpot> Carried { get; init; }

    /// <summary>What hangs from the pointer for something picked up here.</summary>
    public required Func<TSpot, Element> Picture { get; init; }

    /// <summary>What is at a place. If that is something else by the time the player puts down what he has picked up there, nothing moves.</summary>
    public Func<TSpot, object?> Thing { get; init; } = static spot => spot;

    /// <summary>What a place that takes it is called, for those that don't say so themselves.</summary>
    public Func<TSpot, string> Hint { get; init; } = static _ => "";

    /// <summary>Two spots stand for one place, as a player does on the field and in a list. Nothing is carried from one to the other.</summary>
    public Func<TSpot, TSpot, bool> AreSame { get; init; } = EqualityComparer<TSpot>.Default.Equals;

    protected override bool IsSame(object one, object other) => AreSame((TSpot)one, (TSpot)other);

    protected override string? WhyNot(object from, object to) => Refusal((TSpot)from, (TSpot)to);

    protected override string HintAt(object spot) => Hint((TSpot)spot);

    protected override object? ThingAt(object spot) => Thing((TSpot)spot);

    protected override Element PictureOf(object spot) => Picture((TSpot)spot);

    protected override void Carry(object from, object to) => Carried((TSpot)from, (TSpot)to);
}
