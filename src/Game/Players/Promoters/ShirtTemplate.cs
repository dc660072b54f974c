using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Promoters;

/// <summary>A player on his way to a slot.</summary>
internal sealed class ShirtTemplate : Panel
{
    public ShirtTemplate(PlayerData player)
    {
        Look = new PanelLook { Fill = Surface.Head, Radius = 18, Shadow = Surface.CardShadow };
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(18, 10) };
        Children =
        [
            new JerseyImage { Width = 64, Height = 64, IsOwn = true, Number = player.ShirtNumber },
            new Label { Text = PlayerUtils.GetShortName(player), Style = Lettering.Strong },
        ];
    }
}
