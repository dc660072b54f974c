using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Members;

/// <summary>A manager with his club's emblem, name and strength.</summary>
internal sealed class AllianceMemberNode : Row
{
    private readonly ClubEmblem emblem = new(50);
    private readonly ProfilePicture picture = new(28);
    private readonly RowName manager = new(Lettering.Medium) { Height = 30, VerticalAlign = Align.End };
    private readonly RowName club = new(Lettering.Print);

    public AllianceMemberNode() : base(14)
    {
        (Width, Grow) = (0, 1);
        Children = [emblem, new Column { Width = 0, Grow = 1, Children = [new Row(8) { Children = [picture, manager] }, club] }];
    }

    public void Show(AllianceMemberInfo member)
    {
        emblem.Club = new ClubInfoData { ID = member.ClubID, Name = member.ClubName, EmblemData = member.ActiveEmblem };
        picture.FacebookId = member.FBID;
        (manager.Text, club.Text) = (member.ManagerName, $"{member.ClubName} ({member.Percent:0.0}%)");
    }

    public static TableColumn<AllianceMemberInfo> Column =>
        TableColumn<AllianceMemberInfo>.Of(Localize("manager"), 0, static () => new AllianceMemberNode(),
            static (cell, member) => cell.Show(member)) with { Align = Align.Start, Hint = Localize("hint_member_quality") };
}
