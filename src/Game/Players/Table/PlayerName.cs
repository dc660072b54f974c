using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Table;

/// <summary>
/// Who a player is: his country's flag, his name, and below it what he is best at, or something else. Injured players have red
/// names, and the keeper a glove.
/// </summary>
public sealed class PlayerName : Row
{
    private readonly Flag flag = new();
    private readonly Label number = new() { Style = Lettering.Print with { Weight = FontWeight.Bold, LineHeight = 1 }, Active = false };
    private readonly Label name = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest };
    private readonly Image keeper = new() { Place = Place.TopRight(-10, -10, 26, 26), SpriteName = "speciality_wicketkeeper" };
    private readonly Label speciality = new() { Style = Lettering.Print, SmallestSize = Lettering.Smallest };

    public PlayerName() : base(spacing: 16)
    {
        Grow = 1;
        flag.Add(keeper);
        Add(new Column(horizontal: Align.Center) { Children = [flag, number] });
        Add(new Column { Grow = 1, Children = [name, speciality] });
    }

    /// <summary>The number on his shirt stands below the flag.</summary>
    public bool HasNumber
    {
        init => number.Active = value;
    }

    /// <summary>Last names with so many letters or more aren't written in capitals.</summary>
    public int LongName { get; init; } = PlayerUtils.LongName;

    /// <summary>Stands below the name instead of what he is best at.</summary>
    public Func<PlayerData, string>? Note { get; init; }

    public void Show(PlayerData player)
    {
        flag.Code = player.Nationality;
        name.Text = PlayerUtils.FormatName(player.FirstName, player.LastName, LongName);
        name.Style = Lettering.Medium with { Color = player.IsPlayerInjured(DataManager.Instance.ServerTime) ? ColorPalette.Font.red : Ink.Dark };
        keeper.Active = player.IsWicketKeeper(UserManager.Instance.CurrentSquadManager.ManipulateSquadData);
        number.Text = $"{player.ShirtNumber}";
        speciality.Active = player.HasSpeciality || Note is not null;
        if (speciality.Active) speciality.Text = Note?.Invoke(player) ?? SpecialityText.Of(player.GetSpecialty(DataManager.Instance.SpecialityData));
    }
}
