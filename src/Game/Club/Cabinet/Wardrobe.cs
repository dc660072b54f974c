using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Editors;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What the club wears, large, and the way to design something new.</summary>
internal sealed class Wardrobe : Panel, IShowsModel
{
    private const float RodHeight = 44;

    private readonly Label clubName = new()
    {
        Style = Lettering.Title with { Color = ButtonWeight.Gold.TextColor }, SmallestSize = Lettering.Smallest, TextAlign = Align.Center,
    };
    private readonly JerseyHanger jersey = new(static () => ShowWorn(Collection.Jerseys), size: 1.3f) { Height = 0, Grow = 1.65f };
    private readonly EmblemStand emblem = new(static () => ShowWorn(Collection.Emblems), size: 0.78f) { Height = 0, Grow = 1 };

    public Wardrobe()
    {
        Look = Timber.Walls;
        Flow = new ColumnFlow { Padding = new Insets(28, 14, 28, 24) };
        Children =
        [
            new Row(align: Align.Center)
            {
                Height = 98,
                Children =
                [
                    new Panel
                    {
                        Look = Timber.Plaque, Width = 380, Height = 72,
                        Flow = new ColumnFlow { Vertical = Align.Center, Padding = new Insets(20, 0, 20, 4) }, Children = [clubName],
                    },
                ],
            },
            new Showcase
            {
                Height = 0, Grow = 1,
                Children =
                [
                    new Panel { Place = Place.Top(12, y: RodHeight), Fill = Timber.Brass, CatchesPointer = false },
                    new Column { Place = Place.Inside(new Insets(0, RodHeight - 16, 0, 0)), Children = [jersey, emblem] },
                ],
            },
            new Panel { Height = 18, Fill = Timber.Board },
            new Row(16, new Insets(0, 24, 0, 0))
            {
                Children = [new DesignButton(Collection.Jerseys) { Width = 0, Grow = 1 }, new DesignButton(Collection.Emblems) { Width = 0, Grow = 1 }],
            },
        ];
    }

    public void ShowModel()
    {
        clubName.Text = UserManager.Instance.ClubData!.Name;
        (jersey.Jersey, emblem.Emblem) = (ClubJerseyHelper.GetCurrentJersey(), ClubEmblemHelper.GetCurrentEmblem());
    }

    private static void ShowWorn(Collection collection)
    {
        if (collection.Owned.FirstOrDefault(item => item.ID == collection.ActiveID) is { } worn) collection.ShowOwned(worn, isWorn: true);
    }
}
