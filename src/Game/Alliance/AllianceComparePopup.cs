using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Club.Trophies;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance;

/// <summary>Another alliance, beside the manager's own if he has one. The better figure is marked.</summary>
internal sealed class AllianceComparePopup : BasePopup
{
    private readonly AllianceCompareData[] sides;

    private AllianceComparePopup(AllianceCompareData? own, AllianceCompareData other)
    {
        sides = own is null ? [other] : [own, other];
        Frame = new PopupFrame(other.AllianceName, width: own is null ? 800 : 1100)
        {
            Spacing = 6,
            Body =
            [
                Line("", static side => Head(side)),
                Figures("al_level_word", static side => side.AllianceLevel),
                Figures("al_members", static side => side.AllianceCurrentMember, static side => $"{side.AllianceCurrentMember}/{side.AllianceMaxMember}"),
                Figures("score", static side => side.AllianceScore),
                Line("al_pos_captain", static side => Captain(side)), Line("al_cups", static side => Cups(side)),
            ],
        };
    }

    /// <summary>Does nothing for the manager's own alliance.</summary>
    public static void Open(Guid alliance)
    {
        var club = UserManager.Instance.ClubData!;
        var own = club.JoinedAlliance ? club.AllianceID : Guid.Empty;
        if (alliance == Guid.Empty || alliance == own) return;
        NetworkController.Instance.GetAllianceCompareData(own, alliance).WithLoader()
            .Then(static reply => UIManager.inst!.Show(new AllianceComparePopup(reply.MyAllianceCompareData, reply.OpponentAllianceCompareData)));
    }

    private static Column Head(AllianceCompareData side)
    {
        var badge = new AllianceBadge(110);
        badge.Set(side.AllianceName, Guid.Empty);
        return new Column(4, horizontal: Align.Center)
        {
            Children = [badge, new Label { Text = side.AllianceName, Style = Lettering.Heading }, new Label { Text = side.Channel, Style = Lettering.Note }],
        };
    }

    private static Column Captain(AllianceCompareData side) => new(2, horizontal: Align.Center)
    {
        Children =
        [
            new EmblemImage { Emblem = side.LeaderEmblem, Width = 64, Height = 64 },
            new Label { Text = side.LeaderManagerName, Style = Lettering.Medium }, new Label { Text = side.LeaderClubName, Style = Lettering.Small },
        ],
    };

    private static Row Cups(AllianceCompareData side) => new(14, align: Align.Center)
    {
        Children =
        [
            .. Enum.GetValues<AllianceTrophy>().Skip(1).Select(place => new Column(horizontal: Align.Center)
            {
                Children =
                [
                    new TrophyNode { Trophy = place, Width = 56, Height = 70, Grey = side.AllianceTrophys.GetValueOrDefault(place) == 0 },
                    new Label { Text = $"{side.AllianceTrophys.GetValueOrDefault(place)}", Style = Lettering.Medium },
                ],
            }),
        ],
    };

    private Panel Figures(string title, Func<AllianceCompareData, int> figure, Func<AllianceCompareData, string>? text = null) => Line(title, side => new Label
    {
        Text = text?.Invoke(side) ?? $"{figure(side)}", TextAlign = Align.Center,
        Style = Lettering.Title with { Color = sides.Length > 1 && figure(side) > sides.Where(other => other != side).Max(figure) ? Ink.Green : Ink.Dark },
    });

    private Panel Line(string title, Func<AllianceCompareData, Element> content)
    {
        var name = new Label { Text = title.Length > 0 ? Localize(title) : "", Style = Lettering.Note, TextAlign = Align.Center, Width = 190 };
        var cells = sides.Select(side => new Row(align: Align.Center) { Width = 0, Grow = 1, Children = [content(side)] }).ToList();
        return new Panel
        {
            Radius = 12, Fill = title.Length > 0 ? Surface.Head : Surface.Card, Flow = new RowFlow { Padding = new Insets(12, 8) },
            Children = cells is [var own, var other] ? [own, name, other] : title.Length == 0 ? cells : [name, cells[0]],
        };
    }
}
