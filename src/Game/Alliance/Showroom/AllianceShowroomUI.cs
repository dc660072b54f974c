using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using SkiaSharp;

namespace Quendrix.Game.Alliance.Showroom;

/// <summary>The cups that the alliance has won in its league, on a shelf. One at a time stands in the light and turns.</summary>
internal sealed class AllianceShowroomUI : Element, IShowsModel
{
    private const float HighestShelf = 1050;

    private readonly TrophyShowRoomNode[] trophyShowRoomNode = [.. Enum.GetValues<AllianceTrophy>().Skip(1).Select(static place => new TrophyShowRoomNode(place))];
    private readonly Label title = new() { Style = Lettering.Banner };

    public AllianceShowroomUI()
    {
        var group = new ToggleGroup { AllowsNone = true };
        foreach (var node in trophyShowRoomNode) node.Group = group;
        Add(new Panel
        {
            Place = BaseContentCanvas.TopOfRoom, HighestHeight = HighestShelf, Fill = Surface.Banner, Radius = 24, Shadow = Surface.CardShadow, ClipsChildren = true,
            Children =
            [
                new Panel { Place = Place.Bottom(160), Fill = new SKColor(0xFF3A2416) },
                new Panel { Place = Place.Bottom(16, y: 160), Fill = new SKColor(0xFF7A5233) },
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

    /// <summary>Nobody has chosen one yet.</summary>
    protected override void OnShown()
    {
        foreach (var node in trophyShowRoomNode) node.IsOn = false;
        base.OnShown();
    }
}
