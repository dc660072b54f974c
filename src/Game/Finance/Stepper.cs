/*
 * Keeps a whole number from 0 to a given highest. A press goes through the Value setter, which
 * clamps, rewrites the text and switches the buttons, and then tells Changed; setting Value from
 * code tells nobody.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Finance;

/// <summary>A number between two buttons that lower and raise it.</summary>
internal sealed class Stepper : Row
{
    /// <summary>
    /// Not below 0, or Math.Clamp throws.
    /// </summary>
    private readonly int highest;
    private readonly IconButton less;
    private readonly IconButton more;
    private readonly Label number = new() { Style = Lettering.Score, Width = 110, TextAlign = Align.Center };

    public Stepper(int highest) : base(8)
    {
        this.highest = highest;
        Children = [less = Button("minus", -1), number, more = Button("plus", 1)];
        // Runs the setter once, so that text and buttons fit 0 from the start; it needs highest
        // and both buttons.
        Value = 0;
    }

    /// <summary>Told what the player has chosen.</summary>
    public Handlers<Action<int>> Changed { get; } = [];

    public int Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, highest);
            number.Text = $"{field}";
            (less.Interactable, more.Interactable) = (field > 0, field < highest);
        }
    }

    private IconButton Button(string icon, int step) => new(icon, () =>
    {
        Value += step;
        Changed.Tell(this, handler => handler(Value));
    }) { Weight = ButtonWeight.Outlined };
}
