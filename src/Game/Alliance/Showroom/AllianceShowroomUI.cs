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
using SkiaSharp;

namespace Quendrix.Game.Alliance.Showroom;

/// <summary>The cups that the alliance has won in its league, on a shelf. One at a time stands in the light and turns.</summary>
internal sealed class AllianceShowroomUI : Element, IShowsModel, IEachFrame
{
    public const string Key = "showroom";

    private const float HighestShelf = 1050;

    /// <summary>Drawn so far aside, the shelf is gone.</summary>
    private const float ShelfFades = 117;

    private readonly TrophyShowRoomNode[] trophyShowRoomNode =
    [
        .. Enum.GetValues<AllianceTrophy>().Skip(1).Select(static place => new TrophyShowRoomNode(place)),
    ];
    private readonly Panel wall = new()
    {
        Place = BaseContentCanvas.TopOfRoom, HighestHeight = HighestShelf, Fill = Surface.Banner, Radius = 24, Shadow = Surface.CardShadow,
    };
    private readonly Element shelf = new()
    {
        Place = Place.Bottom(176),
        Children =
        [
            new Panel { Place = Place.Bottom(160), Fill = new SKColor(0xFF3A2416) },
            new Panel { Place = Place.Bottom(16, y: 160), Fill = new SKColor(0xFF7A5233) },
        ],
    };

    private readonly Label title = new() { Style = Lettering.Banner };

    public AllianceShowroomUI()
    {
        var group = new ToggleGroup { AllowsNone = true };
        foreach (var node in trophyShowRoomNode) node.Group = group;
        Add(wall);
        Add(new Panel
        {
            Place = BaseContentCanvas.TopOfRoom, HighestHeight = HighestShelf, Radius = 24, ClipsChildren = true,
            Children =
            [
                shelf,
                new Column { Place = Place.TopLeft(40, 28, 1200, 70), Children = [title] },
                new Row(20, vertical: Align.Stretch) { Place = Place.Inside(new Insets(40, 90, 40, 0)), Children = [.. trophyShowRoomNode] },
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
        var (x, width) = (WorldRect.Center.X, ActualSize.X);
        shelf.Opacity = AnimTween.SliceOneTime(-ShelfFades, 0, x);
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
