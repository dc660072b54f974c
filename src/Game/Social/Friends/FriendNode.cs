using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Friends;

/// <summary>A manager with his club, and whether he is in the same alliance.</summary>
internal sealed class FriendNode : Row
{
    private readonly ClubEmblem emblem = new(52);
    private readonly ProfilePicture picture = new();
    private readonly RowName manager = new(Lettering.Medium);
    private readonly Image allianceTag = new() { SpriteName = "alliance", Width = 28, Height = 28 };
    private readonly RowName club = new(Lettering.Small);

    public FriendNode() : base(18)
    {
        (Width, Grow) = (0, 1);
        Children = [emblem, new Column(4) { Width = 0, Grow = 1, Children = [new Row(10) { Children = [picture, manager, allianceTag] }, club] }];
    }

    public void Show(FriendDetail person)
    {
        emblem.Show(person.ID, person.ClubEmblem);
        picture.FacebookId = person.FBID;
        (manager.Text, club.Text, allianceTag.Active) = (person.ManagerName, person.ClubName, person.AllianceMate);
    }

    /// <summary>A column of them; it takes the room that the others leave.</summary>
    public static TableColumn<FriendDetail> Column => TableColumn<FriendDetail>.Of(
        Localize("manager"), 0, static () => new FriendNode(), static (badge, person) => badge.Show(person)) with { Align = Align.Start };
}
