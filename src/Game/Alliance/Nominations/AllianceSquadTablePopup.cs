using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>All players of the alliance's squad, with the clubs that have lent them.</summary>
internal sealed class AllianceSquadTablePopup : BasePopup
{
    public AllianceSquadTablePopup()
    {
        var table = new AllianceSquadTableUI { Height = 640 };
        table.PopulatePlayerTable();
        Frame = new PopupFrame(Localize("al_who_lends"), width: 1300) { Padding = new Insets(0), Body = [table] };
    }
}
