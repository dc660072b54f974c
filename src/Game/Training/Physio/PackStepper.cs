using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Physio;

/// <summary>A number of packs with a button for one less and one for one more.</summary>
public sealed class PackStepper : Row
{
    private readonly IconButton minusButton;
    private readonly IconButton plusButton;
    private readonly Label restAmountText = new() { Style = Lettering.Strong, Width = 56, TextAlign = Align.Center };

    /// <param name="step">Told 1 or -1.</param>
    public PackStepper(Action<int> step) : base(6)
    {
        minusButton = new IconButton("minus", () => step(-1), size: 48) { Weight = ButtonWeight.Outlined };
        plusButton = new IconButton("plus", () => step(1), size: 48) { Weight = ButtonWeight.Outlined };
        Children = [minusButton, restAmountText, plusButton];
    }

    public void Show(int packs, int most)
    {
        restAmountText.Text = $"{packs}";
        minusButton.Interactable = packs > 0;
        plusButton.Interactable = packs < most;
    }
}
