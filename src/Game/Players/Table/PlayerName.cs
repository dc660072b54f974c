using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Table;

/// <summary>Who a player is: his country's flag, his name, and below it what he is best at.</summary>
public sealed class PlayerName : Row
{
    private readonly Flag flag = new();
    private readonly Label name = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest };
    private readonly Label speciality = new() { Style = Lettering.Print, SmallestSize = Lettering.Smallest };

    public PlayerName() : base(spacing: 16)
    {
        Grow = 1;
        Add(flag);
        Add(new Column { Grow = 1, Children = [name, speciality] });
    }

    public void Show(PlayerData player)
    {
        flag.Code = player.Nationality;
        name.Text = PlayerUtils.GetShortName(player);
        speciality.Text = player.HasSpeciality ? SpecialityText.Of(player.GetSpecialty(DataManager.Instance.SpecialityData)) : "–";
    }
}
