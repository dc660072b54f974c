using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live;

/// <summary>A side on the score board: its emblem, its name in short, and whether it bats.</summary>
internal sealed class BoardSide : Row
{
    private readonly ClubEmblem emblem = new(76);
    private readonly Label name = new() { Style = Lettering.Page with { Size = 36, LineHeight = 0.85f }, SmallestSize = Lettering.Smallest };
    private readonly Label role = new() { Style = Lettering.Small with { Color = Ink.Mint, Weight = FontWeight.Regular }, SmallestSize = Lettering.Smallest };

    private ClubData? club;

    public BoardSide(string role) : base(12)
    {
        Children = [emblem, new Column { Children = [name, this.role] }];
        this.role.Text = role;
    }

    public void Show(LiveSideScore side)
    {
        if (club == side.Club) return;
        club = side.Club;
        emblem.Club = side.Club.GetClubInfoData();
        name.Text = ShortName.Of(side.Club.Name);
    }
}
