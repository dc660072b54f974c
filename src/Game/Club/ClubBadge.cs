using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Club;

/// <summary>A club's emblem with its name beside it, and a note below, as who runs it.</summary>
public sealed class ClubBadge : Row
{
    private readonly ClubEmblem emblem;
    private readonly RowName name = new(Lettering.Medium);
    private readonly RowName note = new(Lettering.Small) { Active = false };

    public ClubBadge(float emblemSize = 48) : base(16)
    {
        (Width, Grow) = (0, 1);
        Children = [emblem = new ClubEmblem(emblemSize), new Column(4) { Width = 0, Grow = 1, Children = [name, note] }];
    }

    public void Show(ClubInfoData club, string noteText = "")
    {
        (emblem.Club, name.Text, note.Text) = (club, club.Name ?? "", noteText);
        note.Active = noteText.Length > 0;
    }

    /// <summary>A column of them; it takes the room that the others leave.</summary>
    public static TableColumn<T> Column<T>(string title, Func<T, ClubInfoData> club, Func<T, string>? note = null) =>
        TableColumn<T>.Of(title, 0, static () => new ClubBadge(),
            (badge, item) => badge.Show(club(item), note?.Invoke(item) ?? "")) with { Align = Align.Start };
}
