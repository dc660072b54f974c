using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Training;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Squad;

/// <summary>How well the club's squad is prepared for its next match, and what would help.</summary>
public sealed class PreparationGroup : Row, IShowsModel
{
    private readonly Meter bar = new() { Grow = 1 };
    private readonly Label percent = new() { Style = Lettering.Strong };
    private readonly IconButton infoButton;

    public PreparationGroup() : base(spacing: 18)
    {
        Add(new Label { Text = Localize("preparation_level"), Style = Lettering.Medium });
        Add(bar);
        Add(percent);
        Add(infoButton = new IconButton("info", OpenPopup, size: 56) { Weight = ButtonWeight.Outlined });
    }

    public void ShowModel()
    {
        var percentage = (int)MathF.Round(TrainingManager.CalculatePreparationLevel(UserManager.Instance.SquadData).Level);
        bar.Value = percentage / 100f;
        percent.Text = $"{percentage}%";
    }

    private void OpenPopup() => UIManager.inst!.Show(new PreparationPopup(infoButton));
}
