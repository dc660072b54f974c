using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training.Physio;

/// <summary>How a player is, and how the packs that are chosen for him would leave him.</summary>
internal sealed class TreatmentEffect : Row
{
    private readonly Meter bar = new(16) { Width = 150 };
    private readonly Label text = new() { Style = Lettering.Note, SmallestSize = Lettering.Smallest };
    private readonly Label after = new() { Style = Lettering.Strong with { Color = Ink.Green }, SmallestSize = Lettering.Smallest };

    public TreatmentEffect() : base(14)
    {
        Width = 400;
        Children = [bar, text, after];
    }

    public void Show(Treatment treatment, PlayerData player, int packs)
    {
        var value = treatment.GetValue(player, packs);
        bar.Value = value / 100f;
        bar.BarFill = ColorPalette.Condition(value);
        text.Text = treatment.GetText(player, 0);
        after.Text = packs > 0 ? $"→ {treatment.GetText(player, packs)}" : "";
    }
}
