using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Squad.Older;

/// <summary>How well the squad's fielders cover the field, direction by direction.</summary>
public sealed class FieldZonesPopup : BasePopup
{
    private const float FieldHeight = 720;

    private readonly SquadFieldZone zones = new();
    private readonly FormationChoice formations = new() { IsPowerPlay = true };

    public FieldZonesPopup()
    {
        formations.Changed.Add(_ => Show());
        Frame = new PopupFrame(Localize("field_cover"), width: 900)
        {
            Body =
            [
                new Column(24, horizontal: Align.Center)
                {
                    Children = [new CricketField { Width = FieldHeight * CricketField.Proportion, Height = FieldHeight, Children = [zones] }, formations],
                },
            ],
        };
        Show();
    }

    private void Show() => zones.Occupied = UserManager.Instance.SquadData.LineUp.Where(static slot => slot.Role == SquadRole.Lineup)
        .Select(slot => slot.PositionIn(formations.IsPowerPlay)).OfType<string>().ToHashSet();
}
