using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Table;

/// <summary>Who a player is: his country's flag, his name, and below it what he is best at. Who is injured has a red name, and the keeper a glove.</summary>
public sealed class PlayerName : Row
{
    private readonly Flag flag = new();
    private readonly Label name = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest };
    private readonly Image keeper = new() { Width = 26, Height = 26, SpriteName = "speciality_wicketkeeper" };
    private readonly Label speciality = new() { Style = Lettering.Print, SmallestSize = Lettering.Smallest };

    public PlayerName() : base(spacing: 16)
    {
        Grow = 1;
        Add(flag);
        Add(new Column { Grow = 1, Children = [new Row(8) { Children = [name, keeper] }, speciality] });
    }

    public bool HasNumber { get; init; }

    public void Show(PlayerData player)
    {
        flag.Code = player.Nationality;
        name.Text = PlayerUtils.GetShortName(player);
        name.Style = Lettering.Medium with { Color = player.IsPlayerInjured(DataManager.Instance.ServerTime) ? ColorPalette.Font.red : Ink.Dark };
        keeper.Active = player.IsWicketKeeper(UserManager.Instance.CurrentSquadManager.ManipulateSquadData);
        speciality.Text = Describe(player);
    }

    private string Describe(PlayerData player)
    {
        var best = player.HasSpeciality ? SpecialityText.Of(player.GetSpecialty(DataManager.Instance.SpecialityData)) : null;
        if (!HasNumber) return best ?? "–";
        return best is null ? $"{player.ShirtNumber}" : $"{player.ShirtNumber} · {best}";
    }
}
