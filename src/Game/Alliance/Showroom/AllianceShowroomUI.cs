using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Showroom;

/// <summary>The cups that the alliance has won in its league, on a shelf, in high windows on two. One at a time stands in the light and turns.</summary>
internal sealed class AllianceShowroomUI : Element, IShowsModel, IEachFrame
{
    public const string Key = "showroom";

    private const float HighestShelf = 1050;
    private const float ShelfHeight = 800;

    /// <summary>Drawn so far aside, the shelf is gone.</summary>
    private const float ShelfFades = 117;

    private readonly TrophyShowRoomNode[] trophyShowRoomNode =
    [
        .. Enum.GetValues<AllianceTrophy>().Skip(1).Select(static place => new TrophyShowRoomNode(place)),
    ];
    private readonly Panel wall = new() { Place = BaseContentCanvas.TopOfRoom, Fill = Surface.Banner, Radius = 24, Shadow = Surface.CardShadow };
    private readonly Panel room;
    private readonly Label title = new() { Style = Lettering.Banner };

    public AllianceShowroomUI()
    {
        var group = new ToggleGroup { AllowsNone = true };
        foreach (var node in trophyShowRoomNode) node.Group = group;
        Add(wall);
        Add(room = new Panel
        {
            Place = BaseContentCanvas.TopOfRoom, Radius = 24, ClipsChildren = true,
            Children =
            [
                new Element
                {
                    Place = Place.Inside(new Insets(0, 90, 0, 0)),
                    Flow = new RowsFlow { Rows = [(ShelfHeight, 4)], HighRows = [(ShelfHeight, 2), (ShelfHeight, 2)] },
                    Children = [.. trophyShowRoomNode.Select(static node => new Element { Width = 0, Grow = 1, Children = [node.Shelf, node] })],
                },
                new Column { Place = Place.TopLeft(40, 28, 1200, 70), Children = [title] },
            ],
        });
    }

    public void ShowModel()
    {
        if (AllianceManager.Instance.AllianceData is not { } alliance) return;
        title.Text = alliance.Name;
        foreach (var node in trophyShowRoomNode) node.Set(alliance);
    }

    /// <summary>Drawn aside it fades: first the shelf, then the wall, and the cups at last.</summary>
    public void EachFrame(float seconds)
    {
        // One shelf is as high as the usual window. Where there is room for two, they fill it.
        wall.HighestHeight = room.HighestHeight = ActualSize.Y - BaseContentCanvas.Room.Height >= 90 + 2 * ShelfHeight ? float.PositiveInfinity : HighestShelf;
        var (x, width) = (WorldRect.Center.X, ActualSize.X);
        foreach (var node in trophyShowRoomNode) node.Shelf.Opacity = AnimTween.SliceOneTime(-ShelfFades, 0, x);
        wall.Opacity = AnimTween.SliceOneTime(-width / 4, 0, x);
        Opacity = AnimTween.SliceOneTime(-width, -width / 4, x);
    }

    /// <summary>Nobody has chosen one yet.</summary>
    protected override void OnShown()
    {
        foreach (var node in trophyShowRoomNode) node.IsOn = false;
        base.OnShown();
    }
}
