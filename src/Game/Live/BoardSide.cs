using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Live;
using SkiaSharp;

namespace Quendrix.Game.Live;

/// <summary>A side on the score board: its emblem and name in short, whether it bats, its score, and what it has to reach.</summary>
internal sealed class BoardSide : Panel
{
    public const float Corner = 16;

    public static readonly SKColor Ground = 0xD004120E;

    private readonly ClubEmblem emblem = new(44);
    private readonly Label name = new() { Style = Lettering.Page with { Size = 34, LineHeight = 0.85f }, SmallestSize = Lettering.Smallest };
    private readonly Label role = new() { Style = Lettering.Small with { Color = Ink.Mint, Weight = FontWeight.Regular }, SmallestSize = Lettering.Smallest };
    private readonly Label target = new() { Style = Lettering.Strong with { Color = Ink.Gold }, SmallestSize = Lettering.Smallest, Active = false };
    private readonly BoardScore score = new();

    private ClubData? club;

    public BoardSide()
    {
        Fill = Ground;
        Radius = Corner;
        Flow = new ColumnFlow { Padding = new Insets(10), Spacing = 8 };
        Children = [new Row(6) { Children = [emblem, new Column { Grow = 1, Children = [name, role] }] }, score, target];
    }

    /// <param name="hasBatted">Before its innings a side has nothing to show.</param>
    public void Show(LiveSideScore side, ClubData rival, bool isBatting, bool hasBatted = true, int extras = 0, int? toReach = null)
    {
        role.Text = Localize(isBatting ? "side_batting" : "side_bowling");
        score.Active = hasBatted;
        score.Show(side, extras, isLarge: isBatting);
        target.Active = toReach is not null;
        target.Text = $"{Localize("target")} {toReach}";
        if (club == side.Club) return;
        club = side.Club;
        emblem.Club = side.Club.GetClubInfoData();
        name.Text = ShortName.Of(side.Club.Name, rival.Name);
    }
}
