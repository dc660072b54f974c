using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>An emblem on a stand of wood and brass.</summary>
internal sealed class EmblemStand : PictureButton
{
    private readonly EmblemImage image;

    /// <param name="press">Null: it is only looked at.</param>
    public EmblemStand(Action? press, float size)
    {
        CatchesPointer = press is not null;
        if (press is not null) Clicked.Add(press);
        Children =
        [
            new Panel
            {
                Place = Place.At(0.5f, 0, 190 * size, 26 * size), CatchesPointer = false,
                Look = new PanelLook { Fill = Timber.Board, Radius = new Corners(8, 8, 0, 0) },
            },
            new Panel { Place = Place.At(0.5f, 0, 150 * size, 8 * size, y: 26 * size), Fill = Timber.Brass, CatchesPointer = false },
            image = new EmblemImage { Place = Place.At(0.5f, 0, 280 * size, 280 * size, y: 26 * size), CatchesPointer = false },
        ];
    }

    public ClubEmblemData? Emblem
    {
        set => image.Emblem = value;
    }

    protected override Element Picture => image;
}
